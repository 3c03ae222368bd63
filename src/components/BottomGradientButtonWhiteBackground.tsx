import {BottomButtonWhiteBackground} from './BottomButtonWhiteBackground';
import type {BottomGradientButtonProps} from './BottomGradientButton';

/** The white twin of the gradient button. Its white face covers the gradient, which is therefore not drawn. */
export function BottomGradientButtonWhiteBackground({color, start, end, style, ...rest}: BottomGradientButtonProps) {
  return <BottomButtonWhiteBackground {...rest} style={[{borderRadius: 10}, style]} />;
}
