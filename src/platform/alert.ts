/*
 * Shows the system's own dialog, and has `lastTap.bringUnheard` called however it is closed, by a
 * button or by dismissal.
 */
import {Alert as NativeAlert} from 'react-native';
import type {Alert} from './alert.types';
import {lastTap} from './lastTap';

export const alert: Alert = {
  show: (title, message, buttons = [{text: 'OK'}], options) => {
    const answers = buttons.map(({onPress, ...button}) => ({
      ...button,
      onPress: () => {
        // Also runs for a button without a handler.
        lastTap.bringUnheard();
        onPress?.();
      },
    }));
    const {cancelable = false} = options ?? {};
    NativeAlert.alert(title, message, answers, {cancelable, onDismiss: lastTap.bringUnheard});
  },
};
