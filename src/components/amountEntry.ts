const LIMIT = 999_999_999;

/**
 * The entry after a digit key: the integer part stays below the limit, two decimals at most. A keyboard's comma with three
 * digits behind it has stood between thousands.
 */
export const addDigit = (entry: string, digit: number) => {
  const [whole = '', mark, decimals = ''] = `${entry}${digit}`.replace(/^([1-9]\d*),(\d{3})$/, '$1$2').split(/([.,])/);
  if (Number(whole) >= LIMIT) return entry;
  return mark === undefined ? whole : whole + mark + decimals.slice(0, 2);
};

/** The point as the first key gives the 0 before it; only the next press puts the point. */
export const addPoint = (entry: string, mark = '.') => {
  if (entry === '') return '0';
  return /[.,]/.test(entry) ? entry : entry + mark;
};

export const dropLast = (entry: string) => entry.slice(0, -1);

/** What has been entered, as an amount. */
export const amountOf = (entry: string) => entry.replace(',', '.');

/** Whether there is something to confirm. */
export const isPositive = (amount: string) => Number(amount) > 0;
