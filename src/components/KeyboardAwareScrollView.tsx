import {KeyboardAvoidingView, Platform, ScrollView, type ScrollViewProps} from 'react-native';

/** A scroll view that keeps the focused field above the keyboard. */
export function KeyboardAwareScrollView({style, ...rest}: ScrollViewProps) {
  return (
    <KeyboardAvoidingView behavior="padding" enabled={Platform.OS === 'android'} style={[{flex: 1}, style]}>
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" {...rest} />
    </KeyboardAvoidingView>
  );
}
