import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {alert} from '@/platform/alert';
import {application} from '@/platform/application';
import {router} from './router';
import {SceneKeys} from './sceneKeys';

export const askToExit = () => {
  const {button, close_app} = LocaleKeys.components.alert;
  alert.show('', translate(close_app.message), [
    {text: translate(button.cancel), style: 'cancel'},
    {text: translate(button.accept), onPress: () => application.exit()},
  ]);
};

/** What the back key does when no screen has taken the press. The system never gets it: it would close the client. */
export const answerBackKey = () => {
  const sceneKey = router.focused()?.sceneKey;
  if (sceneKey === SceneKeys.tutorial) askToExit();
  // The registration is done: the way on is the button of its last page.
  else if (sceneKey !== SceneKeys.register.registerInfoSuccess) router.back();
  return true;
};
