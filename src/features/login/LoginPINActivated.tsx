/*
 * Both ways of logging in, digits and finger, meet in `logIn`, which ends the scan and sends the
 * request through `usePINRequest`. When that succeeds, `StartupRouting` leads on according to the
 * startup type; the refusals listed for the hook decide where else the user may go. A user with a
 * fingerprint token is offered the scan as soon as the page mounts. Until a PIN has been entered,
 * the back key asks whether to exit.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {isAnotherDevice, isNotUserLinkAccountBank, isNotVeifyOrResetPin, isUserNotFound} from '@/api/responseCodes';
import {PINLayout} from '@/components/PINLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {askToExit} from '@/navigation/backKeyFallback';
import {router} from '@/navigation/router';
import {StartupRouting} from '@/navigation/StartupRouting';
import {SceneKeys} from '@/navigation/sceneKeys';
import {backKey} from '@/platform/backKey';
import {useFingerScan} from '@/shared/pin/useFingerScan';
import {usePINRequest} from '@/shared/pin/usePINRequest';
import {AuthenActions, getMobileNo, hasFingerprintToken} from '@/state/authen';
import type {Action} from '@/state/defineSlice';
import {LoginActions} from '@/state/login';
import type {RootState} from '@/state/root';
import {getStartupType} from '@/state/startup';

/** Asks a remembered user for the PIN, or for a finger where fingerprint login is on. */
export function LoginPINActivated() {
  const dispatch = useDispatch();
  const mobileNo = useSelector(getMobileNo);
  const startupType = useSelector(getStartupType);
  const takesFinger = useSelector(({authen}: RootState) => hasFingerprintToken(authen));
  // A ref, because the back key handler is subscribed just once and would keep seeing the first
  // value of a state. Nothing here sets it back to false.
  const pinEntered = useRef(false);

  const startOver = () => {
    dispatch(AuthenActions.authenClear());
    router.open(SceneKeys.loginPin, {type: 'reset'});
  };
  const {ask, pad} = usePINRequest([
    {codes: isUserNotFound, leave: startOver},
    {codes: isNotVeifyOrResetPin, leave: startOver},
    // The landing asks the server about the device, and tells what it hears.
    {codes: isAnotherDevice, text: '', leave: () => router.open(SceneKeys.tutorial)},
    {codes: isNotUserLinkAccountBank, leave: () => router.open(SceneKeys.registerLinkAccount.root)},
  ]);

  const scan = useFingerScan();
  // The scan is ended before the request goes out, so that one begun on entry does not stay open
  // beside a PIN typed instead.
  const logIn = (request: Action) => {
    scan.end();
    ask(request, () => StartupRouting.redirect(startupType));
  };
  const logInByFinger = () => logIn(LoginActions.loginFingerprintLoginRequest());
  const begin = useEffectEvent(() => {
    // Nobody has asked for it yet, and the PIN is there.
    if (takesFinger) scan.start(logInByFinger, () => {});
  });
  // Runs at mount only: a token that appears later brings the fingerprint button, but no scan by
  // itself.
  useEffect(() => begin(), []);

  useEffect(
    () =>
      backKey.subscribe(() => {
        // The focus is checked because the page can stay mounted beneath others, and the exit
        // question belongs to the `loginPin` scene alone.
        if (pinEntered.current || router.focused()?.sceneKey !== SceneKeys.loginPin) return false;
        askToExit();
        return true;
      }),
    [],
  );

  const {title, detail} = LocaleKeys.containers.login.pin.pin_new;
  return (
    <>
      <PINLayout
        hideNavBar
        isShowforgotPIN
        isShowLoginWithOtherUser
        textTitle={translate(title)}
        textRequire={translate(detail)}
        {...pad}
        showFingerprint={takesFinger}
        onClickFingerprint={() => scan.start(logInByFinger)}
        onChangePIN={pin => {
          pinEntered.current = true;
          logIn(LoginActions.loginRequest(mobileNo, pin));
        }}
      />
      {scan.prompt}
    </>
  );
}
