/*
 * Turns key presses into an amount. The typed text is the only state: the keys rewrite it through
 * the `amountEntry` helpers, and both the displayed line and the confirmed value are derived from
 * it on each render.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {s} from '@/theme/styles';
import {formatAmount} from '@/util/formatter';
import {AmountLine} from './AmountLine';
import {addDigit, addPoint, amountOf, dropLast, isPositive} from './amountEntry';
import {BottomGradientButton} from './BottomGradientButton';
import {PadViewAmount} from './PadViewAmount';

/** Asks for the amount of a QR code on a keypad, and offers to go on once there is one. */
export function AmountPad({onConfirm}: {onConfirm: (amount: string) => void}) {
  // Starts empty. The keys pass updater functions, so quick presses build on each other and none
  // is lost to a stale render.
  const [entry, setEntry] = useState('');
  // `onConfirm` receives this value, without the formatting and unit of the display. The button
  // exists only while it is positive.
  const amount = amountOf(entry);
  const {create_qr, specify_amount, unit} = LocaleKeys.containers.home.wallet.myqr.input_amount;
  return (
    <View style={[s.flx_i, s.jcsb, s.bg_white, s.pa3]}>
      <AmountLine
        role="status"
        caption={translate(specify_amount)}
        amount={`${formatAmount(amount)} ${translate(unit)}`}
      />
      <PadViewAmount
        add={digit => setEntry(entered => addDigit(entered, digit))}
        comma={mark => setEntry(entered => addPoint(entered, mark))}
        del={() => setEntry(dropLast)}
      />
      <View style={s.h_button}>
        {isPositive(amount) && <BottomGradientButton text={translate(create_qr)} onPress={() => onConfirm(amount)} />}
      </View>
    </View>
  );
}
