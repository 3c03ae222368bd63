import {portals} from '@/shared/portal/portals';
import {portalWatchers} from '@/shared/portal/portalWatchers';
import {PointTypes} from '@/state/point';
import type {Watcher} from '@/workflow/watch';

export const watchers: readonly Watcher[] = portalWatchers(portals.points, {
  address: PointTypes.POINT_REQUEST_URL,
  pin: PointTypes.POINT_REQUEST_PIN,
  verifyPin: PointTypes.POINT_REQUEST_VERIFY_PIN,
  refreshToken: PointTypes.POINT_REQUEST_REFRESH_TOKEN,
});
