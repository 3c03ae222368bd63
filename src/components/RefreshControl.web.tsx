/*
 * Adds pull-to-refresh to a scrolling part in the browser. `watchPulls` turns touch and mouse
 * events on the surrounding box into a distance, which moves a round mark into view, and asks for
 * a refresh on release after a long enough pull. While `refreshing` is true the mark rests at
 * `FAR_ENOUGH`, whatever the finger does.
 */
import {type ReactNode, useEffect, useRef, useState} from 'react';
import {ActivityIndicator, type RefreshControlProps, StyleSheet, View} from 'react-native';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {Button} from './Button';
import {controlName} from './controlNames';
import {Text} from './Text';

/**
 * Compared with the halved distance from `move`, so the finger itself has to travel 128 pixels.
 */
const FAR_ENOUGH = 64;
const MARK = 40;

/**
 * A browser cannot pull a page down, so this control, which lies around the scrolling part, watches finger and mouse.
 * Whoever uses keys or a screen reader meets a button before that part.
 */
export function RefreshControl({refreshing, onRefresh, style, children}: RefreshControlProps & {children?: ReactNode}) {
  const box = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  // The listeners are attached once, on mount; through this ref they still call the callback of
  // the latest render.
  const refresh = useRef(onRefresh);
  refresh.current = onRefresh;

  useEffect(() => {
    const element: unknown = box.current;
    if (!(element instanceof HTMLElement)) return;
    return watchPulls(element, setPulled, () => refresh.current?.());
  }, []);

  // Only some browsers let keys scroll a part with nothing to press in it.
  useEffect(() => {
    // Runs after every render, since new content may bring or remove something that takes focus.
    // The query looks at descendants only, so the scroller's own tabindex doesn't count.
    const scroller = scrollerOf(box.current);
    if (scroller?.querySelector('[tabindex="0"]')) scroller.removeAttribute('tabindex');
    else if (scroller) scroller.tabIndex = 0;
  });

  const [isReached, setReached] = useState(false);
  // At 0 the mark lies 40 pixels above the box, cut off by its hidden overflow; at 32 it is half
  // opaque, and at 64 fully opaque and 24 pixels below the top edge.
  const shown = refreshing ? FAR_ENOUGH : pulled;
  return (
    <View ref={box} style={[style, {overflow: 'hidden'}]}>
      {onRefresh && (
        <Button
          onPress={() => !refreshing && onRefresh()}
          onFocus={() => setReached(true)}
          onBlur={() => setReached(false)}
          style={[styles.button, {opacity: isReached ? 1 : 0}]}
        >
          <Text style={s.accent}>{controlName('refresh')}</Text>
        </Button>
      )}
      <View
        aria-hidden
        style={[styles.mark, {opacity: Math.min(1, shown / FAR_ENOUGH), transform: [{translateY: shown - MARK}]}]}
      >
        <ActivityIndicator animating={shown > 0} color={Colors.bravik} size={22} />
      </View>
      {children}
    </View>
  );
}

const scrollerOf = (box: unknown) => {
  // The scrolling part is taken to be the last child, so `children` has to stay last in the markup
  // above.
  const scroller = box instanceof HTMLElement && box.lastElementChild;
  return scroller instanceof HTMLElement ? scroller : undefined;
};

function watchPulls(box: HTMLElement, onPull: (distance: number) => void, onRefresh: () => void) {
  const scroller = scrollerOf(box);
  // The browser itself would answer the pull by loading the page again.
  if (scroller) scroller.style.overscrollBehaviorY = 'contain';

  let start: number | undefined;
  let distance = 0;
  const begin = (y: number | undefined) => {
    // A pull counts only if it begins with the content at its top; otherwise `start` stays
    // undefined and the drag is ordinary scrolling.
    start = scroller && scroller.scrollTop <= 0 ? y : undefined;
    distance = 0;
  };
  const move = (y = 0) => {
    if (start === undefined) return;
    // From y 100 to 300 the distance is 100. The mark stops at 80, the cap below, while the
    // uncapped 100 decides in `end`. Moving up gives 0.
    distance = Math.max(0, (y - start) / 2);
    // Pulling with the mouse marks no text.
    if (distance > 8) getSelection()?.removeAllRanges();
    onPull(Math.min(distance, FAR_ENOUGH * 1.25));
  };
  const end = () => {
    // The mouse may be released anywhere on the page without a pull having begun.
    if (start === undefined) return;
    start = undefined;
    onPull(0);
    if (distance >= FAR_ENOUGH) onRefresh();
  };

  // One signal removes all the listeners, those on the window included, when the effect cleans up.
  const listeners = new AbortController();
  const {signal} = listeners;
  box.addEventListener('touchstart', event => begin(event.touches[0]?.clientY), {signal, passive: true});
  box.addEventListener('touchmove', event => move(event.touches[0]?.clientY), {signal, passive: true});
  box.addEventListener('touchend', end, {signal});
  box.addEventListener('touchcancel', end, {signal});
  box.addEventListener('mousedown', event => begin(event.clientY), {signal});
  // Listening on the window lets a mouse pull go on, and end, outside the box.
  addEventListener('mousemove', event => event.buttons > 0 && move(event.clientY), {signal});
  addEventListener('mouseup', end, {signal});
  // Nor does it take a picture along.
  box.addEventListener('dragstart', event => event.preventDefault(), {signal});
  return () => listeners.abort();
}

const styles = StyleSheet.create({
  // In sight only for whoever comes to it by keys.
  button: {
    position: 'absolute',
    zIndex: 1,
    top: 8,
    alignSelf: 'center',
    paddingHorizontal: 20,
    minHeight: 44,
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgba(8, 20, 48, 0.2)',
    pointerEvents: 'none',
  },
  mark: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    alignSelf: 'center',
    width: MARK,
    height: MARK,
    borderRadius: MARK / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgba(8, 20, 48, 0.2)',
    pointerEvents: 'none',
  },
});
