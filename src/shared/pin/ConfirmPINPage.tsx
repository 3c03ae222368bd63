import {PINLayout, type PINLayoutProps} from '@/components/PINLayout';
import {translate} from '@/i18n/locale';
import {type LocaleKey, LocaleKeys} from '@/i18n/localeKeys';
import type {Action} from '@/state/defineSlice';
import {usePINRequest} from './usePINRequest';

const {pinMisMatch} = LocaleKeys.containers.forgotPin.confirmPin.errorMsg;

interface Props extends PINLayoutProps {
  /** The new PIN, which is to be entered once more. */
  pin: string;
  /** Tells that the two differ. */
  mismatch?: LocaleKey;
  request: (pin: string) => Action;
  onDone: () => void;
}

/** Asks for the new PIN again, and sends it when it is the same. */
export function ConfirmPINPage({pin, mismatch = pinMisMatch, request, onDone, ...layout}: Props) {
  const {ask, refuse, pad} = usePINRequest();
  const confirm = (repeated: string) => {
    if (repeated === pin) ask(request(pin), onDone);
    else refuse(translate(mismatch));
  };
  return <PINLayout {...layout} {...pad} onChangePIN={confirm} />;
}
