import type {Movement} from './movement';

// The PIN and the receipt of every movement are the same two screens, set up by its row.

export const pinScene =
  <Given extends object>(load: () => Promise<Movement<Given>>) =>
  async () => {
    // No PIN is asked for before the code of the receipt is there: no payment may end without one.
    const [{PinScreen}, movement] = await Promise.all([import('./PinScreen'), load(), import('./ReceiptScreen')]);
    return (given: Given) => <PinScreen movement={movement} given={given} />;
  };

/** For the page of a movement without a PIN: its sheet pays at once, so the code of the receipt comes with the page. */
export const payingScene =
  <Screen,>(load: () => Promise<Screen>) =>
  async () => {
    const [screen] = await Promise.all([load(), import('./ReceiptScreen')]);
    return screen;
  };

export const slipScene = (load: () => Promise<Pick<Movement, 'slip'>>) => async () => {
  const [{ReceiptScreen}, movement] = await Promise.all([import('./ReceiptScreen'), load()]);
  return () => <ReceiptScreen movement={movement} />;
};
