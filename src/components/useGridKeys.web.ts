/*
 * Keeps one cell of a grid in the tab order and lets the focus follow it. A keydown asks `move`
 * for the next cell, the caller draws that one as reached, and an effect then focuses it.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import type {UseGridKeys} from './useGridKeys.types';

const cellOf = (grid: unknown) =>
  grid instanceof HTMLElement ? grid.querySelector<HTMLElement>('[tabindex="0"]') : null;

export const useGridKeys: UseGridKeys = (grid, reached, move) => {
  const isMoving = useRef(false);
  const handle = useEffectEvent((event: KeyboardEvent) => {
    const next = move(event.key);
    if (next === undefined) return;
    event.preventDefault();
    // A key that leads to the same cell must leave no flag behind: `reached` would not change, so
    // the flag would wait and pull the focus over at some later change.
    isMoving.current = next !== reached;
  });
  useEffect(() => {
    const element: unknown = grid.current;
    if (!(element instanceof HTMLElement)) return;
    const listener = (event: KeyboardEvent) => handle(event);
    element.addEventListener('keydown', listener);
    return () => element.removeEventListener('keydown', listener);
  }, [grid]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the focus follows once the cell has been drawn
  useEffect(() => {
    if (isMoving.current) cellOf(grid.current)?.focus();
    isMoving.current = false;
  }, [grid, reached]);
  return cell => ({tabIndex: cell === reached ? 0 : -1});
};
