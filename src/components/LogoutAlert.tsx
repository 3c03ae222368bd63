import {type Ref, useImperativeHandle} from 'react';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {alert} from '@/platform/alert';

export interface LogoutAlertHandle {
  /** Asks whether to log out. */
  alert(): void;
}

export interface LogoutAlertProps {
  ref: Ref<LogoutAlertHandle>;
  onAccept: () => void;
  onCancel: () => void;
}

export function LogoutAlert({ref, onAccept, onCancel}: LogoutAlertProps) {
  const texts = LocaleKeys.components.alert;
  useImperativeHandle(ref, () => ({
    alert: () =>
      alert.show('', translate(texts.logout.message), [
        {text: translate(texts.button.cancel), style: 'cancel', onPress: onCancel},
        {text: translate(texts.button.accept), onPress: onAccept},
      ]),
  }));
  return null;
}
