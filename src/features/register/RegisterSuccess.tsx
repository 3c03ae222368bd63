/*
 * Shows the closing texts with one button. Pressing it records the login and then opens the main
 * scene with a reset, so the registration can't be returned to.
 */
import {useDispatch} from 'react-redux';
import {DonePage} from '@/components/DonePage';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {LoginActions} from '@/state/login';

/** The end of the registration. The customer is logged in, and the only way leads on. */
export function RegisterSuccess() {
  const dispatch = useDispatch();
  const enter = () => {
    // Comes before the navigation, so that the main scene opens with the login already in the
    // state.
    dispatch(LoginActions.loginSuccess());
    router.open(SceneKeys.main, {type: 'reset'});
  };

  const texts = LocaleKeys.containers.register.register_success;
  return (
    <DonePage
      title={translate(texts.register_success)}
      lines={[texts.sub_title1, texts.sub_title2, texts.sub_title3].map(line => translate(line))}
      button={translate(texts.button_main)}
      onPress={enter}
    />
  );
}
