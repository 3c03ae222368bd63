import {useEffect, useRef} from 'react';
import type {GestureResponderEvent, NativeTouchEvent} from 'react-native';
import {isNear, lastTap} from '@/platform/lastTap';

/** The digit that a finger has come down on, until it counts. */
let held: {key: object; press: () => void; x: number; y: number} | undefined;

const release = (key: object) => {
  const digit = held?.key === key ? held : undefined;
  if (digit) held = undefined;
  return digit;
};

/** Browsers tell the place in the window as well: that in the page stays the same while a finger scrolls it. */
const placeOf = ({nativeEvent}: GestureResponderEvent) => {
  const touch: NativeTouchEvent & {clientX?: number; clientY?: number} = nativeEvent.changedTouches[0] ?? nativeEvent;
  return {x: touch.clientX ?? touch.pageX, y: touch.clientY ?? touch.pageY};
};

/**
 * What a digit's key does with a finger, and without one. Thumbs that type quickly overlap, and then at most one of them
 * presses a button. So a digit counts when its finger is lifted where it came down, or as soon as the next one touches a
 * digit. A finger that swipes types nothing.
 */
export const useTouchedKey = (press: () => void) => {
  const isTouched = useRef(false);
  useEffect(() => () => void release(isTouched), []);
  return {
    onTouchStart: (event: GestureResponderEvent) => {
      isTouched.current = true;
      held?.press();
      held = lastTap.hasBrought() ? undefined : {key: isTouched, press, ...placeOf(event)};
    },
    onPress: () => {
      if (!isTouched.current) press();
    },
    onTouchEnd: (event: GestureResponderEvent) => {
      isTouched.current = false;
      const digit = release(isTouched);
      // A browser has scrolled by this touch.
      if (event.cancelable === false) return;
      // It would make a press of it now.
      event.preventDefault();
      if (digit && isNear(digit, placeOf(event))) press();
    },
    onTouchCancel: () => {
      isTouched.current = false;
      release(isTouched);
    },
  };
};
