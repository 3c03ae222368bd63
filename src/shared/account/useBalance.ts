import {useSelector} from 'react-redux';
import {controlName} from '@/components/controlNames';
import {getBalance, isBalanceInDoubt} from '@/state/profile';

/**
 * The balance, as a page shows it. Beside an old one a payment that nobody has confirmed would look as if it had
 * failed, and be made again. So while the balance is in doubt the page says that it is loading; the client asks for it
 * by itself.
 */
export function useBalance(show = (balance: string) => balance) {
  const balance = useSelector(getBalance);
  return useSelector(isBalanceInDoubt) ? `${controlName('loading')}…` : show(balance);
}
