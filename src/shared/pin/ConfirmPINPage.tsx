import {PINLayout, type PINLayoutProps} from '@/components/PINLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import type {Action} from '@/state/defineSlice';
import {usePINRequest} from './usePINRequest';

interface Props extends PINLayoutProps {
  /** The new PIN, which is to be entered once more. */
  pin: string;
  request: (pin: string) => Action;
  onDone: () => void;
}

/** Asks for the new PIN again, and sends it when it is the same. */
export function ConfirmPINPage({pin, request, onDone, ...layout}: Props) {
  const {ask, refuse, pad} = usePINRequest();
  const confirm = (repeated: string) => {
    if (repeated === pin) ask(request(pin), onDone);
    else refuse(translate(LocaleKeys.containers.forgotPin.confirmPin.errorMsg.pinMisMatch));
  };
  return <PINLayout {...layout} {...pad} onChangePIN={confirm} />;
}
