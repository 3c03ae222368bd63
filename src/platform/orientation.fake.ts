/*
 * Takes the wish for portrait and does nothing about it.
 */
import type {Orientation} from './orientation.types';

export const orientation: Orientation = {lockToPortrait: () => {}};
