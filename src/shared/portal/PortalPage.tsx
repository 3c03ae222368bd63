import {LinearGradient} from 'expo-linear-gradient';
import {useEffect, useEffectEvent, useState} from 'react';
import {View} from 'react-native';
import {useDispatch, useSelector, useStore} from 'react-redux';
import {isTooManyRequests} from '@/api/responseCodes';
import {WebPageView} from '@/components/WebPageView';
import {translate} from '@/i18n/locale';
import {openScene, router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {backKey} from '@/platform/backKey';
import {keyboard} from '@/platform/keyboard';
import {system} from '@/platform/system';
import {AuthenActions} from '@/state/authen';
import {LoginActions} from '@/state/login';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {AlertUtils} from '@/util/device/alertUtils';
import type {Failure} from '@/workflow/outcomes';
import {useRequest} from '@/workflow/useRequest';
import {portalSource, readMessage} from './portalMessage';
import type {Portal} from './portals';

interface PortalPageProps {
  portal: Portal;
  /** Tells the server which page to open. Without one the last page is shown. */
  action?: string;
}

const logIn = () => router.open(SceneKeys.loginPin, {type: 'reset'});

/** A page of the points service. It can ask for the PIN, which it never sees, end itself, and end the session. */
export function PortalPage({portal, action}: PortalPageProps) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const {address} = useSelector(portal.held, (a, b) => a.address === b.address);
  const {outcome: opening, sending: isOpening, ask: open} = useRequest(undefined, {fills: true});
  const {ask} = useRequest(undefined, {stay: true});
  const {ask: finish} = useRequest(undefined, {stay: true});
  const [visit, setVisit] = useState(0);

  const endSession = ({message}: Failure) =>
    AlertUtils.alertWithoutCancel(message, () => {
      dispatch(AuthenActions.authenClear());
      keyboard.dismiss();
      logIn();
    });
  const refuseToOpen = (failure: Failure) => {
    const {message, code} = failure;
    // Without a code the server has agreed, and has named no page.
    if (code === undefined || isTooManyRequests(code)) AlertUtils.alertWithoutCancel(message, router.back);
    else endSession(failure);
  };
  const begin = useEffectEvent(() => {
    if (action) open(portal.requests.address(action), undefined, refuseToOpen);
  });
  useEffect(() => begin(), []);
  // The page has steps of its own, and says itself when it is finished.
  useEffect(() => backKey.subscribe(() => true), []);

  const askForPin = () => {
    const onAccepted = () => {
      // The page is to begin anew even where it goes on with the address that it has.
      if (portal.held(store.getState()).address === address) setVisit(visit + 1);
    };
    openScene(portal.pinScene, {onAccepted});
  };
  const hear = (text: string) => {
    const message = readMessage(text);
    switch (message.type) {
      case 'VERIFY_PIN':
        // While the user enters the PIN for one transaction, the page cannot put another in its place.
        if (router.focused()?.sceneKey !== portal.pinScene) ask(portal.requests.pin(message), askForPin, endSession);
        break;
      case 'CLOSE':
        // Whatever else goes on: the page may say it only once, and nothing else leads out of it.
        finish(portal.requests.refreshToken(message), portal.leave, endSession);
        break;
      case 'EXPIRE':
        dispatch(AuthenActions.authenPendingLogout());
        dispatch(LoginActions.loginPosition(true));
        logIn();
        break;
      default:
        console.error(new Error(`unhandle case: ${message.type}`));
    }
  };

  // Until the server has named this visit's page, the store may still hold the last one's, with its used token.
  const isNamed = !action || opening.kind === 'done';
  const colours = isOpening ? ([portal.waiting, portal.waiting] as const) : (['#6c83bd', '#2f4ca1'] as const);
  return (
    <View style={[s.flx_i, s.bg_white]}>
      {system.select({
        android: null,
        ios: <LinearGradient colors={colours} start={{x: 0, y: 1}} end={{x: 1, y: 0}} style={{height: 30}} />,
      })}
      <WebPageView
        key={visit}
        {...portalSource(isNamed ? address : '')}
        title={translate(portal.title)}
        userAgent={portal.userAgent}
        onMessage={hear}
      />
    </View>
  );
}
