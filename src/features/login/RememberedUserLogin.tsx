import {View} from 'react-native';
import {s} from '@/theme/styles';
import {LoginPINActivated} from './LoginPINActivated';
import {PinLoginHeader} from './PinLoginHeader';

/** The PIN page of the user whom this device remembers. */
export function RememberedUserLogin({onChangeUser}: {onChangeUser: () => void}) {
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <PinLoginHeader onChangeUser={onChangeUser} />
      <LoginPINActivated />
    </View>
  );
}
