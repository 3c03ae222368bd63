import {ScrollView, View} from 'react-native';
import {CardView} from '@/components/CardView';
import {Text} from '@/components/Text';
import {s} from '@/theme/styles';

/** An example of what the list will hold. */
const payees = [{name: 'ชื่อ นามสกุล', wallet: 'Wallet ID 000000000'}];

/** The wallets that the user pays often. */
export const PayFavorite = () => (
  <View style={[s.flx_i, s.bg_white, s.pt_navbar]}>
    <ScrollView contentContainerStyle={s.pa3}>
      {payees.map(({name, wallet}) => (
        <CardView key={wallet} style={[s.flx_row, s.aic, s.jcsb, s.pa3]}>
          <View style={s.flx_i}>
            <Text style={[s.f3, s.b, s.accent]}>{name}</Text>
            <Text style={{color: '#737373'}}>{wallet}</Text>
          </View>
          <Text style={[s.b, {color: '#737373'}]}>Wallet</Text>
        </CardView>
      ))}
    </ScrollView>
  </View>
);
