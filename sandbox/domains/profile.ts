import {account} from '../account';
import {baht} from '../money';
import type {Address} from '../records';
import {member, type Operations, ok, open} from '../service';
import {CALL_CENTRE} from '../world';

export const profile: Operations = {
  'POST /mobile/user': member(({user, token}) => ok({token, ...account(user)})),

  'PUT /mobile/user': member(({user, text}) => {
    user.first_name = text('first_name');
    user.last_name = text('last_name');
    return ok();
  }),

  'PUT /mobile/user/image': member(({user}) => {
    user.image = `/mobile/views/img/user/${user.user_id}`;
    return ok({image: user.image});
  }),

  'POST /api/v1/wallet/edit_address': member(({user, text}) => {
    const {postal_code, ...names} = user.address;
    const entered = Object.fromEntries(Object.keys(names).map(name => [name, text(name)])) as Omit<
      Address,
      'postal_code'
    >;
    user.address = {...entered, postal_code: text('postalCode')};
    return ok({...entered, postalCode: text('postalCode')});
  }),

  'POST /api/v1/wallet/inquiry/balance': member(({user}) =>
    ok({balance: baht(user.balance), badge_count: String(user.badges.TRANSACTION)}),
  ),

  'POST /mobile/user/change/language': member(({world, device, text}) => {
    world.languages.set(device, text('language'));
    return ok();
  }),

  'POST /mobile/support/contact': open(() => ok({tel: CALL_CENTRE, fax: '021234568', email: 'help@example.com'})),
};
