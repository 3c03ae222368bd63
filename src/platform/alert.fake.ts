import type {Alert, AlertButton} from './alert.types';

interface ShownAlert {
  title: string;
  message: string | undefined;
  buttons: readonly AlertButton[];
  cancelable: boolean;
}

export const alertFake = {
  /** The alerts that stand open, newest last. */
  shown: [] as ShownAlert[],
  /** Presses a button of the newest alert, which closes it. */
  press(text: string) {
    const button = alertFake.shown.at(-1)?.buttons.find(each => each.text === text);
    if (!button) throw new Error(`No alert with the button "${text}" is shown`);
    alertFake.shown.pop();
    button.onPress?.();
  },
  reset() {
    alertFake.shown = [];
  },
};

export const alert: Alert = {
  show: (title, message, buttons = [{text: 'OK'}], options) => {
    alertFake.shown.push({title, message, buttons, cancelable: options?.cancelable ?? false});
  },
};
