import {View} from 'react-native';
import {s} from '@/theme/styles';
import {BalancePage, type BalancePageProps} from './BalancePage';
import {MovementSheet, type MovementSheetProps} from './MovementSheet';

type FormHostProps<Given extends object> = MovementSheetProps<Given> & BalancePageProps;

/** The page around a form that moves money: the balance above, and the sheet that asks whether all is right. */
export function FormHost<Given extends object>({caption, children, ...sheet}: FormHostProps<Given>) {
  return (
    <View style={s.flx_i}>
      <BalancePage caption={caption}>{children}</BalancePage>
      <MovementSheet {...sheet} />
    </View>
  );
}
