import {Colors} from '@/theme/colors';

type Colours = readonly [string, string];

export interface Gradient {
  color: Colours;
  start: {x: number; y: number};
  end: {x: number; y: number};
}

const rising = {start: {x: 0, y: 1}, end: {x: 1, y: 0}};

/** The bank's own gradient, from the bottom left to the top right. */
export const bankGradient: Gradient = {color: [Colors.fadeBravik, Colors.bravik], ...rising};

/** Stands in for it on a button that cannot be pressed yet. */
export const disabledColours: Colours = ['#BCBCBD', '#8D8E8F'];
