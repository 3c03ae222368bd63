import {isCheckVersionLessCurrent, isCheckVersionNewMore, isCheckVersionNotForce} from '@/api/responseCodes';
import type {ForcedUpdate} from '@/api/services/fields';
import {DeviceActions} from '@/state/device';

/** Keeps whether the client must be updated, and where. */
export const storeForcedUpdate = ({force, force_url}: Partial<ForcedUpdate>) => [
  DeviceActions.deviceStoreForceUpdate(force ?? false, force_url ?? ''),
];

/** The server's answer to a client of another version than it wants, for the worker of any request that is told so. */
export const otherVersion = {
  codes: (code: string | undefined) =>
    isCheckVersionLessCurrent(code) || isCheckVersionNewMore(code) || isCheckVersionNotForce(code),
  store: storeForcedUpdate,
};
