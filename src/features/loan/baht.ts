import type {Value} from '@/util/formatter';
import {showAmount} from '@/util/money';

/** An amount as the loan pages write it. */
export const baht = (amount: Value) => `฿ ${showAmount(amount)}`;
