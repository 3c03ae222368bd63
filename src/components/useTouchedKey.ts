import {useEffect, useRef} from 'react';
import type {GestureResponderEvent, NativeTouchEvent} from 'react-native';
import {isNear, lastTap} from '@/platform/lastTap';

interface Place {
  x: number;
  y: number;
  /** How far the page stood scrolled. */
  scrolled: number;
}

/** The digit that a finger has come down on, until it counts. */
let held: {key: object; press: () => void; places: Place[]} | undefined;

const release = (key: object) => {
  const digit = held?.key === key ? held : undefined;
  if (digit) held = undefined;
  return digit;
};

/** Where the finger is. Of two that come down or are lifted at once, iPhones tell each key both places. */
const placesOf = ({nativeEvent}: GestureResponderEvent): Place[] =>
  Array.from(nativeEvent.changedTouches, (touch: NativeTouchEvent & {clientX?: number; clientY?: number}) => {
    // Browsers tell the place in the window as well: that in the page stays the same while a finger scrolls it.
    const {pageX, pageY, clientX: x = pageX, clientY: y = pageY} = touch;
    return {x, y, scrolled: pageY - y};
  });

/** A finger that types may slip a little, but scrolls nothing. */
const isTap = (begin: Place, end: Place) => isNear(begin, end) && Math.abs(begin.scrolled - end.scrolled) < 1;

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
      held = lastTap.hasBrought() ? undefined : {key: isTouched, press, places: placesOf(event)};
    },
    onPress: () => {
      if (!isTouched.current) press();
    },
    onTouchEnd: (event: GestureResponderEvent) => {
      isTouched.current = false;
      const digit = release(isTouched);
      // A browser would make a press of it now, unless it has taken it for a swipe.
      if (event.cancelable !== false) event.preventDefault();
      const ends = placesOf(event);
      if (digit?.places.some(begin => ends.some(end => isTap(begin, end)))) press();
    },
    onTouchCancel: () => {
      isTouched.current = false;
      release(isTouched);
    },
  };
};
