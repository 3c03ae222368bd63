import {useEffect, useSyncExternalStore} from 'react';
import {useSelector} from 'react-redux';
import {controlName} from '@/components/controlNames';
import {subscribeScenes} from '@/navigation/router';
import {useFront} from '@/navigation/useFront';
import {getBalance, ProfileActions} from '@/state/profile';
import type {RootState} from '@/state/root';
import {useRequest} from '@/workflow/useRequest';

/** Between two questions, where the first one got no answer. */
const PAUSE = 5000;

/**
 * The balance, as a page shows it. Beside an old one a payment that nobody has confirmed would look as if it had
 * failed, and be made again. So while the balance is in doubt the page says that it is loading, and asks for it from the
 * moment when it comes into sight until the server has told it.
 */
export function useBalance(show = (balance: string) => balance) {
  const balance = useSelector(getBalance);
  const isInDoubt = useSelector(({profile}: RootState) => profile.doubts > 0);
  const isInFront = useSyncExternalStore(subscribeScenes, useFront());
  const {outcome, send} = useRequest();
  // The session may have ended: then another question would only tell that again.
  const asks = isInDoubt && isInFront && outcome.kind !== 'handled';
  useEffect(() => {
    if (!asks) return;
    const ask = () => send(ProfileActions.balanceRequest());
    ask();
    const timer = setInterval(ask, PAUSE);
    return () => clearInterval(timer);
  }, [asks, send]);
  return isInDoubt ? `${controlName('loading')}…` : show(balance);
}
