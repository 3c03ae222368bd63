import {Image, type ImageSourcePropType, View} from 'react-native';
import {pictures} from '@/img/pictures';
import {keyboard} from '@/platform/keyboard';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {Button} from './Button';
import {labelRoom} from './fieldRoom';
import {Text} from './Text';
import {Underline} from './Underline';

/** Stands where the fields have their labels. */
export const ChoiceLabel = ({text}: {text: string}) => <Text style={[s.f6, s.absolute, {top: 6}]}>{text}</Text>;

interface ChoiceLineProps {
  label: string;
  /** What is chosen, or what to choose. */
  text: string;
  isChosen: boolean;
  /** Of how it is chosen; an arrow down when absent. */
  picture?: ImageSourcePropType;
  onPress: () => void;
}

/** Stands among the fields of a form for an answer that is chosen in a sheet or on a page of its own. */
export function ChoiceLine({label, text, isChosen, picture = pictures.arrowSelectDownIcon, onPress}: ChoiceLineProps) {
  const open = () => {
    keyboard.dismiss();
    onPress();
  };
  return (
    <Button onPress={open} style={{paddingTop: labelRoom()}}>
      <ChoiceLabel text={label} />
      <View style={[s.flx_row, s.aic, {minHeight: 44, paddingVertical: 8}]}>
        <Text style={[s.f4, s.flx_i, {color: isChosen ? Colors.bravik : '#767676'}]}>{text}</Text>
        <Image source={picture} style={[s.rm_contain, s.ml2, {width: 16, height: 16}]} />
      </View>
      <Underline />
    </Button>
  );
}
