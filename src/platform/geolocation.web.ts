import type {Geolocation} from './geolocation.types';
import {permissions} from './permissions';

export type {Position} from './geolocation.types';

export const geolocation: Geolocation = {
  getCurrentPosition: async options => {
    if ((await permissions.check('android.permission.ACCESS_FINE_LOCATION')) !== 'granted') {
      throw new Error('Location permission was not granted');
    }
    return new Promise((resolve, reject) =>
      navigator.geolocation.getCurrentPosition(
        ({coords}) => resolve({latitude: coords.latitude, longitude: coords.longitude}),
        reject,
        options,
      ),
    );
  },
  // A page can't see that switch; a position that can't be had says so by itself.
  openSwitch: async () => 'enabled',
};
