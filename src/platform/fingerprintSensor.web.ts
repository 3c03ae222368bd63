import {alert} from './alert';

/** Plays a fingerprint sensor: resolves when a finger is accepted, rejects when the user gives up. */
export function askSimulatedSensor(onFailedAttempt?: () => void): Promise<void> {
  return new Promise((resolve, reject) => {
    const ask = () =>
      alert.show('Simulated fingerprint sensor', 'This build has no real sensor. What does the finger do?', [
        {text: 'Cancel', style: 'cancel', onPress: () => reject(new Error('Cancelled'))},
        {
          text: 'Wrong finger',
          onPress: () => {
            ask();
            onFailedAttempt?.();
          },
        },
        {text: 'Right finger', onPress: resolve},
      ]);
    ask();
  });
}
