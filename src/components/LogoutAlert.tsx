/*
 * Offers one question in two ways: as a plain function, and as a component that draws nothing and
 * asks when its parent calls `alert()` on the ref.
 */
import {type Ref, useImperativeHandle} from 'react';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {AlertUtils} from '@/util/device/alertUtils';

/** The question before the user is logged out. */
export const askToLogOut = (onAccept: () => void, onCancel?: () => void) =>
  AlertUtils.alertWithAccept(translate(LocaleKeys.components.alert.logout.message), onAccept, onCancel);

export interface LogoutAlertHandle {
  /** Asks whether to log out. */
  alert(): void;
}

interface LogoutAlertProps {
  ref: Ref<LogoutAlertHandle>;
  onAccept: () => void;
  onCancel: () => void;
}

export function LogoutAlert({ref, onAccept, onCancel}: LogoutAlertProps) {
  // Without a dependency list the handle is made anew after each render, so `alert()` asks with
  // the callbacks of the latest one.
  useImperativeHandle(ref, () => ({alert: () => askToLogOut(onAccept, onCancel)}));
  return null;
}
