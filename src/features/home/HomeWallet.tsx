/*
 * Frames the home screen: a bar with the bell, a scrolling body for either an agent or a customer,
 * and the popup banner beside them. The body, the bell and the popup get no data from here; each
 * reads the store itself. Arriving and pulling to refresh both lead to the check for terms that
 * must be accepted, which can replace the whole screen.
 */
import {useEffect, useEffectEvent} from 'react';
import {ScrollView, View} from 'react-native';
import {useDispatch, useSelector, useStore} from 'react-redux';
import {controlName} from '@/components/controlNames';
import {GradientNavBar} from '@/components/GradientNavBar';
import {NavItem} from '@/components/NavItem';
import {RefreshControl} from '@/components/RefreshControl';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {deferred} from '@/platform/deferred';
import {statusBar} from '@/platform/statusBar';
import {forcedTerms} from '@/shared/account/forcedTerms';
import {getWalletId, ProfileActions} from '@/state/profile';
import type {RootState} from '@/state/root';
import {SettingsActions} from '@/state/settings';
import {Colors} from '@/theme/colors';
import {Metrics, s} from '@/theme/styles';
import {profile} from '@/util/device/profilePicture';
import {useRequest} from '@/workflow/useRequest';
import {AgentHome} from './AgentHome';
import {CustomerHome} from './CustomerHome';
import {PopupBanner} from './PopupBanner';
import {useHomeBackKey} from './useHomeBackKey';

const texts = LocaleKeys.containers.home;

/** What a logged-in user sees first. */
export function HomeWallet() {
  const dispatch = useDispatch();
  // Needed beside the selectors because the check for terms runs after a request, when values
  // captured at the time of the pull may be outdated.
  const store = useStore<RootState>();
  const isAgent = useSelector((state: RootState) => state.profile.isAgent);
  const walletId = useSelector(getWalletId);
  const languageChanged = useSelector((state: RootState) => state.settings.pending);
  const {ask, sending} = useRequest(ProfileActions.profileClearRequest);
  useHomeBackKey();

  // Reads the store at the moment of the call. A page replaces the scene stack by a reset instead
  // of going on top of it; without a page nothing happens.
  const askForTerms = () => {
    const page = forcedTerms(store.getState().termandcondition);
    if (page) router.open(page, {type: 'reset'});
  };
  // The check is handed over as the follow-up of the request, so it looks at the terms after the
  // new profile is asked for, not before.
  const refresh = () => ask(ProfileActions.profileRequest(), askForTerms);

  // As an effect event it can use the current askForTerms without being a dependency, so the
  // effect below runs for the arrival and not again on every render.
  const begin = useEffectEvent(() => {
    statusBar.setStyle('light');
    askForTerms();
  });
  useEffect(() => begin(), []);
  // Runs again when the wallet id changes, so that the stored picture follows the wallet.
  useEffect(() => {
    void profile._getImageProfile(walletId).then(picture => dispatch(ProfileActions.profileStoreImage(picture)));
  }, [dispatch, walletId]);
  // Takes back the pending mark of the settings once this screen has seen it; while the mark is
  // unset nothing is dispatched.
  useEffect(() => {
    if (languageChanged) dispatch(SettingsActions.settingsClearPending());
  }, [dispatch, languageChanged]);

  return (
    <View style={[s.flx_i, s.bg_gray_light]}>
      <GradientNavBar
        textTitle={translate(isAgent ? texts.agent.home.title : texts.wallet.home.title)}
        renderRightButton={<Bell />}
      />
      <ScrollView style={s.flx_i} refreshControl={<RefreshControl refreshing={sending} onRefresh={refresh} />}>
        {isAgent ? <AgentHome /> : <CustomerHome />}
      </ScrollView>
      <PopupBanner />
    </View>
  );
}

/** Leads to the notifications; a dot tells of unread ones. */
function Bell() {
  const dispatch = useDispatch();
  const {badge, badge_promotion, badge_alert} = useSelector((state: RootState) => state.profile);
  // Counts may be numbers or strings, so each is turned into text and parsed before adding. '2', 0
  // and 1 give 3, where plain adding would join them as text.
  const unread = [badge, badge_promotion, badge_alert].reduce<number>(
    (sum, count) => sum + Number.parseInt(String(count), 10),
    0,
  );
  const {width, height} = Metrics.screen;

  // The badge count is set to zero at the press, before the scene opens, so this count no longer
  // feeds the dot while the animations finish.
  const open = () => {
    dispatch(ProfileActions.profileUpdateBadge(0));
    deferred.afterAnimations(() => router.open(SceneKeys.notificationMain.root, {type: 'push-or-pop'}));
  };
  return (
    <View>
      <NavItem
        aria-label={translate(texts.wallet.notification.title)}
        imageSource={pictures.notification}
        imageStyle={{height: height / 25, width: width / 15}}
        onPress={open}
      />
      {unread > 0 && <View role="img" aria-label={controlName('newMessages')} style={styles.dot} />}
    </View>
  );
}

/**
 * The radius is half the side, which makes a circle. Without pointerEvents 'none' the dot would
 * catch presses meant for the bell beneath it.
 */
const styles = {
  dot: {
    position: 'absolute',
    top: 5,
    right: 5,
    width: 15,
    height: 15,
    borderRadius: 7.5,
    borderWidth: 1.5,
    borderColor: 'white',
    backgroundColor: Colors.orange,
    pointerEvents: 'none',
  },
} as const;
