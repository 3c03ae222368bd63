/*
 * Gathers the requests of a merchant's registration, from the consent documents to its status, in
 * one object whose own methods each make a single call to the shared client. The PIN and token
 * calls are pointApi's, so changing them there changes them here.
 */
import {pick} from '@/state/pick';
import type {ConsentPage} from '@/state/records';
import {get, post, put} from '../client';
import {Paths} from '../paths';
import {pointApi} from './point';

export const registerMerchantApi = {
  registerMerchantGetTermCon: () => post<{data_consent: ConsentPage[]}>(Paths.registerMerchant.termCon, {}),

  registerMerchantNew: () => post(Paths.registerMerchant.registerMerchant, {}),

  // The argument travels whole under new_merchant; as it is typed unknown, the compiler checks
  // nothing of its shape.
  registerMerchantSetProfile: (new_merchant: unknown) => put(Paths.registerMerchant.setProfile, {new_merchant}),

  // The same service asks for the PIN as on the points portal.
  ...pick(pointApi, 'requestPin', 'verifyPin', 'refreshToken'),

  registerMerchantUpdateStatus: () => put(Paths.registerMerchant.updateStatus, {}),

  getRegisterMerchantUrl: () => get<{url: string}>(Paths.registerMerchant.getRegisterMerchantURL),
};
