/*
 * Finds the phone's position through Expo, and offers to switch positioning on. A request first
 * tries a position that the system remembers, if the options allow an older one, and otherwise
 * waits for a new one until the time is up.
 */
import * as Location from 'expo-location';
import {Platform} from 'react-native';
import {alert} from './alert';
import type {Geolocation, Position} from './geolocation.types';

export type {Position} from './geolocation.types';

const positionOf = ({coords}: Location.LocationObject): Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
});

/**
 * Whichever settles first decides. After a timeout the lookup itself goes on, but its result is
 * ignored; the timer is cleared in either case.
 */
const within = <Result>(milliseconds: number, result: Promise<Result>) => {
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('Location request timed out')), milliseconds);
  });
  return Promise.race([result, late]).finally(() => clearTimeout(timer));
};

export const geolocation: Geolocation = {
  getCurrentPosition: async ({enableHighAccuracy, timeout, maximumAge}) => {
    // With a `maximumAge` of 60000, a position up to a minute old is taken without a new lookup,
    // whatever accuracy was asked for; with 0 this step is skipped.
    const known = maximumAge > 0 ? await Location.getLastKnownPositionAsync({maxAge: maximumAge}) : null;
    if (known) return positionOf(known);
    const accuracy = enableHighAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced;
    return positionOf(
      await within(timeout, Location.getCurrentPositionAsync({accuracy, mayShowUserSettingsDialog: false})),
    );
  },
  openSwitch: async ({title, message, yes, no}) => {
    if (await Location.hasServicesEnabledAsync()) return 'enabled';
    const agreed = await new Promise<boolean>(resolve =>
      alert.show(title, message, [
        {text: no, style: 'cancel', onPress: () => resolve(false)},
        {text: yes, onPress: () => resolve(true)},
      ]),
    );
    // Only Android lets an app ask for the switch itself.
    if (agreed && Platform.OS === 'android') await Location.enableNetworkProviderAsync().catch(() => {});
    // Asked anew, since a user who agreed to the question may still refuse the system's own
    // dialog.
    return (await Location.hasServicesEnabledAsync()) ? 'enabled' : 'disabled';
  },
};
