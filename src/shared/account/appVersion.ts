import {isCheckVersionLessCurrent, isCheckVersionNewMore, isCheckVersionNotForce} from '@/api/responseCodes';
import {DeviceActions} from '@/state/device';

/** The server's answer to a client of another version than it wants, for the worker of any request that is told so. */
export const otherVersion = {
  codes: (code: string | undefined) =>
    isCheckVersionLessCurrent(code) || isCheckVersionNewMore(code) || isCheckVersionNotForce(code),
  store: DeviceActions.deviceStoreForceUpdate.from,
};
