/*
 * Plays the system's permissions for tests. A request is recorded first and then answered with the
 * prepared answer, which later checks find in the map; a permission without an entry is
 * unavailable.
 */
import type {Permission, PermissionStatus, Permissions} from './permissions.types';

export type {Permission} from './permissions.types';

export const permissionsFake = {
  statuses: new Map<Permission, PermissionStatus>(),
  /** What the user answers when asked; undefined makes the request itself fail. */
  answer: 'granted' as PermissionStatus | undefined,
  requested: [] as {permission: Permission; reason: {title: string; message: string} | undefined}[],
  settingsOpened: 0,
  // The state is shared by whatever imports it, so one test's answers reach the next unless this
  // runs between them.
  reset() {
    permissionsFake.statuses.clear();
    permissionsFake.answer = 'granted';
    permissionsFake.requested = [];
    permissionsFake.settingsOpened = 0;
  },
};

export const permissions: Permissions = {
  check: async permission => permissionsFake.statuses.get(permission) ?? 'unavailable',
  request: async (permission, reason) => {
    permissionsFake.requested.push({permission, reason});
    // Throws after recording but before storing, so the earlier status stays.
    if (permissionsFake.answer === undefined) throw new Error('The system does not ask');
    permissionsFake.statuses.set(permission, permissionsFake.answer);
    return permissionsFake.answer;
  },
  hasSettings: true,
  openSettings: async () => {
    permissionsFake.settingsOpened += 1;
  },
};
