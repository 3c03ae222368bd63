import {KeyboardAvoidingView, Platform, type ScrollViewProps} from 'react-native';
import {ScrollBody} from './ScrollBody';

/** A scroll view that keeps the focused field above the keyboard. */
export function KeyboardAwareScrollView({style, ...rest}: ScrollViewProps) {
  return (
    <KeyboardAvoidingView behavior="padding" enabled={Platform.OS === 'android'} style={[{flex: 1}, style]}>
      <ScrollBody automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" {...rest} />
    </KeyboardAvoidingView>
  );
}
