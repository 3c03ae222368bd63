import type {Orientation} from './orientation.types';

// A page can't turn the screen: on a wide one the client stands in an upright frame.
export const orientation: Orientation = {lockToPortrait: () => {}};
