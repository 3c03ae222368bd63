import {account} from '../account';
import {baht} from '../money';
import {member, type Operations, ok, open} from '../service';
import {CALL_CENTRE} from '../world';

export const profile: Operations = {
  'POST /mobile/user': member(({user, token}) => ok({token, ...account(user)})),

  'POST /api/v1/wallet/inquiry/balance': member(({user}) => ok({balance: baht(user.balance), badge_count: '0'})),

  'POST /mobile/support/contact': open(() => ok({tel: CALL_CENTRE, fax: '021234568', email: 'help@example.com'})),
};
