import {isNotActivity} from '@/api/responseCodes';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {getGlobalStore} from '@/state/globalStore';
import {alertRefusal} from '@/workflow/alertRefusal';
import type {Failure} from '@/workflow/outcomes';

export const toMain = () => router.open(SceneKeys.main, {type: 'reset'});
/** The home of the loans begins anew, with the figures of the moment. */
export const toLoanMain = () => router.open(SceneKeys.loan.root, {type: 'reset'});
/** The same, with the account that money was last to be drawn on or paid back to. */
export const toAccount = () =>
  router.open(SceneKeys.loan.root, {type: 'reset', account_ref: getGlobalStore().getState().loan.account_ref});

/** The bank's own sign for a line break. */
const BREAK = '/n';
export const linesOf = (message = '') => message.split(BREAK);
const onOneLine = (message: string) => message.replace(BREAK, ' ');

interface Way {
  codes: (code?: string) => boolean;
  leave: () => void;
}

/** The bank lends this customer nothing at the moment. */
export const closed = {codes: isNotActivity, text: onOneLine, leave: toMain};

/** For `ask` of `useRequest`: an alert tells the refusal, and its OK leads where the first fitting way does. */
export const tellRefusal =
  (...ways: Way[]) =>
  ({message, code}: Failure) => {
    const way = [closed, ...ways].find(({codes}) => codes(code));
    alertRefusal({message: way === closed ? onOneLine(message) : message, code}, way?.leave);
  };
