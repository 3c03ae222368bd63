/*
 * Takes a mobile number, stores it and asks the server about it with `deviceCheckChangeRequest`. A
 * good answer leads through `goOn` to a PIN page or an agent's one-time password; a refusal goes
 * to `explain`, which turns its code into an alert and often a way to another scene. Values that
 * the reply may have changed are read from the store when they are needed, not selected during
 * rendering.
 */
import {useRef} from 'react';
import {useDispatch, useStore} from 'react-redux';
import {
  isAnotherDevice,
  isCheckVersionLessCurrent,
  isCheckVersionNewMore,
  isCheckVersionNotForce,
  isDeviceNotActive,
  isForgot,
  isNotUserLinkAccountBank,
  isNotVeifyOrResetPin,
  isUserLock,
  isUserNotFound,
} from '@/api/responseCodes';
import type {ValidatorField} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {links} from '@/platform/links';
import {MobileNoPage} from '@/shared/account/MobileNoPage';
import {DeviceActions} from '@/state/device';
import type {RootState} from '@/state/root';
import {AlertUtils} from '@/util/device/alertUtils';
import {useRequest} from '@/workflow/useRequest';

const texts = LocaleKeys.containers.login.pin.normal;

/** Asks for the mobile number, which decides on the way in: PIN, verification of this device, or registration. */
export function LoginPINNormal() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const {sending, send} = useRequest();
  const field = useRef<ValidatorField>(null);

  // Read from the store on purpose: this runs after the reply, when values captured by the render
  // that sent the request could be out of date. An agent with `is_register` false goes to the
  // one-time password; an agent with it true goes to the PIN like everybody else.
  const goOn = () => {
    const {is_agent, is_register} = store.getState().device;
    router.open(is_agent && !is_register ? SceneKeys.loginPinAgentOTP : SceneKeys.loginPinNoChangeDevice, {
      type: 'push',
    });
  };
  // Returns a handler for an alert button and does nothing until it is pressed. The field is
  // emptied first, so the refused number is not waiting there if the user comes back.
  const leaveFor = (open: () => void) => () => {
    field.current?._onSetText('');
    open();
  };

  // The first matching branch wins. A code that none of them knows, or a missing one, ends in a
  // plain alert that leaves the page and the number as they are.
  const explain = (message: string, code?: string) => {
    if (isUserNotFound(code) || isNotVeifyOrResetPin(code)) {
      const signUp = () => router.open(SceneKeys.register.root, {type: 'replace'});
      AlertUtils.alertWithOKCancel(message, leaveFor(signUp));
    } else if (isForgot(code)) {
      AlertUtils.alertWithoutCancel(message, () => router.open(SceneKeys.forgotPIN.verify));
    } else if (isAnotherDevice(code) || isDeviceNotActive(code)) {
      AlertUtils.alertWithoutCancel(
        message,
        leaveFor(() => router.open(SceneKeys.loginDevice.root)),
      );
    } else if (isNotUserLinkAccountBank(code)) {
      AlertUtils.alertWithoutCancel(message, () => router.open(SceneKeys.registerLinkAccount.root));
    } else if (isUserLock(code)) {
      AlertUtils.alertWithCall(message, store.getState().contact.tel);
    } else if (isCheckVersionLessCurrent(code) || isCheckVersionNewMore(code)) {
      AlertUtils.alertWithoutCancel(message, update);
    } else if (isCheckVersionNotForce(code)) {
      AlertUtils.alertWithOKCancelActions(message, openStore);
    } else {
      AlertUtils.alertWithoutCancel(message);
    }
  };
  const openStore = () => {
    void links.open(store.getState().device.force_url);
  };
  // A forced update leads to the store and keeps its flag; otherwise the flag is cleared and the
  // user can submit the number again.
  const update = () => {
    if (store.getState().device.force) openStore();
    else dispatch(DeviceActions.deviceClearForceUpdate());
  };

  // The number is stored before the request, since `PINLoginPage` later takes it from the device
  // state and not from this field.
  const logIn = (mobileNo: string) => {
    dispatch(DeviceActions.deviceStoreMobileNo(mobileNo));
    send(DeviceActions.deviceCheckChangeRequest(mobileNo, true), result => {
      if (result.kind === 'done') goOn();
      if (result.kind === 'failed') explain(result.message, result.code);
    });
  };

  return (
    <MobileNoPage
      field={field}
      title={translate(texts.header)}
      details={[translate(texts.detail), translate(texts.detail2)]}
      button={translate(texts.button.bottom)}
      sending={sending}
      onSubmit={logIn}
    />
  );
}
