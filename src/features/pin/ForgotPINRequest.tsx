/*
 * Collects a mobile number and an identity number, checks both on the device and asks the server
 * for a one-time password. Local refusals go through refuse and appear in the alert text fed by
 * pad, which also disables the button. On success the verifying scene opens.
 */
import {useRef, useState} from 'react';
import {useSelector} from 'react-redux';
import {BottomButton} from '@/components/BottomButton';
import {Dropdown} from '@/components/Dropdown';
import {KeyboardAwareScrollView} from '@/components/KeyboardAwareScrollView';
import {Text} from '@/components/Text';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {usePINRequest} from '@/shared/pin/usePINRequest';
import {getMobileNo} from '@/state/authen';
import {ForgotPinActions} from '@/state/forgotPin';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {nationalities, THAI} from './nationalities';

/** Asks who has forgotten the PIN, by number and identity. No page shows this form. */
export function ForgotPINRequest() {
  const ownNumber = useSelector(getMobileNo);
  const {ask, refuse, pad} = usePINRequest();
  const [nationality, setNationality] = useState(THAI);
  const mobile = useRef<ValidatorField>(null);
  const identity = useRef<ValidatorField>(null);
  // This is also the key of the identity field: going from Thai to another nationality mounts a
  // new field, so a citizen number never lingers as a passport number. Between two other
  // nationalities the text stays.
  const identityType = nationality === THAI ? 'citizen_id' : 'passport_id';

  const {input} = LocaleKeys.containers.forgotPin;
  const submit = () => {
    const mobileNo = mobile.current?.cleanValue() ?? '';
    // With 0811111111 stored, 0822222222 is refused; with no number stored, any valid one may go
    // on.
    const isOther = ownNumber !== '' && ownNumber !== mobileNo;
    // Each case gives the same message, and nothing is sent.
    if (isOther || !mobile.current?.validate() || !identity.current?.validate()) {
      return refuse(translate(input.msg_error));
    }
    ask(ForgotPinActions.forgotPinRequest(mobileNo, identity.current.cleanValue()), () =>
      router.open(SceneKeys.forgotPIN.verify),
    );
  };

  return (
    <KeyboardAwareScrollView contentContainerStyle={s.pa3}>
      <ValidatorTextInputLayout ref={mobile} type="mobile_number" />
      <Dropdown options={nationalities} value={nationality} onSelect={(_, chosen) => setNationality(chosen)} />
      <ValidatorTextInputLayout key={identityType} ref={identity} type={identityType} />
      <Text role="alert" style={[s.tc, s.pv3, {color: Colors.orange}]}>
        {pad.incorrentMessage}
      </Text>
      <BottomButton text={translate(input.button.next)} disabled={pad.disabled} onPress={submit} />
    </KeyboardAwareScrollView>
  );
}
