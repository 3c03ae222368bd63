/*
 * Turns a system's answer into the client's status; what is neither granted nor undetermined
 * counts as a refusal, split by canAskAgain.
 */
import type {PermissionStatus} from './permissions.types';

export function permissionStatus(answer: {status: string; canAskAgain: boolean}): PermissionStatus {
  if (answer.status === 'granted') return 'granted';
  if (answer.status === 'undetermined') return 'unavailable';
  return answer.canAskAgain ? 'denied' : 'blocked';
}
