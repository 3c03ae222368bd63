import {post} from '../client';
import {Paths} from '../paths';

export const debitUserAPI = {
  register: () => post<{debitUrl: string}>(Paths.topup.register),
};
