import {useRef} from 'react';
import {View} from 'react-native';
import {s} from '@/theme/styles';
import {OTPDisplay} from './OTPDisplay';
import {PadView} from './PadView';
import {PIN_LENGTH} from './pinEntry';

/** Six slots above a keypad. The slots don't follow the digits. */
export function OTPView({onChangeOTP}: {onChangeOTP: (otp: string) => void}) {
  const otp = useRef('');
  const add = (digit: number) => {
    const next = `${otp.current}${digit}`;
    otp.current = next.length < PIN_LENGTH ? next : '';
    if (next.length === PIN_LENGTH) onChangeOTP(next);
  };
  const drop = () => {
    otp.current = otp.current.slice(0, -1);
  };
  return (
    <View style={s.aic}>
      <View style={s.flx_row}>
        {Array.from({length: PIN_LENGTH}, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a slot is nothing but its place
          <OTPDisplay key={index} index={index} length={0} />
        ))}
      </View>
      <PadView add={add} del={drop} />
    </View>
  );
}
