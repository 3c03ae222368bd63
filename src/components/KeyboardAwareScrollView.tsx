import {useRef, useState} from 'react';
import {KeyboardAvoidingView, Platform, type ScrollViewProps, View} from 'react-native';
import {ScrollBody} from './ScrollBody';

/** A scroll view that keeps the focused field above the keyboard. */
export function KeyboardAwareScrollView({style, ...rest}: ScrollViewProps) {
  const room = useRef<View>(null);
  // The keyboard tells its place in the window, the view inside knows only its own in this one.
  const [top, setTop] = useState(0);
  return (
    <View ref={room} onLayout={() => room.current?.measureInWindow((_x, y) => setTop(y))} style={[{flex: 1}, style]}>
      <KeyboardAvoidingView
        behavior="padding"
        enabled={Platform.OS === 'android'}
        keyboardVerticalOffset={top}
        style={{flex: 1}}
      >
        <ScrollBody automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" {...rest} />
      </KeyboardAvoidingView>
    </View>
  );
}
