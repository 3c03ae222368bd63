import type {Value} from '@/util/formatter';
import {showAmount} from '@/util/money';
import {isEmpty} from '@/util/objectUtils';

/** An amount as the loan pages write it. One that the bank has not told is none, and not 0. */
export const baht = (amount: Value) => (isEmpty(amount) ? '-' : `฿ ${showAmount(amount)}`);
