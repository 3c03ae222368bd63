import {english} from './english';
import {thai} from './thai';

export const tables = {TH: thai, EN: english};

/** Browsers fetch the Thai texts when they are needed; phones have them from the start. */
export const fetchTexts: (code: keyof typeof tables) => Promise<void> | undefined = () => undefined;
