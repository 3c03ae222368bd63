import type {Motion} from './motion.types';

const reduced = matchMedia('(prefers-reduced-motion: reduce)');

// A page is not told of screen readers. They bring the focus along, which has such things rest as well.
export const motion: Motion = {isUnwanted: () => reduced.matches};
