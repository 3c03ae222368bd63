import type {RefObject} from 'react';
import type {View} from 'react-native';

/**
 * In a browser Tab reaches one cell of a grid, and the arrow keys lead on from there. `move` takes a key and gives the
 * cell it leads to; undefined when the grid has no use for it. Gives the properties that each cell needs.
 */
export type UseGridKeys = (
  grid: RefObject<View | null>,
  reached: string,
  move: (key: string) => string | undefined,
) => (cell: string) => {tabIndex?: 0 | -1};
