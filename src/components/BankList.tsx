import {ScrollView, View} from 'react-native';
import type {Bank} from '@/state/records';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {BankName} from './BankName';
import {Button} from './Button';
import {GradientNavBar} from './GradientNavBar';
import {NotLoaded} from './NotLoaded';

interface BankListProps {
  title: string;
  banks: readonly Bank[];
  /** Why the banks could not be loaded. */
  failure?: string;
  onChoose: (bank: Bank) => void;
  onTryAgain: () => void;
}

/** A page of banks, of which the user chooses one. */
export const BankList = ({title, banks, failure, onChoose, onTryAgain}: BankListProps) => (
  <View style={[s.flx_i, s.bg_white]}>
    <GradientNavBar leftButton textTitle={title} />
    {failure === undefined ? (
      <ScrollView contentContainerStyle={[s.ph3, s.pb3]}>
        {banks.map((bank, place) => (
          <Button
            // biome-ignore lint/suspicious/noArrayIndexKey: the server may name a bank twice
            key={place}
            onPress={() => onChoose(bank)}
            style={[s.flx_row, s.aic, s.pv2, s.bb, {borderColor: Colors.line}]}
          >
            <BankName bank={bank} />
          </Button>
        ))}
      </ScrollView>
    ) : (
      <NotLoaded reason={failure} onTryAgain={onTryAgain} />
    )}
  </View>
);
