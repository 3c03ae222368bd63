import {useCallback, useEffect, useRef, useState} from 'react';
import {useDispatch} from 'react-redux';
import {router} from '@/navigation/router';
import {alert} from '@/platform/alert';
import type {Action} from '@/state/defineSlice';
import {AlertUtils} from '@/util/device/alertUtils';
import {awaitOutcome, type Failure, leave, type Outcome} from './outcomes';

type RequestState = {kind: 'idle'} | {kind: 'sending'} | Outcome;

const tellMessage = ({message}: Failure) => AlertUtils.alertWithoutCancel(message);

/** For `ask`: the platform's own alert, with the message for its title. */
export const tellInTitle = ({message}: Failure) => alert.show(message);

/**
 * Sends a screen's requests and tells how they ended: one at a time, and each judged by its own outcome.
 *
 * `clear` makes the action that empties the result fields of the request's slice, where an earlier request may have
 * left a success behind. `stay` keeps the user on the page until the answer is there: it decides where to go next.
 */
export function useRequest(clear?: () => Action, {stay = false}: {stay?: boolean} = {}) {
  const dispatch = useDispatch();
  const [outcome, setOutcome] = useState<RequestState>({kind: 'idle'});
  const sending = useRef<Action>(undefined);
  const mounted = useRef(true);
  useEffect(() => {
    mounted.current = true;
    return () => {
      mounted.current = false;
      if (sending.current) dispatch(leave(sending.current));
    };
  }, [dispatch]);

  const send = useCallback(
    (action: Action, onOutcome?: (outcome: Outcome) => void) => {
      if (sending.current) return;
      const release = stay ? router.hold() : undefined;
      sending.current = awaitOutcome(action, result => {
        sending.current = undefined;
        release?.();
        // The user has left: a late answer must not move or fill another screen.
        if (!mounted.current) return;
        setOutcome(result);
        onOutcome?.(result);
      });
      if (clear) dispatch(clear());
      setOutcome({kind: 'sending'});
      dispatch(sending.current);
    },
    [clear, dispatch, stay],
  );

  /**
   * As `send`, for a screen that has no place of its own for a refusal: an alert tells it, the client's usual one or what
   * `tell` shows.
   */
  const ask = useCallback(
    (action: Action, onDone?: () => void, tell: (failure: Failure) => void = tellMessage) =>
      send(action, result => {
        if (result.kind === 'done') onDone?.();
        if (result.kind === 'failed') tell(result);
      }),
    [send],
  );

  /** Whether an answer is awaited at this moment, also before the screen has been drawn anew. */
  const isSending = useCallback(() => sending.current !== undefined, []);

  return {outcome, sending: outcome.kind === 'sending', isSending, send, ask};
}
