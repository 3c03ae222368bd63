import {View} from 'react-native';
import {s} from '@/theme/styles';
import {BottomGradientButton} from './BottomGradientButton';
import {controlName} from './controlNames';
import {Text} from './Text';

interface NotLoadedProps {
  /** Why there is nothing to show; empty when the user has been told already. */
  reason: string;
  onTryAgain: () => void;
}

/** Takes the place of what could not be loaded. */
export const NotLoaded = ({reason, onTryAgain}: NotLoadedProps) => (
  <>
    <View style={[s.flx_i, s.jcc, s.ph3]}>
      {reason !== '' && (
        <Text role="alert" style={[s.f4, s.tc]}>
          {reason}
        </Text>
      )}
    </View>
    <BottomGradientButton text={controlName('tryAgain')} onPress={onTryAgain} style={[s.mh3, s.mb3]} />
  </>
);
