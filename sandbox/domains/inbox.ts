/*
 * Keeps a user's notifications, badge counts and favourites, all changed directly on the user
 * object. Read marks and badges are independent: marking as read leaves the count, which requests
 * of its own set to 0. A favourite is recognised by number and type when it is added or deleted,
 * but by id when it is updated.
 */
import {favouriteKinds} from '../favouriteKinds';
import type {Notification} from '../records';
import {Refusal} from '../reply';
import {type MemberCall, member, type Operations, ok} from '../service';

/**
 * The client's `tab_index` points into this list, so the order is part of the protocol: '1' means
 * PROMOTION. An index outside it matches no notification.
 */
const groups = ['TRANSACTION', 'PROMOTION', 'ALERT'] as const;

const clearBadge = (group: Notification['notificationGroup']) =>
  member(({user}) => {
    user.badges[group] = 0;
    return ok();
  });

const isFavourite = ({text}: MemberCall) => {
  // Converted because stored types are numbers. The same number under another type is a different
  // favourite.
  const typeId = Number(text('favorite_type'));
  return (other: {favoriteNumber: string; typeId: number}) =>
    other.favoriteNumber === text('favorite_wallet') && other.typeId === typeId;
};

/** Notifications and favourites. */
export const inbox: Operations = {
  'POST /mobile/user/notification': member(({user, language}) =>
    ok({
      list_notification: user.notifications.map(({thai, ...rest}) => ({...rest, ...(language === 'TH' && thai)})),
      badge_count_transaction: user.badges.TRANSACTION,
      badge_count_promotion: user.badges.PROMOTION,
      badge_count_alert: user.badges.ALERT,
    }),
  ),
  'POST /mobile/user/notification/updatenoti': member(({user, text}) => {
    // `||=` keeps what was read before; a plain assignment would mark all other notifications
    // unread again.
    for (const notification of user.notifications) notification.isRead ||= notification.id === text('notiid');
    return ok();
  }),
  'POST /mobile/user/notification/updatenotiall': member(({user, text}) => {
    const group = groups[Number(text('tab_index'))];
    for (const notification of user.notifications) notification.isRead ||= notification.notificationGroup === group;
    return ok();
  }),
  'POST /mobile/user/notification/clearbadgetransaction': clearBadge('TRANSACTION'),
  'POST /mobile/user/notification/clearbadgepromotion': clearBadge('PROMOTION'),
  'POST /mobile/user/notification/clearbadgealert': clearBadge('ALERT'),

  'POST /mobile/user/favorite': member(({user, text}) => {
    // Zero, or text that is no number, is falsy and so lists the favourites of all types.
    const wanted = Number(text('fav_type'));
    return ok({
      favoriteDetail: user.favourites
        .filter(({typeId}) => !wanted || typeId === wanted)
        .map(favourite => ({...favourite, typename: favouriteKinds.find(({id}) => id === favourite.typeId)?.typename})),
    });
  }),
  'POST /mobile/user/favorite/add': member(call => {
    const {user, text} = call;
    if (user.favourites.some(isFavourite(call)))
      throw new Refusal('9100', 'This number is already a favourite', 'หมายเลขนี้อยู่ในรายการโปรดแล้ว');
    // The new id is one above the highest: after 1 and 4 comes 5. The 0 covers the empty list,
    // where the maximum would be -Infinity, and makes the first id 1.
    user.favourites.push({
      id: Math.max(0, ...user.favourites.map(({id}) => id)) + 1,
      favoriteName: text('favorite_name'),
      favoriteNumber: text('favorite_wallet'),
      typeId: Number(text('favorite_type')),
    });
    return ok();
  }),
  'POST /mobile/user/favorite/update': member(({user, text}) => {
    // Name and number are replaced on the entry itself; its id and type stay.
    const favourite = user.favourites.find(({id}) => id === Number(text('favorite_id')));
    if (!favourite) throw new Refusal('9100', 'This favourite does not exist', 'ไม่พบรายการโปรดนี้');
    Object.assign(favourite, {favoriteName: text('favorite_name'), favoriteNumber: text('favorite_wallet')});
    return ok();
  }),
  'POST /mobile/user/favorite/delete': member(call => {
    const isDeleted = isFavourite(call);
    call.user.favourites = call.user.favourites.filter(favourite => !isDeleted(favourite));
    return ok();
  }),
};
