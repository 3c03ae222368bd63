/*
 * Takes a mobile number, stores it and asks the server to verify it; success empties the input and
 * opens the page for the one-time password. A failure goes to `explain`, which picks the alert by
 * the response code, and the alerts about the app's version lead on to `update`. The store is read
 * when something happens, without a subscription.
 */
import {useRef} from 'react';
import {useDispatch, useStore} from 'react-redux';
import {isCheckVersionLessCurrent, isCheckVersionNewMore, isCheckVersionNotForce} from '@/api/responseCodes';
import {Text} from '@/components/Text';
import type {ValidatorField} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {links} from '@/platform/links';
import {MobileNoPage} from '@/shared/account/MobileNoPage';
import {DeviceActions} from '@/state/device';
import {RegisterActions} from '@/state/register';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {AlertUtils} from '@/util/device/alertUtils';
import {useRequest} from '@/workflow/useRequest';

/** Begins the registration: a one-time password goes to the number given here. */
export function RegisterPhone() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const {sending, send} = useRequest();
  const field = useRef<ValidatorField>(null);

  const update = () => {
    // Read when the alert is answered, so it sees what the failed request may have left in the
    // device state. A forced update opens the link and leaves the state as it is; otherwise the
    // notice is cleared.
    const {force, force_url} = store.getState().device;
    if (force) void links.open(force_url);
    else dispatch(DeviceActions.deviceClearForceUpdate());
  };
  // An update that isn't forced can be declined. The two other version codes give no cancel, and
  // any other code, or none, shows the message without a follow-up.
  const explain = (message: string, code?: string) => {
    if (isCheckVersionNotForce(code)) AlertUtils.alertWithOKCancelActions(message, update);
    else if (isCheckVersionLessCurrent(code) || isCheckVersionNewMore(code)) {
      AlertUtils.alertWithoutCancel(message, update);
    } else AlertUtils.alertWithoutCancel(message);
  };

  const submit = (mobileNo: string) => {
    // With another number comes another person, who must not find the identity of the one before in the form.
    if (mobileNo !== store.getState().register.mobileNo) dispatch(RegisterActions.registerClear());
    // Follows the clearing, which could otherwise take the new number with it.
    dispatch(RegisterActions.registerStoreMobile(mobileNo));
    send(RegisterActions.registerVerifyMobileRequest(), result => {
      if (result.kind === 'failed') explain(result.message, result.code);
      if (result.kind !== 'done') return;
      // Reached only after success, so the number stays in the input for another try when the
      // request fails.
      field.current?._onSetText('');
      router.open(SceneKeys.register.otp);
    });
  };

  const texts = LocaleKeys.containers.register.info;
  return (
    <MobileNoPage
      field={field}
      title={translate(texts.title)}
      details={[translate(texts.detail)]}
      button={translate(texts.button.bottom)}
      sending={sending}
      onSubmit={submit}
    >
      <Text style={[s.tc, s.mt2, s.black_60]}>{translate(texts.age_limit)}</Text>
    </MobileNoPage>
  );
}
