/*
 * Lists the merchant's payment messages from the store and asks the server for them when the page
 * opens, on a pull to refresh and on another try. The request fills the store, while the page
 * itself remembers only whether a load has succeeded. From that flag, the messages and the
 * request's outcome it chooses between the list, the failure notice and nothing below the bar.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {View} from 'react-native';
import {useSelector} from 'react-redux';
import {CardList} from '@/components/CardList';
import {GradientNavBar} from '@/components/GradientNavBar';
import {NotLoaded} from '@/components/NotLoaded';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {arrival} from '@/shared/days/arrival';
import {type MerchantNotificationEntry, NotificationActions} from '@/state/noti';
import type {RootState} from '@/state/root';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {tamed} from '@/util/displayText';
import {useRequest} from '@/workflow/useRequest';

const {title, no_history} = LocaleKeys.containers.merchant_notification_list.label;

/** What a merchant is told of payments. It stands alone, so the way back leads home. */
export function MerchantNotification() {
  const messages = useSelector((state: RootState) => state.noti.list_merchant_notification);
  const {outcome, ask} = useRequest(NotificationActions.notificationClearSuccess, {fills: true});
  // Tells an empty inbox from one that has not been loaded yet. It is not set back, so a later
  // refresh that fails leaves the list in place.
  const [isLoaded, setLoaded] = useState(false);

  const refresh = () => ask(NotificationActions.notificationMerchantRequest(), () => setLoaded(true));
  // Gives the effect below the latest refresh without making it a dependency, so the request goes
  // out on mount and not after each render.
  const begin = useEffectEvent(refresh);
  useEffect(() => begin(), []);

  // Messages already in the store are shown before the reply comes. With none, the page waits: a
  // success brings the list with its empty text, a failure brings the notice.
  const hasRows = isLoaded || messages.length > 0;
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar
        leftButton
        onBack={() => router.open(SceneKeys.main, {type: 'reset'})}
        textTitle={translate(title)}
      />
      {hasRows && (
        <CardList
          dense
          items={messages}
          renderItem={message => <MerchantMessage {...message} />}
          emptyText={translate(no_history)}
          onRefresh={refresh}
        />
      )}
      {!hasRows && outcome.kind === 'failed' && <NotLoaded reason={outcome.message} onTryAgain={refresh} />}
    </View>
  );
}

/**
 * A message without text still gets its row, because the empty text replaces it before tamed is
 * called.
 */
function MerchantMessage({timeStamp, message}: MerchantNotificationEntry) {
  const {day, time} = arrival(timeStamp);
  // A list of styles that is nested in another below; React Native flattens it, and the later
  // entries win.
  const when = [s.f6, {color: Colors.muted}];
  return (
    <View style={[s.ph3, s.pv2, s.bb, {borderColor: Colors.line}]}>
      <View style={[s.flx_row, s.mb1]}>
        <Text style={[when, s.flx_i]}>{day}</Text>
        <Text style={when}>{time}</Text>
      </View>
      <View style={s.flx_row}>
        <Text aria-hidden style={[s.f5, s.mr2, {color: Colors.bravik}]}>
          •
        </Text>
        <Text style={[s.f5, s.black, s.flx_i]}>{tamed(message ?? '')}</Text>
      </View>
    </View>
  );
}
