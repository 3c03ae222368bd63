import {getGlobalStore} from '@/state/globalStore';
import type {Movement} from './movement';

// The PIN and the receipt of every movement are the same two screens, set up by its row.

export const pinScene = (movement: () => Promise<Movement>) => async () => {
  const [{PinScreen}, row] = await Promise.all([import('./PinScreen'), movement()]);
  return () => <PinScreen {...row} />;
};

export const slipScene = (movement: () => Promise<Movement>) => async () => {
  const [{SlipScreen}, {slip}] = await Promise.all([import('@/slips/SlipScreen'), movement()]);
  return () => <SlipScreen {...slip.show(getGlobalStore().getState())} />;
};
