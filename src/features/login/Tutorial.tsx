/*
 * Leads a user in after the server has been asked about keys, version and, for a remembered
 * number, the device. For that user the checks start by themselves after a pause; for a newcomer
 * they start with a press on one of the two buttons, through `enter`. Both ways share `connect`,
 * whose steps run strictly one after another, each from the callback of the one before. The stored
 * number, `checked` and `stopped` together decide which of three pages is drawn.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {useDispatch, useSelector, useStore} from 'react-redux';
import {
  isCheckVersionLessCurrent,
  isCheckVersionNewMore,
  isCheckVersionNotForce,
  isOutOfUpdateApp,
} from '@/api/responseCodes';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {alert} from '@/platform/alert';
import {links} from '@/platform/links';
import {AuthenActions, getMobileNo} from '@/state/authen';
import {CryptoActions} from '@/state/crypto';
import type {Action} from '@/state/defineSlice';
import {DeviceActions} from '@/state/device';
import {RegisterActions} from '@/state/register';
import type {RootState} from '@/state/root';
import {AlertUtils} from '@/util/device/alertUtils';
import {useRequest} from '@/workflow/useRequest';
import {RememberedUserLogin} from './RememberedUserLogin';
import {Waiting} from './Waiting';
import {Welcome} from './Welcome';

const WAIT_BEFORE_CHECK = 2000;

/**
 * The landing. Whoever is new here chooses between login and registration; a remembered user gets the PIN, once the
 * server has confirmed that the device is still theirs.
 */
export function Tutorial() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const mobileNo = useSelector(getMobileNo);
  const {send} = useRequest();
  const [checked, setChecked] = useState(false);
  /** The check has ended without a result, and without anything that moves the user on. */
  const [stopped, setStopped] = useState(false);

  const forgetUser = () => {
    dispatch(AuthenActions.authenClear());
    dispatch(DeviceActions.deviceClear());
  };

  /** Sends a check of version or device; what hinders the way on is told first. */
  const ask = (request: Action, goOn: () => void) =>
    send(request, result => {
      // A result of kind `handled` gets no answer here. A replaced request will not call `goOn`,
      // so the page is marked as stopped and `Waiting` can offer another try.
      if (result.kind === 'done') goOn();
      if (result.kind === 'failed') explain(result.message, result.code, goOn);
      if (result.kind === 'replaced') setStopped(true);
    });

  // A code that no branch knows makes the device forget the user once the alert is confirmed.
  // `goOn` is used only where the update is optional.
  const explain = (message: string, code: string | undefined, goOn: () => void) => {
    if (isCheckVersionNotForce(code)) offerUpdate(message, goOn);
    else if (isCheckVersionLessCurrent(code) || isCheckVersionNewMore(code)) {
      AlertUtils.alertWithoutCancel(message, forceUpdate);
    } else if (isOutOfUpdateApp(code)) AlertUtils.alertWithoutCancel(message, () => setStopped(true));
    else AlertUtils.alertWithoutCancel(message, forgetUser);
  };

  // Cancelling goes on as if nothing had been said. Accepting opens the store, and then goes on
  // only for a remembered user; a newcomer stays on the welcome page and can press a button again.
  const offerUpdate = (message: string, goOn: () => void) => {
    const {cancel, ok} = LocaleKeys.components.alert.button;
    const update = () => {
      void links.open(store.getState().device.force_url);
      if (mobileNo) goOn();
    };
    alert.show('', message, [
      {text: translate(cancel), style: 'cancel', onPress: goOn},
      {text: translate(ok), onPress: update},
    ]);
  };

  // Without `force` the flag is cleared and the check starts over. With it, the user is forgotten
  // if the store could be opened; if not, the page stops and offers another try.
  const forceUpdate = async () => {
    const {force, force_url} = store.getState().device;
    if (!force) {
      dispatch(DeviceActions.deviceClearForceUpdate());
      checkUser();
    } else if (await links.open(force_url)) {
      forgetUser();
    } else {
      setStopped(true);
    }
  };

  /** Client and server agree on their keys, and the server on the client's version. */
  const connect = (goOn: () => void, afterFailure: () => void) =>
    send(CryptoActions.CryptoRequest(), result => {
      if (result.kind === 'done') ask(DeviceActions.deviceCheckVersion(), goOn);
      if (result.kind === 'failed') AlertUtils.alertWithoutCancel(result.message, afterFailure);
      if (result.kind === 'replaced') setStopped(true);
    });

  // A failed key exchange starts the whole entry again after its alert, with the same destination.
  // Setting `checked` keeps the delayed check from starting once the user is on the way.
  const enter = (open: () => void) => {
    const goOn = () => {
      setChecked(true);
      dispatch(DeviceActions.deviceClearForceUpdate());
      open();
    };
    connect(goOn, () => enter(open));
  };

  // Also serves the button for trying again, so `stopped` is taken back first and the buttons
  // disappear while the requests run. Without a number there is no device to check.
  const checkUser = () => {
    if (!mobileNo) return;
    setStopped(false);
    connect(checkDevice, () => setStopped(true));
  };
  const checkDevice = () =>
    ask(DeviceActions.deviceCheckChangeRequest(mobileNo, false), () =>
      send(DeviceActions.deviceCheckVersion(), result => {
        // An update that is merely offered has been offered a moment ago.
        if (result.kind === 'failed' && !isCheckVersionNotForce(result.code)) {
          // Reached only by refusals that are more than an offered update. Every other result
          // except `handled` shows the PIN, even a replaced request.
          explain(result.message, result.code, showPin);
        } else if (result.kind !== 'handled') showPin();
      }),
    );
  const showPin = () => setChecked(true);

  // An effect event sees the number and `checked` as they are when the timer fires, although the
  // effect below runs only at mount.
  const startCheck = useEffectEvent(() => {
    // Somebody quick may have come in through this page meanwhile.
    if (!checked) checkUser();
  });
  useEffect(() => {
    const timer = setTimeout(startCheck, WAIT_BEFORE_CHECK);
    return () => clearTimeout(timer);
  }, []);

  const logIn = () => router.open(SceneKeys.loginPin, {type: 'push'});
  const signUp = () => {
    dispatch(RegisterActions.registerClear());
    router.open(SceneKeys.register.root);
  };

  // The number is tested before `checked`, so a user who is forgotten after the check gets the
  // welcome page and not the PIN.
  if (!mobileNo) return <Welcome onLogin={() => enter(logIn)} onSignUp={() => enter(signUp)} />;
  if (checked) return <RememberedUserLogin onChangeUser={forgetUser} />;
  return <Waiting stopped={stopped} onTryAgain={checkUser} onChangeUser={forgetUser} />;
}
