import {useEffect, useRef, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {
  isAnotherDevice,
  isDeviceNotActive,
  isNotUserLinkAccountBank,
  isNotVeifyOrResetPin,
  isUserNotFound,
} from '@/api/responseCodes';
import {PINLayout} from '@/components/PINLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {askToExit} from '@/navigation/backKeyFallback';
import {router} from '@/navigation/router';
import {StartupRouting} from '@/navigation/StartupRouting';
import {SceneKeys} from '@/navigation/sceneKeys';
import {backKey} from '@/platform/backKey';
import {AuthenActions, getMobileNo, hasFingerprintToken} from '@/state/authen';
import {LoginActions} from '@/state/login';
import type {RootState} from '@/state/root';
import {getStartupType} from '@/state/startup';
import {AlertUtils} from '@/util/device/alertUtils';
import {Fingerprint} from '@/util/device/fingerprint';
import type {Outcome} from '@/workflow/outcomes';
import {useRequest} from '@/workflow/useRequest';

const texts = LocaleKeys.containers.login.pin.pin_new;

/** The PIN of a remembered user. Where fingerprint login is on, a finger will do. */
export function LoginPINActivated() {
  const dispatch = useDispatch();
  const mobileNo = useSelector(getMobileNo);
  const startupType = useSelector(getStartupType);
  const takesFinger = useSelector((state: RootState) => hasFingerprintToken(state.authen));
  const {outcome, sending, send} = useRequest();
  const [message, setMessage] = useState('');
  const pinEntered = useRef(false);
  const endScan = useRef(() => {});

  const startOver = () => {
    dispatch(AuthenActions.authenClear());
    router.open(SceneKeys.loginPin, {type: 'reset'});
  };

  const answer = (result: Outcome) => {
    if (result.kind === 'done') StartupRouting.redirect(startupType);
    if (result.kind !== 'failed') return;
    const {code} = result;
    if (isUserNotFound(code) || isNotVeifyOrResetPin(code)) {
      setMessage('');
      AlertUtils.alertWithoutCancel(result.message, startOver);
    } else if (isAnotherDevice(code) || isDeviceNotActive(code)) {
      // The landing finds out by itself what has become of the device.
      router.open(SceneKeys.tutorial);
    } else if (isNotUserLinkAccountBank(code)) {
      AlertUtils.alertWithoutCancel(result.message, () => router.open(SceneKeys.registerLinkAccount.root));
    } else {
      setMessage(result.message);
    }
  };

  const logIn = (
    request: ReturnType<typeof LoginActions.loginRequest | typeof LoginActions.loginFingerprintLoginRequest>,
  ) => {
    endScan.current();
    send(request, answer);
  };
  const askForFinger = () => {
    endScan.current();
    endScan.current = Fingerprint.waitForTapFingerprint(
      () => logIn(LoginActions.loginFingerprintLoginRequest()),
      () => {},
    );
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the finger is asked for once, when the page appears
  useEffect(() => {
    if (takesFinger) askForFinger();
    return () => endScan.current();
  }, []);

  useEffect(
    () =>
      backKey.subscribe(() => {
        if (pinEntered.current || router.focused()?.sceneKey !== SceneKeys.loginPin) return false;
        askToExit();
        return true;
      }),
    [],
  );

  return (
    <PINLayout
      hideNavBar
      isShowforgotPIN
      isShowLoginWithOtherUser
      textTitle={translate(texts.title)}
      textRequire={translate(texts.detail)}
      incorrentMessage={message}
      // What the error policy has taken over ends with a move to another page.
      disabled={sending || outcome.kind === 'handled'}
      showFingerprint={takesFinger}
      onClickFingerprint={askForFinger}
      onChangePIN={pin => {
        pinEntered.current = true;
        logIn(LoginActions.loginRequest(mobileNo, pin));
      }}
    />
  );
}
