import type {Permission, Permissions} from './permissions.types';

export type {Permission} from './permissions.types';

const names: Partial<Record<Permission, 'camera' | 'geolocation'>> = {
  'android.permission.CAMERA': 'camera',
  'ios.permission.CAMERA': 'camera',
  'android.permission.ACCESS_FINE_LOCATION': 'geolocation',
};

const statuses = {granted: 'granted', denied: 'blocked'} as const;

/** What the user has allowed in this run: some browsers go on answering "prompt" after that. */
const allowed = new Set<string>();

/** The browser asks its question when the thing itself is used. */
const use = {
  camera: async () => {
    try {
      const stream = await navigator.mediaDevices.getUserMedia({video: true});
      for (const track of stream.getTracks()) track.stop();
    } catch (error) {
      // Where no camera is, nobody has refused one: the preview will tell that it is missing.
      if (error instanceof DOMException && error.name === 'NotAllowedError') throw error;
    }
  },
  geolocation: () =>
    new Promise((resolve, reject) =>
      navigator.geolocation.getCurrentPosition(resolve, reject, {maximumAge: 3_600_000}),
    ),
};

export const permissions: Permissions = {
  check: async permission => {
    if (permission === 'android.permission.WRITE_EXTERNAL_STORAGE') return 'granted';
    const name = names[permission];
    if (!name) return 'unavailable';
    const known = allowed.has(name) ? 'granted' : 'unavailable';
    return navigator.permissions.query({name}).then(
      ({state}) => (state === 'prompt' ? known : statuses[state]),
      () => known,
    );
  },
  request: async permission => {
    const name = names[permission];
    if (!name) return permissions.check(permission);
    try {
      await use[name]();
      allowed.add(name);
      return 'granted';
    } catch {
      // No position is a failure of its own, not a refusal.
      const status = await permissions.check(permission);
      return status === 'unavailable' ? 'denied' : status;
    }
  },
  hasSettings: false,
  openSettings: async () => {},
};
