import {openAlert} from './alert.web';

/** Plays a fingerprint sensor, so that what a finger opens can be walked through and tested in a browser. */
export function askSimulatedSensor(onFailedAttempt?: () => void) {
  let close = () => {};
  let giveUp = () => {};
  const accepted = new Promise<void>((resolve, reject) => {
    giveUp = () => reject(new Error('user_cancel'));
    const ask = () => {
      close = openAlert('Simulated fingerprint sensor', 'This browser has no sensor. Which finger touches it?', [
        {text: 'Cancel', style: 'cancel', onPress: giveUp},
        {
          text: 'Wrong finger',
          onPress: () => {
            ask();
            onFailedAttempt?.();
          },
        },
        {text: 'Right finger', onPress: resolve},
      ]);
    };
    ask();
  });
  const cancel = () => {
    close();
    giveUp();
  };
  return {accepted, cancel};
}
