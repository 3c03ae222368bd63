/*
 * Shows the bookkeeping web application and acts on the messages its pages send. On mounting it
 * gathers a device id and a position, builds the page script from them and the wallet id, and only
 * then loads the first address. Messages can load the page anew, renew the token, log the user out
 * or close the scene. State is read from the store at the moment of each load, so a later change
 * of token or locale does not reload the page by itself.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {useEffect, useEffectEvent, useState} from 'react';
import {View} from 'react-native';
import {useDispatch, useStore} from 'react-redux';
import {renewToken} from '@/api/client';
import {RESPONSE_CODE} from '@/api/responseCodes';
import {bankGradient} from '@/components/gradients';
import {WebPageView} from '@/components/WebPageView';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {backKey} from '@/platform/backKey';
import {geolocation} from '@/platform/geolocation';
import {settings} from '@/platform/settings';
import {AuthenActions} from '@/state/authen';
import {LoginActions} from '@/state/login';
import type {RootState} from '@/state/root';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {DeviceInfo} from '@/util/device/deviceInfo';
import {isBookkeeping, pageScript, startAddress} from './bookkeepingPage';

/** The customer's books: a web application that fills the screen and says itself when it is to be left. */
export function BookkeepingMain() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const [script, setScript] = useState<string>();
  // The same address may have to be loaded again, which the count tells the page.
  const [{address, visit}, setPage] = useState({address: '', visit: 0});
  const [isLoading, setLoading] = useState(true);

  // Raising `visit` changes the key of WebPageView, so React mounts a fresh page even when the
  // address is the same as before.
  const load = (isFormFinished?: boolean) => {
    const {profile, settings: chosen} = store.getState();
    setPage({address: startAddress(profile.token, chosen.locale, isFormFinished), visit: visit + 1});
  };
  // As an effect event it can call the current `load` without being a dependency of the effect,
  // which therefore runs on mounting only. Script and address are set together, so the page for
  // visit 1 already has its script.
  const begin = useEffectEvent((uniqueId: string, position?: Awaited<ReturnType<typeof readPosition>>) => {
    setScript(pageScript(store.getState().authen.wallet_id, uniqueId, position));
    load();
  });
  // Both promises turn a failure into a value, '' or undefined, so the books open even when
  // neither can be had. `isShown` stops a late answer from loading a page after unmounting.
  useEffect(() => {
    let isShown = true;
    void Promise.all([DeviceInfo.getUniqueID().catch(() => ''), readPosition()]).then(([uniqueId, position]) => {
      if (isShown) begin(uniqueId, position);
    });
    return () => {
      isShown = false;
    };
  }, []);
  useEffect(() => backKey.subscribe(() => true), []);

  // A page may say it twice, or while something lies over it.
  const leave = () => router.remove(SceneKeys.bookkeeping);
  const logOut = () => {
    dispatch(AuthenActions.authenPendingLogout());
    dispatch(LoginActions.loginPosition(true));
    router.open(SceneKeys.loginPin, {type: 'reset'});
  };
  // A message is a command with an optional argument after a bar: 'NEW_TOKEN|abc' gives NEW_TOKEN
  // and 'abc', and plain 'BACK' gives an empty argument. Anything after a second bar is dropped.
  const hear = (text: string, sender: string) => {
    const [command, argument = ''] = text.split('|');
    if (command === 'FINISH_GOOGLEFORM') load(true);
    if (command === 'BACK_GOOGLEFORM') load();
    // The two form commands above are heard from whichever sender reaches this handler. Those
    // below change the session or close the scene, so they count only from the bookkeeping pages.
    if (!isBookkeeping(sender)) return;
    if (command === 'NEW_TOKEN') renewToken(argument);
    // An expired token leads to the login; an ERROR with another argument just closes the scene,
    // as BACK does.
    if (command === 'ERROR' && argument === RESPONSE_CODE.authen.expiredToken) logOut();
    else if (command === 'ERROR' || command === 'BACK') leave();
  };

  return (
    <View style={[s.flx_i, s.bg_white]}>
      <LinearGradient
        colors={isLoading ? [Colors.white, Colors.white] : bankGradient.color}
        start={bankGradient.start}
        end={bankGradient.end}
        style={s.pt_statusbar}
      />
      <WebPageView
        key={visit}
        address={address}
        title={translate(LocaleKeys.navigation.tabbar.wallet_bookkeeping)}
        script={script}
        messageHosts={[settings.formHost]}
        onMessage={hear}
        onLoadStart={() => setLoading(true)}
        onLoad={() => setLoading(false)}
        onLeave={leave}
      />
    </View>
  );
}

/** An older position will do. Without one the books open all the same. */
const readPosition = () =>
  geolocation
    .getCurrentPosition({enableHighAccuracy: false, timeout: 3000, maximumAge: 3_600_000})
    .catch(() => undefined);
