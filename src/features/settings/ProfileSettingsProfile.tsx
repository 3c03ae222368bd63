/*
 * Shows the user's profile and lets the two names be edited, while phone number, citizen id and
 * email stay read-only. Editing is steered from outside through `toggle`, which flips the local
 * `editable`; that in turn shows the button and moves the focus. Submitting validates both names
 * and sends their cleaned values, and the alert that tells of success leads back.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useSelector} from 'react-redux';
import {BottomButton} from '@/components/BottomButton';
import {ImageBackground} from '@/components/ImageBackground';
import {KeyboardAwareScrollView} from '@/components/KeyboardAwareScrollView';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {NavActions} from '@/navigation/NavActions';
import {router} from '@/navigation/router';
import {getMobileNo} from '@/state/authen';
import {ProfileActions} from '@/state/profile';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {Masks} from '@/util/constants';
import {AlertUtils} from '@/util/device/alertUtils';
import {format} from '@/util/formatter';
import {tellInTitle, useRequest} from '@/workflow/useRequest';

const {home, success} = LocaleKeys.containers.settings.profile;

/** Who the user is. `toggle` begins and ends the editing of the name; the page takes it back at once. */
export function ProfileSettingsProfile({toggle = false}: {toggle?: boolean}) {
  const {first_name, last_name, citizen_id, email} = useSelector((state: RootState) => state.profile);
  const mobileNo = useSelector(getMobileNo);
  const [editable, setEditable] = useState(false);
  const {ask} = useRequest(ProfileActions.profileClearRequest, {stay: true});
  const firstName = useRef<ValidatorField>(null);
  const lastName = useRef<ValidatorField>(null);

  // As an effect event this sees the latest `editable` without being a dependency of the effect
  // below. If `editable` were one, each flip would run that effect again, and with `toggle` still
  // true it would flip straight back.
  const toggleEditing = useEffectEvent(() => {
    setEditable(!editable);
    // Without this `toggle` would stay true, and the next wish to switch would be no change for
    // the effect to notice.
    NavActions.refreshProfileSettingsProfileToggle(false);
  });
  // A true flips the editing, and the false that follows from the reset runs this again without
  // effect, so one signal makes one flip.
  useEffect(() => {
    if (toggle) toggleEditing();
  }, [toggle]);
  useEffect(() => {
    // The focus is set in an effect because the field must first have been rendered as editable.
    // The `return` merely skips the tidying below.
    if (editable) return firstName.current?.focus();
    // Reached when the editing ends, and on the first render too, where there is nothing to tidy.
    for (const field of [firstName.current, lastName.current]) {
      field?.hideError();
      field?.blur();
    }
  }, [editable]);

  const submit = () => {
    const [first, last] = [firstName.current, lastName.current];
    // The first failure ends the check: with a bad first name the last name isn't validated yet. A
    // field that isn't mounted stops the sending as well.
    if (!first?.validate() || !last?.validate()) return;
    const tellSuccess = () => AlertUtils.alertWithoutCancel(translate(success.success_msg), router.back);
    ask(ProfileActions.profileEditRequest(first.cleanValue(), last.cleanValue()), tellSuccess, tellInTitle);
  };

  return (
    <ImageBackground style={[s.flx_i, s.pt_navbar]}>
      <KeyboardAwareScrollView contentContainerStyle={s.pa3}>
        <ValidatorTextInputLayout
          ref={firstName}
          type="first_name"
          value={first_name}
          editable={editable}
          getNextInput={() => lastName.current}
        />
        <ValidatorTextInputLayout ref={lastName} type="last_name" value={last_name} editable={editable} />
        <ValidatorTextInputLayout
          type="mobile_number"
          value={format(mobileNo, Masks.mobileNo.pattern, Masks.mobileNo.mask)}
          editable={false}
        />
        <ValidatorTextInputLayout type="citizen_id" value={citizen_id} editable={false} />
        <ValidatorTextInputLayout type="email" value={email} editable={false} />
      </KeyboardAwareScrollView>
      {editable && <BottomButton text={translate(home.button.bottom)} onPress={submit} style={s.ma3} />}
    </ImageBackground>
  );
}
