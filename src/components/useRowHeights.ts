import {useState} from 'react';
import type {LayoutChangeEvent} from 'react-native';

const GUESS = 72;

/**
 * Tells a long list how high it is before all of its rows have been drawn, so that a long way can be gone at once. Rows
 * count as high as the first one until they are measured.
 */
export const useRowHeights = () => {
  const [heights] = useState(() => {
    let usual = GUESS;
    let isGuess = true;
    /** By how much a row differs from the usual. */
    const odd = new Map<number, number>();
    return {
      measure: (index: number) => (event: LayoutChangeEvent) => {
        const {height} = event.nativeEvent.layout;
        // Under another scene it has none.
        if (height === 0) return;
        if (isGuess) usual = height;
        isGuess = false;
        if (height === usual) odd.delete(index);
        else odd.set(index, height - usual);
      },
      layoutOf: (index: number) => {
        let offset = index * usual;
        for (const [row, difference] of odd) if (row < index) offset += difference;
        return {index, offset, length: usual + (odd.get(index) ?? 0)};
      },
    };
  });
  return heights;
};
