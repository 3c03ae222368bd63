import {useStore} from 'react-redux';
import {PINLayout} from '@/components/PINLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {openScene, router} from '@/navigation/router';
import {usePINRequest} from '@/shared/pin/usePINRequest';
import type {RootState} from '@/state/root';
import type {Movement} from './movement';

/** The PIN that sets a movement going. Who has sent one stays until the answer is there, so that no receipt is missed. */
export function PinScreen({pin: {pay, clear, endings = []}, slip}: Movement) {
  const store = useStore<RootState>();
  const refusals = endings.map(({codes, text}) => ({codes, text: text && translate(text), leave: router.back}));
  const {ask, pad} = usePINRequest(refusals, clear);
  const {title, detail} = LocaleKeys.containers.login.pin.pin_new;
  return (
    <PINLayout
      leftButton
      title={translate(title)}
      textTitle={translate(title)}
      textRequire={translate(detail)}
      {...pad}
      onChangePIN={pin => ask(pay(pin, store.getState()), () => openScene(slip.scene))}
    />
  );
}
