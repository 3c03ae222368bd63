import {AuthenTypes} from '@/state/authen';
import {StartupTypes} from '@/state/startup';
import type {Watcher} from '@/workflow/watch';
import {endSession, logout, startup} from './workers';

/** The actions that start a worker of the client's own. */
export const coreWatchers: readonly Watcher[] = [
  [StartupTypes.STARTUP, startup],
  [AuthenTypes.AUTHEN_LOGOUT, logout],
  [AuthenTypes.AUTHEN_CLEAR, endSession],
];
