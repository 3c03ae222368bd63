import {post} from '../client';
import {Paths} from '../paths';

export const CryptoApi = {
  exchangeKey: (public_key: string) => post<{public_key: string}>(Paths.crypto.exchangeKey, {public_key}),

  TestReques: (passport_id: string, test_4: string, test_5: string, key: string) =>
    post(Paths.crypto.testRequest, {passport_id, test_4, test_5, key}),
};
