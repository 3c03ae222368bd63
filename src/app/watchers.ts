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

const RETRY_AFTER = 1000;

/**
 * The features' workers, with all that they need to speak to the server. The start doesn't wait for them, so it stays
 * as quick as it is however many there are. Only a browser can fail here: it fetches their code.
 */
export async function loadFeatureWatchers(): Promise<readonly Watcher[]> {
  for (;;) {
    try {
      return (await import('./featureWatchers')).featureWatchers;
    } catch {
      await new Promise(resolve => setTimeout(resolve, RETRY_AFTER));
    }
  }
}
