import {useCallback, useEffect, useRef, useState} from 'react';
import {useDispatch} from 'react-redux';
import {router} from '@/navigation/router';
import {useFront} from '@/navigation/useFront';
import {alert} from '@/platform/alert';
import {secondTaps} from '@/platform/secondTaps';
import type {Action} from '@/state/defineSlice';
import {ProgressActions} from '@/state/progress';
import {alertRefusal} from './alertRefusal';
import {awaitOutcome, type Failure, leave, type Outcome} from './outcomes';

type RequestState = {kind: 'idle'} | {kind: 'sending'} | Outcome;
type Listener = (outcome: Outcome) => void;

/** For `ask`: the platform's own alert, with the message for its title. */
export const tellInTitle = ({message}: Failure) => alert.show(message);

interface Kind {
  /** It changes something at the server: the user stays on the page until the answer is there, and nothing ends it before. */
  stay?: boolean;
  /** It fills the page: whoever comes back before the answer was there has it asked for again. */
  fills?: boolean;
}

/**
 * Sends a screen's requests and tells how they ended: one at a time, and each judged by its own outcome.
 *
 * A request ends with its page: whoever leaves that, or goes on to another one over it, is not kept waiting, and no late
 * answer opens or fills anything. `stay` and `fills` are for those of another kind.
 *
 * `clear` makes the action that empties the result fields of the request's slice, where an earlier request may have
 * left a success behind.
 */
export function useRequest(clear?: () => Action, {stay = false, fills = false}: Kind = {}) {
  const dispatch = useDispatch();
  const [outcome, setOutcome] = useState<RequestState>({kind: 'idle'});
  const sending = useRef<Action>(undefined);
  const release = useRef<() => void>(undefined);
  /** What the page still lacks, because the user was elsewhere. */
  const missing = useRef<Parameters<typeof send>>(undefined);
  const mounted = useRef(true);

  const isInFront = useFront({
    onLeave: () => {
      if (sending.current && !stay) dispatch(leave(sending.current));
    },
    onReturn: () => {
      const request = missing.current;
      missing.current = undefined;
      if (request) send(...request);
    },
  });

  const send = useCallback(
    (action: Action, onOutcome?: Listener): void => {
      if (sending.current || !mounted.current) return;
      setOutcome({kind: 'sending'});
      if (fills && !isInFront()) {
        missing.current = [action, onOutcome];
        return;
      }
      if (stay) {
        release.current = router.hold();
        // Where a quick answer leaves the page as it was, the second tap would send it again.
        secondTaps.ignore();
      }
      sending.current = awaitOutcome(action, result => {
        sending.current = undefined;
        release.current?.();
        // The user has left: a late answer must not move or fill another screen.
        if (!mounted.current) return;
        if (fills && result.kind === 'replaced' && !isInFront()) {
          missing.current = [action, onOutcome];
          return;
        }
        setOutcome(result);
        onOutcome?.(result);
      });
      if (clear) dispatch(clear());
      dispatch(sending.current);
    },
    [clear, dispatch, fills, isInFront, stay],
  );

  useEffect(() => {
    mounted.current = true;
    return () => {
      mounted.current = false;
      const action = sending.current;
      if (!action) return;
      if (!stay) return void dispatch(leave(action));
      // The client itself has led away, as when the session ends. The request goes on, but keeps nobody waiting.
      release.current?.();
      dispatch(ProgressActions.progressStop(action.type));
    };
  }, [dispatch, stay]);

  /**
   * As `send`, for a screen that has no place of its own for a refusal: an alert tells it, the client's usual one or what
   * `tell` shows.
   */
  const ask = useCallback(
    (action: Action, onDone?: () => void, tell: (failure: Failure) => void = alertRefusal) =>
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
