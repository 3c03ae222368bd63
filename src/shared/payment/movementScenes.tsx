import {getGlobalStore} from '@/state/globalStore';
import {type Movement, receiptOf} from './movement';

// The PIN and the receipt of every movement are the same two screens, set up by its row.

export const pinScene =
  <Given extends object>(load: () => Promise<Movement<Given>>) =>
  async () => {
    const [{PinScreen}, movement] = await Promise.all([import('./PinScreen'), load()]);
    return (given: Given) => <PinScreen movement={movement} given={given} />;
  };

export const slipScene = (load: () => Promise<Pick<Movement, 'slip'>>) => async () => {
  const [{SlipScreen}, movement] = await Promise.all([import('@/slips/SlipScreen'), load()]);
  return () => {
    const state = getGlobalStore().getState();
    return <SlipScreen {...receiptOf(movement, state).show(state)} />;
  };
};
