/*
 * Puts the entered membership number into the register state and asks for its verification; the
 * info page opens when that succeeds. The request takes no number as an argument, so the dispatch
 * has to come first. The input is read through its ref at the press, and typing causes no state
 * change here.
 */
import {useRef} from 'react';
import {View} from 'react-native';
import {useDispatch} from 'react-redux';
import {BottomButton} from '@/components/BottomButton';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {RegisterActions} from '@/state/register';
import {s, tabbar} from '@/theme/styles';
import {tellInTitle, useRequest} from '@/workflow/useRequest';

/** Looks a membership up, which fills the personal data in. No page leads here. */
export function RegisterMember() {
  const dispatch = useDispatch();
  const {isSending, ask} = useRequest();
  const field = useRef<ValidatorField>(null);

  const submit = () => {
    // Leaves before the dispatch, so that a second press can't replace the stored number while a
    // request is under way.
    if (isSending()) return;
    dispatch(RegisterActions.registerStoreMemberId(field.current?.cleanValue(), true));
    ask(RegisterActions.registerVerifyMemberRequest(), () => router.open(SceneKeys.register.info), tellInTitle);
  };
  return (
    <View style={[s.flx_i, s.bg_white, s.ph3, {paddingTop: tabbar}]}>
      <ValidatorTextInputLayout ref={field} type="membership_number" autoFocus />
      <BottomButton
        style={s.mt3}
        text={translate(LocaleKeys.containers.register.info.button.bottom)}
        onPress={submit}
      />
    </View>
  );
}
