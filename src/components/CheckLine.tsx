import {Image} from 'react-native';
import {pictures} from '@/img/pictures';
import {s} from '@/theme/styles';
import {Button} from './Button';
import {Text} from './Text';

interface CheckLineProps {
  text: string;
  isChecked: boolean;
  onPress: () => void;
}

/** Stands among the fields of a form for something that is so or not. */
export const CheckLine = ({text, isChecked, onPress}: CheckLineProps) => (
  <Button
    role="checkbox"
    aria-checked={isChecked}
    onPress={onPress}
    style={[s.flx_row, s.aic, {minHeight: 44, gap: 8}]}
  >
    <Image
      source={isChecked ? pictures.iconAccept : pictures.iconUnaccept}
      style={[s.rm_contain, {width: 24, height: 24}]}
    />
    <Text style={[s.f5, s.flx_i]}>{text}</Text>
  </Button>
);
