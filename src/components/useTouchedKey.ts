import {useRef} from 'react';
import type {GestureResponderEvent} from 'react-native';
import {secondTaps} from '@/platform/secondTaps';

/**
 * What a digit's key does with a finger, and without one. Thumbs that type quickly overlap, and then at most one of them
 * presses a button. So a digit counts when its key is touched, and the finger that is lifted presses nothing more.
 */
export const useTouchedKey = (press: () => void) => {
  const isTouched = useRef(false);
  const touch = secondTaps.guard(press);
  return {
    onTouchStart: () => {
      isTouched.current = true;
      touch?.();
    },
    onPress: () => {
      if (!isTouched.current) press();
    },
    onTouchEnd: (event: GestureResponderEvent) => {
      isTouched.current = false;
      // Browsers would make a press of it now.
      event.preventDefault();
    },
    onTouchCancel: () => {
      isTouched.current = false;
    },
  };
};
