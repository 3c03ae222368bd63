import {get, post} from '../client';
import {Paths} from '../paths';
import type {Text} from './fields';

export const pointApi = {
  getPointUrl: (action: Text) => get<{url: string}>(Paths.point.getPointURL, {action}),

  requestPin: (type: Text, transaction_id: Text, callback_url: Text, sign: Text) =>
    post(Paths.point.requestPin, {type, transaction_id, callback_url, sign}),

  verifyPin: (transaction_id: Text, pin_code: Text, key: Text) =>
    post<{callback_url: string}>(Paths.point.verifyPin, {transaction_id, pin_code, key}),

  refreshToken: (type: Text, request_id: Text, sign: Text) => post(Paths.point.refreshToken, {type, request_id, sign}),
};
