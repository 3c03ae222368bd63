import {View} from 'react-native';
import {s} from '@/theme/styles';

/** The room for terms that are still to be written. */
export const TermCondition = () => <View style={[s.flx_i, s.ph3, s.pt3]} />;
