import {useEffect, useState} from 'react';
import {Animated, type StyleProp, type TextStyle} from 'react-native';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {Constants} from '@/util/constants';
import {labelOverInput} from './fieldRoom';
import {Text} from './Text';

interface FloatingLabelProps {
  label: string;
  /** Up in the room above the input; down it lies over the empty input. */
  floats: boolean;
  /** Drawn one type size smaller. */
  small?: boolean;
  color?: string;
  isError?: boolean;
  showMark?: boolean;
  /** Follows the label in red. */
  markText?: string;
  style?: StyleProp<TextStyle>;
  duration?: number;
}

const TOP = 6;

/** The caption of a field. The field itself carries its name, so screen readers pass over this one. */
export function FloatingLabel(props: FloatingLabelProps) {
  const {label, floats, small, color, isError, showMark, markText, style, duration = Constants.duration.short} = props;
  const goal = floats ? TOP : labelOverInput();
  const [top] = useState(() => new Animated.Value(goal));
  useEffect(() => {
    const move = Animated.timing(top, {toValue: goal, duration, useNativeDriver: false});
    move.start();
    return () => move.stop();
  }, [top, goal, duration]);

  const red = {color: Colors.primaryRed};
  return (
    <Animated.View aria-hidden style={{position: 'absolute', left: 0, maxWidth: '100%', top, pointerEvents: 'none'}}>
      <Text numberOfLines={1} style={[small ? s.f6 : s.f5, {color}, style, isError && red]}>
        {label}
        {showMark && <Text style={[s.b, red]}>* </Text>}
        {markText && <Text style={red}>{markText}</Text>}
      </Text>
    </Animated.View>
  );
}
