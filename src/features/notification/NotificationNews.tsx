/*
 * Lists the messages in the store as banners, and asks the server for them again when the list is
 * refreshed.
 */
import {useSelector} from 'react-redux';
import {CardList} from '@/components/CardList';
import {NotificationNewListItem} from '@/components/NotificationNewListItem';
import {NotificationActions} from '@/state/noti';
import type {RootState} from '@/state/root';
import {useRequest} from '@/workflow/useRequest';

/** The messages of all groups as banners. */
export function NotificationNews() {
  // Mounting sends no request from here, so until a refresh the page shows what the store already
  // holds.
  const {ask} = useRequest();
  const messages = useSelector((state: RootState) => state.noti.list_notification);
  return (
    <CardList
      dense
      items={messages}
      renderItem={message => <NotificationNewListItem notification={message} />}
      emptyText=""
      onRefresh={() => ask(NotificationActions.notificationRequest())}
    />
  );
}
