import {Constants} from '@/util/constants';

export const PIN_LENGTH = Constants.input.maxLength.pin;
const REPORT_DELAY = 10;

/**
 * Collects the digits of a PIN. They are held here alone: `show` gets only their number, so that no digit reaches the
 * page, and `report` the whole PIN once it is complete.
 */
export const createPinEntry = (show: (count: number) => void, report: (pin: string) => void) => {
  let digits = '';
  const reports = new Set<ReturnType<typeof setTimeout>>();
  const hold = (next: string) => {
    digits = next;
    show(next.length);
  };
  return {
    add: (digit: number) => {
      if (digits.length < PIN_LENGTH) hold(`${digits}${digit}`);
      if (digits.length < PIN_LENGTH) return;
      const pin = digits;
      const timer = setTimeout(() => {
        reports.delete(timer);
        report(pin);
        hold('');
      }, REPORT_DELAY);
      reports.add(timer);
    },
    drop: () => hold(digits.slice(0, -1)),
    clear: () => hold(''),
    /** Calls off reports that are still to come, for a page that is going away. */
    stop: () => {
      for (const timer of reports) clearTimeout(timer);
      reports.clear();
    },
  };
};
