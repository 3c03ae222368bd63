/*
 * The PIN page shared by the logins that follow the entry of a mobile number. Digits and finger
 * both pass through `logIn`; the caller's `onDone` decides what comes after success, while the
 * refusals are answered here. The number comes from the device state, so it must have been stored
 * before this page opens.
 */
import {useDispatch, useSelector} from 'react-redux';
import {isNotUserLinkAccountBank, isUserNotFound} from '@/api/responseCodes';
import {PINLayout, type PINLayoutProps} from '@/components/PINLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {useFingerScan} from '@/shared/pin/useFingerScan';
import {usePINRequest} from '@/shared/pin/usePINRequest';
import {AuthenActions} from '@/state/authen';
import type {Action} from '@/state/defineSlice';
import {getDeviceMobileNo} from '@/state/device';
import {LoginActions} from '@/state/login';

/**
 * What a caller passes besides `onDone` goes to `PINLayout` after the defaults and can replace
 * them, the title for instance. `pad` and the two handlers come later still and win over the
 * caller's props.
 */
interface Props extends PINLayoutProps {
  onDone: () => void;
}

/** Asks for the PIN, or for a finger with `showFingerprint`, and logs in the number that was entered before. */
export function PINLoginPage({onDone, ...layout}: Props) {
  const dispatch = useDispatch();
  const mobileNo = useSelector(getDeviceMobileNo);
  const startOver = () => {
    dispatch(AuthenActions.authenClear());
    router.open(SceneKeys.loginPin);
  };
  const {ask, pad} = usePINRequest([
    {codes: isUserNotFound, leave: startOver},
    {codes: isNotUserLinkAccountBank, leave: () => router.open(SceneKeys.registerLinkAccount.root)},
  ]);
  const scan = useFingerScan();
  // Ends a scan that may still be open before sending, whichever way the user has chosen.
  const logIn = (request: Action) => {
    scan.end();
    ask(request, onDone);
  };

  const {title, detail} = LocaleKeys.containers.login.pin.pin_new;
  return (
    <>
      <PINLayout
        leftButton
        isShowforgotPIN
        title={translate(title)}
        textTitle={translate(title)}
        textRequire={translate(detail)}
        {...layout}
        {...pad}
        onClickFingerprint={() => scan.start(() => logIn(LoginActions.loginFingerprintLoginRequest()))}
        onChangePIN={pin => logIn(LoginActions.loginRequest(mobileNo, pin))}
      />
      {scan.prompt}
    </>
  );
}
