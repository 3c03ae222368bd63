/*
 * Shows the consent documents and records the user's answers in `user.consents`. The pages
 * themselves are fixed; lists and detail join them with the answers by page id, and a page without
 * an answer counts as not accepted.
 */
import type {User} from '../records';
import {Refusal} from '../reply';
import {member, type Operations, ok, open} from '../service';
import {type ConsentPage, merchantConsents, termCon, userConsents, version} from '../terms';
import {checkPin} from '../world';

const list = (user: User, pages: ConsentPage[]) =>
  pages.map(page => ({
    label: page.title,
    group_name: page.groupName,
    is_accept: user.consents[page.id] ?? false,
    type: page.type,
    ...version(page),
  }));

export const consents: Operations = {
  'POST /api/v1/wallet/term_con/agree': open(() => ok({term_con: termCon()})),

  'PUT /mobile/user/terms': member(({user, text}) => {
    user.consents[text('term_type')] = text('term_accept') === '1';
    // The group leaves the list whether it was accepted or declined, so the next account sent no
    // longer passes it to `termCon`.
    user.changedTerms = user.changedTerms.filter(group => group !== text('term_type'));
    return ok();
  }),

  'POST /mobile/dataconsent/list': member(({user}) => ok({data_consent: list(user, userConsents)})),
  'POST /mobile/dataconsent/list/merchant': member(({user}) => ok({data_consent: list(user, merchantConsents)})),
  'POST /mobile/dataconsent/detail': member(({user, text}) => {
    const page = userConsents.find(({groupName}) => groupName === text('group_name'));
    if (!page) throw new Refusal('9100', 'This document does not exist', 'ไม่พบเอกสารนี้');
    const {title, groupName, type} = page;
    return ok({
      data_consent_detail: {title, groupName, type, isAccept: user.consents[page.id] ?? false, ...version(page)},
    });
  }),
  'PATCH /mobile/dataconsent/*': member(
    ({user, text, rest}) => {
      // The PIN comes first, so that a refused one leaves the consent untouched. `rest` serves as
      // the page id under which `list` finds the answer; yes is 'true' here, but '1' for the
      // terms.
      checkPin(user, text('pin_code'));
      user.consents[rest] = text('is_accept') === 'true';
      return ok();
    },
    ['pin_code'],
  ),
};
