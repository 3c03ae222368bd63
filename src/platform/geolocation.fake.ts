/*
 * Answers with the position and the switch outcome that are set from outside through
 * `geolocationFake`, and keeps a list of the options it was asked with.
 */
import type {Geolocation, Position, PositionOptions} from './geolocation.types';

export type {Position} from './geolocation.types';

export const geolocationFake = {
  /** Undefined makes the query fail. */
  position: {latitude: 13.75, longitude: 100.5} as Position | undefined,
  asked: [] as PositionOptions[],
  switchOutcome: 'enabled',
};

export const geolocation: Geolocation = {
  getCurrentPosition: async options => {
    // Noted before the check, so a request that fails is listed as well.
    geolocationFake.asked.push(options);
    if (!geolocationFake.position) throw new Error('No position');
    return geolocationFake.position;
  },
  openSwitch: async () => geolocationFake.switchOutcome,
};
