import {useStore} from 'react-redux';
import {isCheckAddress} from '@/api/responseCodes';
import {openScene} from '@/navigation/router';
import {type Refusal, usePINRequest} from '@/shared/pin/usePINRequest';
import type {RootState} from '@/state/root';
import {type Movement, receiptOf} from './movement';

/** What has been confirmed still waits for its PIN when the customer has given the missing address. */
const withoutAddress: Refusal = {codes: isCheckAddress, alert: 'only'};

/** Moves the money, and opens the receipt once it has moved. `pad` is for the PIN page. */
export function usePayment<Given extends object>(movement: Movement<Given>, given: Given) {
  const {getState, dispatch} = useStore<RootState>();
  const {request, prepare, clear, refusals = []} = movement.pay;
  // Without digits on the page there is only the alert to tell a refusal.
  const all = [withoutAddress, ...refusals];
  const rows = movement.pin ? all : [...all, {}].map(row => ({alert: 'only', ...row}) as const);
  const {ask, isSending, pad} = usePINRequest(rows, clear);

  const pay = (pin = '') => {
    if (isSending()) return;
    for (const action of prepare?.(pin, getState(), given) ?? []) dispatch(action);
    const showReceipt = () => openScene(receiptOf(movement, getState()).scene, {type: 'reset'});
    ask(request(pin, getState(), given), showReceipt);
  };
  return {pay, pad};
}
