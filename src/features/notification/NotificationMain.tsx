/*
 * Shows the messages of the chosen group under a bar of tabs. Which tab is open, the messages and
 * the unread counts live in the store; the groups table names the fields to read for each tab.
 * Choosing a tab dispatches the actions that openTab returns, and the new index comes back through
 * the store. Pressing a message hands it to the redirect.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {BankGradient} from '@/components/BankGradient';
import {CardList} from '@/components/CardList';
import {NotLoaded} from '@/components/NotLoaded';
import {TabView} from '@/components/TabView';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {useFront} from '@/navigation/useFront';
import {deferred} from '@/platform/deferred';
import {NotificationActions, NotificationTypes} from '@/state/noti';
import {ProgressActions} from '@/state/progress';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {useRequest} from '@/workflow/useRequest';
import {groups, openTab} from './groups';
import {NotificationTransectionListItem} from './NotificationTransectionListItem';
import {useRedirect} from './useRedirect';

const {no_history} = LocaleKeys.containers.home.wallet.notification;

/** The inbox: a tab for each group of messages. */
export function NotificationMain() {
  const dispatch = useDispatch();
  const noti = useSelector((state: RootState) => state.noti);
  const redirect = useRedirect();
  const {outcome, send, ask} = useRequest(undefined, {fills: true});
  // One flag serves all tabs: after a load, a tab without messages shows its empty text and not
  // the failure notice.
  const [isLoaded, setLoaded] = useState(false);
  // "Read All" is sent by the bar, not by a page's request: whoever leaves is not kept waiting for it either.
  useFront({onLeave: () => dispatch(ProgressActions.progressStop(NotificationTypes.NOTIFICATION_READ_ALL_NOTI))});

  const loaded = () => setLoaded(true);
  const refresh = () => ask(NotificationActions.notificationRequest(), loaded);
  // The callback of send receives the outcome, so success has to be checked here. A failed first
  // request leaves the flag unset, and the notice can then offer refresh.
  const begin = useEffectEvent(() =>
    send(NotificationActions.notificationRequest(), ({kind}) => kind === 'done' && loaded()),
  );
  // The first request waits for the opening animation. The arrow also passes on what
  // afterAnimations returns, which React would run as the clean-up if it is a function.
  useEffect(() => deferred.afterAnimations(begin), []);

  // An index outside the table falls back to the first group, here and when a tab is chosen. The
  // group's name is also the key of the list, so a change of tab mounts a new list instead of
  // carrying over the old one's state.
  const {list, name} = groups[noti.tab_index] ?? groups[0];
  // The group holds the name of a store field, not the messages. The tab's mark reads its count in
  // the same way: '3' parses to 3 and shows it, while a missing count parses to NaN, which is not
  // above 0.
  const messages = noti[list];
  const isEmpty = messages.length === 0;
  return (
    <BankGradient level style={[s.flx_i, s.pt_navbar]}>
      <TabView
        titles={groups.map(({title}) => translate(title))}
        news={groups.map(({unread}) => Number.parseInt(String(noti[unread]), 10) > 0)}
        index={noti.tab_index}
        onIndexChange={index => {
          for (const action of openTab(groups[index] ?? groups[0])) dispatch(action);
        }}
        style={s.bg_white}
      >
        {(isLoaded || !isEmpty) && (
          <CardList
            key={name}
            dense
            items={messages}
            renderItem={message => (
              <NotificationTransectionListItem notimassage={message} onPress={() => redirect(message)} />
            )}
            emptyText={translate(no_history)}
            onRefresh={refresh}
          />
        )}
        {!isLoaded && isEmpty && outcome.kind === 'failed' && (
          <NotLoaded reason={outcome.message} onTryAgain={refresh} />
        )}
      </TabView>
    </BankGradient>
  );
}
