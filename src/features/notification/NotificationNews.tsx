import {useDispatch, useSelector} from 'react-redux';
import {CardList} from '@/components/CardList';
import {NotificationNewListItem} from '@/components/NotificationNewListItem';
import {NotificationActions} from '@/state/noti';
import type {RootState} from '@/state/root';

/** The messages of all groups as banners. */
export function NotificationNews() {
  const dispatch = useDispatch();
  const messages = useSelector((state: RootState) => state.noti.list_notification);
  return (
    <CardList
      dense
      items={messages}
      renderItem={message => <NotificationNewListItem notification={message} />}
      emptyText=""
      onRefresh={() => dispatch(NotificationActions.notificationRequest())}
    />
  );
}
