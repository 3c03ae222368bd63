import {useEffect, useEffectEvent, useState} from 'react';
import {useDispatch} from 'react-redux';
import {PINLayout, type PINLayoutProps} from '@/components/PINLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {openScene} from '@/navigation/router';
import type {SceneKey} from '@/navigation/sceneKeys';
import type {Action} from '@/state/defineSlice';
import {checkRegisterPin} from '@/util/formatter';

interface Props extends PINLayoutProps {
  /** Stores the PIN for the page that asks for it again. */
  keep: (pin: string) => Action;
  next: SceneKey;
  /** Takes any six digits, where somebody else judges them, and only once. */
  anyPIN?: boolean;
}

/** Asks for a new PIN and refuses those that are easy to guess. The store forgets it when the page goes. */
export function NewPINPage({keep, next, anyPIN = false, ...layout}: Props) {
  const dispatch = useDispatch();
  const [accepted, setAccepted] = useState<boolean>();
  const forget = useEffectEvent(() => dispatch(keep('')));
  useEffect(() => () => void forget(), []);

  const choose = (pin: string) => {
    const isAccepted = anyPIN || checkRegisterPin(pin);
    setAccepted(isAccepted);
    if (!isAccepted) return;
    dispatch(keep(pin));
    // A tap too many gives the PIN twice.
    openScene(next, {type: 'push-or-pop'});
  };

  const {pinPolicy} = LocaleKeys.containers.forgotPin.createPin.errorMsg;
  return (
    <PINLayout
      {...layout}
      disabled={anyPIN && accepted}
      incorrentMessage={accepted === false ? translate(pinPolicy) : ''}
      onChangePIN={choose}
    />
  );
}
