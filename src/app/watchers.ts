import {AuthenTypes} from '@/state/authen';
import {StartupTypes} from '@/state/startup';
import type {Watcher} from '@/workflow/watch';
import {logout, startup} from './workers';

/** Every action that starts a worker. Each feature brings its own rows. */
export const watchers: readonly Watcher[] = [
  [StartupTypes.STARTUP, startup],
  [AuthenTypes.AUTHEN_LOGOUT, logout],
];
