import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {alert} from '@/platform/alert';

const {ok, cancel} = LocaleKeys.components.alert.button;

/** The client's usual dialogs: no title, the message, and buttons in the language of the moment. */
export const AlertUtils = {
  alertWithoutCancel(message: string, onOk?: () => void) {
    alert.show('', message, [{text: translate(ok), onPress: onOk}]);
  },
  alertWithOKCancel(message: string, onOk?: () => void) {
    alert.show('', message, [
      {text: translate(cancel), style: 'cancel'},
      {text: translate(ok), onPress: onOk},
    ]);
  },
  /** The only one that the back key or a press outside closes, which calls neither action. */
  alertWithOKCancelActions(message: string, onOk?: () => void, onCancel?: () => void) {
    const buttons = [
      {text: translate(cancel), style: 'cancel', onPress: onCancel},
      {text: translate(ok), onPress: onOk},
    ] as const;
    alert.show('', message, buttons, {cancelable: true});
  },
};
