import {Colors} from '@/theme/colors';
import {BottomButton, type BottomButtonProps} from './BottomButton';

/** The second choice beside a filled button: cancel, deny. */
export function BottomButtonWhiteBackground({style, textStyle, ...rest}: BottomButtonProps) {
  return (
    <BottomButton
      {...rest}
      style={[{backgroundColor: Colors.white, borderWidth: 1, borderColor: Colors.bravik}, style]}
      textStyle={[{color: Colors.bravik}, textStyle]}
    />
  );
}
