const LIMIT = 999_999_999;

/** The amount as text after a digit key: the integer part stays below the limit, two decimals at most. */
export const addDigit = (amount: string, digit: number) => {
  const [whole = '', decimals] = `${amount}${digit}`.split('.');
  if (Number(whole) >= LIMIT) return amount;
  return decimals === undefined ? whole : `${whole}.${decimals.slice(0, 2)}`;
};

/** The point as the first key gives the 0 before it; only the next press puts the point. */
export const addPoint = (amount: string) => {
  if (amount === '') return '0';
  return amount.includes('.') ? amount : `${amount}.`;
};

export const dropLast = (amount: string) => amount.slice(0, -1);

/** Whether there is something to confirm. */
export const isPositive = (amount: string) => Number(amount) > 0;
