import {useState} from 'react';
import {View} from 'react-native';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {formatAmount} from '@/util/formatter';
import {addDigit, addPoint, dropLast, isPositive} from './amountEntry';
import {BottomGradientButton} from './BottomGradientButton';
import {PadViewAmount} from './PadViewAmount';
import {Text} from './Text';

/** Asks for the amount of a QR code on a keypad, and offers to go on once there is one. */
export function AmountPad({onConfirm}: {onConfirm: (amount: string) => void}) {
  const [amount, setAmount] = useState('');
  const {create_qr, specify_amount, unit} = LocaleKeys.containers.home.wallet.myqr.input_amount;
  const color = {color: Colors.bravik};
  return (
    <View style={[s.flx_i, s.jcsb, s.bg_white, s.pa3]}>
      <View>
        <Text style={s.f4}>{translate(specify_amount)}</Text>
        <View style={[s.flx_row, s.jcfe, {alignItems: 'baseline'}]}>
          <Text role="status" style={[s.f1, color]}>
            {formatAmount(amount)}
          </Text>
          <Text style={[s.f4, s.ml2, color]}>{translate(unit)}</Text>
        </View>
      </View>
      <PadViewAmount
        add={digit => setAmount(entered => addDigit(entered, digit))}
        comma={() => setAmount(addPoint)}
        del={() => setAmount(dropLast)}
      />
      <View style={s.h_button}>
        {isPositive(amount) && <BottomGradientButton text={translate(create_qr)} onPress={() => onConfirm(amount)} />}
      </View>
    </View>
  );
}
