import {isNotActivity} from '@/api/responseCodes';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {AlertUtils} from '@/util/device/alertUtils';
import type {Failure} from '@/workflow/outcomes';

export const toMain = () => router.open(SceneKeys.main, {type: 'reset'});
/** The home of the loans begins anew, with the figures of the moment. */
export const toLoanMain = () => router.open(SceneKeys.loan.root, {type: 'reset'});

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
    AlertUtils.alertWithoutCancel(way === closed ? onOneLine(message) : message, way?.leave);
  };
