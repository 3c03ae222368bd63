import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {dialable} from '@/platform/addresses';
import {alert} from '@/platform/alert';
import {phone} from '@/platform/phone';

const {ok, cancel, accept} = LocaleKeys.components.alert.button;
const {call: callTexts} = LocaleKeys.components.modals;

/** A phone opens its dialler only once the dialog has gone. */
const DIALOG_CLOSES = 100;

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
  /** Asks before something that ends what the user is doing. */
  alertWithAccept(question: string, onAccept: () => void, onCancel?: () => void) {
    alert.show('', question, [
      {text: translate(cancel), style: 'cancel', onPress: onCancel},
      {text: translate(accept), onPress: onAccept},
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
  /** Offers to call the number, where it is one. `onClose` runs on each answer, before the call. */
  alertWithCall(message: string, number = '', onClose?: () => void) {
    if (!dialable(number)) return AlertUtils.alertWithoutCancel(message, onClose);
    const call = () => {
      onClose?.();
      setTimeout(() => phone.call(number), DIALOG_CLOSES);
    };
    alert.show('', message, [
      {text: translate(callTexts.cancel), style: 'cancel', onPress: onClose},
      {text: translate(callTexts.call), onPress: call},
    ]);
  },
};
