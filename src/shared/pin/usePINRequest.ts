import {useEffect, useState} from 'react';
import {useStore} from 'react-redux';
import {backKey} from '@/platform/backKey';
import type {Action} from '@/state/defineSlice';
import type {RootState} from '@/state/root';
import {AlertUtils} from '@/util/device/alertUtils';
import {useRequest} from '@/workflow/useRequest';

/** What a refusal means beyond its message. */
export interface Refusal {
  codes: (code: string | undefined) => boolean;
  /** Shown in place of the server's message. With an empty one `leave` leads on at once. */
  text?: string;
  /** The page is of no more use: the message is shown in an alert, and its OK leads on. */
  leave?: () => void;
  /** Only the customer service can help: beside the message a call is offered. Runs once that is answered. */
  call?: () => void;
}

/**
 * Sends what was entered on a PIN page, one request at a time, and tells under the digits why it was refused. `clear`
 * is as for `useRequest`.
 */
export function usePINRequest(refusals: readonly Refusal[] = [], clear?: () => Action) {
  const store = useStore<RootState>();
  const {outcome, sending, isSending, send} = useRequest(clear);
  const [message, setMessage] = useState('');

  // The answer decides where the user goes next.
  useEffect(() => backKey.subscribe(isSending), [isSending]);

  const refuse = (reason: string, {text = reason, leave, call}: Partial<Refusal> = {}) => {
    if (leave) return text ? AlertUtils.alertWithoutCancel(text, leave) : leave();
    setMessage(text);
    if (call) AlertUtils.alertWithCall(text, store.getState().contact.tel, call);
  };

  const ask = (action: Action, onDone?: () => void) => {
    setMessage('');
    send(action, result => {
      if (result.kind === 'done') onDone?.();
      if (result.kind === 'failed')
        refuse(
          result.message,
          refusals.find(({codes}) => codes(result.code)),
        );
    });
  };

  return {
    ask,
    /** Refuses an entry that need not be sent. */
    refuse: setMessage,
    /** For the page's `PINLayout`. */
    pad: {incorrentMessage: message, disabled: sending || outcome.kind === 'handled'},
  };
}
