import {useRef, useState} from 'react';
import {useStore} from 'react-redux';
import type {Action} from '@/state/defineSlice';
import type {RootState} from '@/state/root';
import {AlertUtils} from '@/util/device/alertUtils';
import {alertRefusal} from '@/workflow/alertRefusal';
import {useRequest} from '@/workflow/useRequest';

/** What a refusal means beyond its message under the digits. */
export interface Refusal {
  /** Missing in a last row, which is for all that no other row is for. */
  codes?: (code: string | undefined) => boolean;
  /** So many refusals of the same code come before this row counts. */
  after?: number;
  /** Shown in place of the server's message. With an empty one `leave` leads on at once. */
  text?: string | ((message: string) => string);
  /** An alert tells the message, alone or together with the line under the digits. */
  alert?: 'only' | 'too';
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
  const {outcome, sending, isSending, send} = useRequest(clear, {stay: true});
  const [message, setMessage] = useState('');
  const refused = useRef<Record<string, number>>({});

  const refuse = (reason: string, code = '') => {
    const before = refused.current[code] ?? 0;
    refused.current[code] = before + 1;
    const row = refusals.find(({codes, after = 0}) => before >= after && (codes?.(code) ?? true));
    const {text = reason, leave, call, alert = leave && 'only'} = row ?? {};
    const told = typeof text === 'function' ? text(reason) : text;
    if (alert !== 'only') setMessage(told);
    if (call) AlertUtils.alertWithCall(told, store.getState().contact.tel, call);
    else if (alert && told) alertRefusal({message: told, code}, leave);
    else leave?.();
  };

  const ask = (action: Action, onDone?: () => void, onFailure?: (code?: string) => void) => {
    setMessage('');
    send(action, result => {
      if (result.kind === 'done') onDone?.();
      if (result.kind !== 'failed') return;
      refuse(result.message, result.code);
      onFailure?.(result.code);
    });
  };

  return {
    ask,
    isSending,
    /** Refuses an entry that need not be sent. */
    refuse: setMessage,
    /** For the page's `PINLayout`. */
    pad: {incorrentMessage: message, disabled: sending || outcome.kind === 'handled'},
  };
}
