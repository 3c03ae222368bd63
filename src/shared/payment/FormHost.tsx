import {LinearGradient} from 'expo-linear-gradient';
import {type ReactNode, useEffect} from 'react';
import {View} from 'react-native';
import {shallowEqual, useSelector} from 'react-redux';
import {bankGradient} from '@/components/gradients';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {openScene} from '@/navigation/router';
import {prepareScreen} from '@/navigation/screens';
import {keyboard} from '@/platform/keyboard';
import {ConfirmSheet} from '@/slips/ConfirmSheet';
import {getBalance} from '@/state/profile';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {formatCurrency, formatNoComma} from '@/util/formatter';
import type {Movement} from './movement';

export interface FormHostProps {
  /** What the form in `children` is for. */
  movement: Movement;
  /** The server has agreed to what was entered: the sheet is open. */
  confirming: boolean;
  /** The user goes back to the form. */
  onClose: () => void;
  /** The user goes on to the PIN, which is opened next. */
  onConfirm: () => void;
  children: ReactNode;
}

/** The page around a form that moves money: the balance above, and the sheet that asks whether all is right. */
export function FormHost({movement, confirming, onClose, onConfirm, children}: FormHostProps) {
  const balance = useSelector(getBalance);
  const currency = useSelector((state: RootState) => state.settings.currency);
  const detail = useSelector(movement.sheet, shallowEqual);
  const enterPin = () => {
    onConfirm();
    // A tap too many opens no second one.
    openScene(movement.pin.scene, {type: 'push-or-pop'});
  };
  useEffect(() => {
    if (!confirming) return;
    keyboard.dismiss();
    prepareScreen(movement.pin.scene);
    // The receipt too, while there is a connection: no payment may end without one.
    prepareScreen(movement.slip.scene);
  }, [confirming, movement]);
  return (
    <View style={s.flx_i}>
      <LinearGradient
        colors={bankGradient.color}
        start={bankGradient.start}
        end={bankGradient.end}
        style={[s.flx_i, s.pt_navbar]}
      >
        <View style={[s.ph3, s.pb2]}>
          <Text style={[s.f5, s.white_80]}>{translate(LocaleKeys.containers.home.wallet.transfer.amount)}</Text>
          <Text numberOfLines={1} adjustsFontSizeToFit style={[s.f2, s.white]}>
            {formatCurrency(formatNoComma(balance), currency)}
          </Text>
        </View>
        {children}
      </LinearGradient>
      <ConfirmSheet open={confirming} onClose={onClose} {...detail} setAction={enterPin} />
    </View>
  );
}
