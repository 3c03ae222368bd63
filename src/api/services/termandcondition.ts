/*
 * Fetches the terms and consent documents and reports the customer's answers to them. The older
 * calls send the four terms' flags or a single version in the body; the newer one names the group
 * in the path, which is why that name first goes through below.
 */
import type {DataConsent, DataConsentDetail} from '@/state/termandcondition';
import {patch, post, put} from '../client';
import {Paths} from '../paths';
import type {Flag, TermCon, Text, Value} from './fields';

/** The path of something that the server has named, or none when the name would lead to another path. */
const below = (path: string, name: Text): string | undefined => {
  // Encoding leaves dots alone, so ".." would climb one level and "." would vanish from the
  // address; an empty name would address the parent path itself.
  if (!name || name === '.' || name === '..') return undefined;
  try {
    // A slash within the name stays part of it: "a/b" becomes "a%2Fb".
    return `${path}/${encodeURIComponent(name)}`;
  } catch {
    // encodeURIComponent throws on half of a surrogate pair.
    return undefined;
  }
};

export const termandconditionAPI = {
  updateTermandcondition: (term_app: Flag, term_user: Flag, term_promptpay: Flag, term_cashcard: Flag) =>
    post<{term_con: TermCon}>(Paths.termandcondition.agree, {term_app, term_user, term_promptpay, term_cashcard}),

  updateVersionTermAndCondition: (term_type: Text, term_type_name: Text, term_version: Value, term_accept: Flag) =>
    put(Paths.termandcondition.updateVersionTermAndCon, {term_type, term_type_name, term_version, term_accept}),

  getTermandconAndDataconsent: () => post<{data_consent: DataConsent[]}>(Paths.termcon.getTermconAndDataconsent, {}),

  getTermandconAndDataconsentMerchant: () =>
    post<{data_consent: DataConsent[]}>(Paths.termcon.getTermconAndDataconsentMerchant, {}),

  getTermandconAndDataconsentDetail: (group_name: Text) =>
    post<{data_consent_detail: DataConsentDetail}>(Paths.termcon.getTermconAndDataconsentDetail, {group_name}),

  updateTermandconOrDataconsent: (group_name: Text, version: Value, is_accept: Flag, pin_code: Text, key: Text) =>
    patch(below(Paths.termcon.updateTermconOrDataconsent, group_name), {version, is_accept, pin_code, key}),
};
