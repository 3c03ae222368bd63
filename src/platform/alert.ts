import {Alert as NativeAlert} from 'react-native';
import type {Alert} from './alert.types';
import {secondTaps} from './secondTaps';

export const alert: Alert = {
  show: (title, message, buttons = [{text: 'OK'}], options) => {
    const answers = buttons.map(({onPress, ...button}) => ({
      ...button,
      onPress: () => {
        secondTaps.ignore();
        onPress?.();
      },
    }));
    const {cancelable = false} = options ?? {};
    NativeAlert.alert(title, message, answers, {cancelable, onDismiss: secondTaps.ignore});
  },
};
