/*
 * Leaves the focus alone; letting go does nothing either.
 */
import type {ModalFocus} from './modalFocus.types';

export const modalFocus: ModalFocus = {hold: () => () => {}};
