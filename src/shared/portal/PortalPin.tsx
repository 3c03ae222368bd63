import {useState} from 'react';
import {useSelector} from 'react-redux';
import {networkError, timeoutError} from '@/api/responseCodes';
import {PINLayout} from '@/components/PINLayout';
import {router} from '@/navigation/router';
import {pinTexts} from '@/shared/pin/pinTexts';
import {usePINRequest} from '@/shared/pin/usePINRequest';
import type {RootState} from '@/state/root';
import type {Portal} from './portals';

interface PortalPinProps {
  portal: Portal;
  onAccepted?: () => void;
}

/** Asks for the PIN on behalf of a page, which lies beneath and goes on when the PIN was right. */
export function PortalPin({portal, onAccepted}: PortalPinProps) {
  const transaction = useSelector((state: RootState) => portal.held(state).transaction);
  const {ask, pad} = usePINRequest();
  // The server may have taken a PIN that it did not answer: only the page knows how to go on, and asks again if need be.
  const [isUnanswered, setUnanswered] = useState(false);

  const verify = (pin: string) =>
    ask(
      portal.requests.verifyPin(transaction, pin),
      () => {
        router.back();
        onAccepted?.();
      },
      code => setUnanswered(timeoutError(code) || networkError(code)),
    );
  return <PINLayout {...pinTexts.wallet()} {...pad} disabled={pad.disabled || isUnanswered} onChangePIN={verify} />;
}
