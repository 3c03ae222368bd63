import {takeOwnWay} from '@/components/BackItem';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {application} from '@/platform/application';
import {toast} from '@/platform/toast';
import {AlertUtils} from '@/util/device/alertUtils';
import {router} from './router';
import {SceneKeys} from './sceneKeys';

export const askToExit = () =>
  AlertUtils.alertWithAccept(translate(LocaleKeys.components.alert.close_app.message), () => application.exit());

/** Leaves the shown scene. One that stands alone is left as its own arrow leaves it. */
export const goBack = () => {
  const shown = router.focused();
  router.back();
  if (router.focused() !== shown || router.isHeld()) return;
  if (!takeOwnWay()) toast.short('Cannot pop. Exiting the app...');
};

/** What the back key does when no screen has taken the press. The system never gets it: it would close the client. */
export const answerBackKey = () => {
  const sceneKey = router.focused()?.sceneKey;
  if (sceneKey === SceneKeys.tutorial) askToExit();
  // The registration is done: the way on is the button of its last page.
  else if (sceneKey !== SceneKeys.register.registerInfoSuccess) goBack();
  return true;
};
