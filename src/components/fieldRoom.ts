import {window} from '@/platform/window';
import {sizes} from '@/theme/styles';

/** Height above an input for its label, which grows with the user's letters. */
export const labelRoom = () => sizes.h1 * window.textScale();

/** Height of an input of one line: its letters stand clear of the line to write on, Thai vowels below them too. */
export const usualHeight = () => Math.max(44, 2.25 * sizes.h1, Math.ceil(1.2 * sizes.f4) * window.textScale() + 16);

/** Where a label begins that stands in place of the text. */
export const labelOverInput = () => labelRoom() + usualHeight() / 2 - 0.6 * sizes.f5 * window.textScale();
