/*
 * Lets the customer edit their address in a form that is built from one table of fields. The
 * inputs keep what is typed, and the page reaches them through refs to validate and read them on
 * saving. The values are then sent under the names the address uses, and success is told before
 * the page goes back.
 */
import {useRef, useState} from 'react';
import {View} from 'react-native';
import {useStore} from 'react-redux';
import {BottomButton} from '@/components/BottomButton';
import {KeyboardAwareScrollView} from '@/components/KeyboardAwareScrollView';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {type Address, ProfileActions} from '@/state/profile';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {AlertUtils} from '@/util/device/alertUtils';
import {ValidatorInputs} from '@/util/validation';
import {tellInTitle, useRequest} from '@/workflow/useRequest';

/** The fields, and what of the address each of them holds. */
const parts = {
  homeNo: 'addressDetail',
  alley: 'alley',
  road: 'street',
  subDistrict: 'subdistrict',
  district: 'district',
  province: 'province',
  zipCode: 'postal_code',
} as const satisfies Record<string, keyof Address>;

type Field = keyof typeof parts;
/**
 * The order of `parts` sets the order on the page, of validation and of the move to the next
 * input.
 */
const names = Object.keys(parts) as Field[];

/** Changes the customer's address. */
export function EditProfile() {
  const store = useStore<RootState>();
  // What is typed stays, whatever a refresh of the profile brings meanwhile.
  const [address] = useState(() => store.getState().profile.address ?? {});
  // Filled by the inputs as they mount. A ref is enough, since typing need not render the page
  // again.
  const fields = useRef<Partial<Record<Field, ValidatorField | null>>>({});
  const {isSending, ask} = useRequest(ProfileActions.profileClearRequest, {stay: true});

  const save = () => {
    // Stops while a request is under way, so a second press sends nothing. `every` ends at the
    // first invalid field, and an input that is not mounted counts as invalid.
    if (isSending() || !names.every(name => fields.current[name]?.validate())) return;
    // Turns field names into address names: a zipCode of '10110' is sent as postal_code '10110'.
    const entered = Object.fromEntries(names.map(name => [parts[name], fields.current[name]?.value()]));
    const tellSuccess = () =>
      AlertUtils.alertWithoutCancel(translate(LocaleKeys.containers.settings.profile.success.success_msg), router.back);
    ask(ProfileActions.profileEditAddressRequest(entered), tellSuccess, tellInTitle);
  };
  return (
    <View style={[s.flx_i, s.pt_navbar, s.bg_white]}>
      <KeyboardAwareScrollView contentContainerStyle={[s.ph3, s.pv3]}>
        {names.map((name, place) => {
          // Undefined for the last field, which then gets no getNextInput. For the others the ref
          // is looked up when called, as the next input mounts later.
          const next = names[place + 1];
          return (
            <ValidatorTextInputLayout
              key={name}
              ref={field => {
                fields.current[name] = field;
              }}
              type={name}
              // Whoever signs up may leave some of them out.
              rules={ValidatorInputs[name]}
              value={address[parts[name]]}
              {...(next && {getNextInput: () => fields.current[next]})}
            />
          );
        })}
      </KeyboardAwareScrollView>
      <BottomButton text={translate(LocaleKeys.containers.me.editProfile.save)} onPress={save} style={s.ma3} />
    </View>
  );
}
