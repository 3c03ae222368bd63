/*
 * Tells that the new PIN is set and leads to the tutorial scene, by a reset, so that the way back
 * does not return here.
 */
import {DonePage} from '@/components/DonePage';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';

export function ForgotPINSuccess() {
  const {title, button} = LocaleKeys.containers.forgotPin.success;
  return (
    <DonePage
      title={translate(title)}
      lines={[]}
      button={translate(button.login)}
      onPress={() => router.open(SceneKeys.tutorial, {type: 'reset'})}
    />
  );
}
