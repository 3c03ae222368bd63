import {dialable} from './addresses';
import type {Phone} from './phone.types';

export const phoneFake = {called: [] as string[]};

export const phone: Phone = {
  call: number => {
    const plain = dialable(number);
    if (plain) phoneFake.called.push(plain);
  },
};
