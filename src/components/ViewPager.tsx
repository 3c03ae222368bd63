import {type ReactNode, type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState} from 'react';
import {Animated, PanResponder, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {motion} from '@/platform/motion';
import {window} from '@/platform/window';
import {s, sizes} from '@/theme/styles';
import {Button} from './Button';
import {controlName} from './controlNames';
import {pageAfter, swipeStep} from './pagerMoves';
import {swallowClick} from './swallowClick';
import {useAttention} from './useAttention';
import {ViewPagerIndicator, type ViewPagerIndicatorProps} from './ViewPagerIndicator';

interface ViewPagerHandle {
  goToPage(page: number, animated?: boolean): void;
  movePage(step: number, animated?: boolean): void;
  getCurrentPage(): number;
}

type PagerState = Pick<ViewPagerIndicatorProps, 'goToPage' | 'pageCount' | 'activePage' | 'scrollValue'>;

interface ViewPagerProps<Page> {
  ref?: Ref<ViewPagerHandle>;
  dataSource: readonly Page[];
  renderPage: (page: Page, index: number) => ReactNode;
  onChangePage?: (page: number) => void;
  /** After the last page comes the first. */
  isLoop?: boolean;
  /** Swipes are not taken. */
  locked?: boolean;
  /** Moves on by itself every three seconds, unless the user is busy with it. */
  autoPlay?: boolean;
  initialPage?: number | string;
  showArrow?: boolean;
  /** False: no indicator. A function: its own, in place of the usual dots. */
  renderPageIndicator?: false | ((state: PagerState) => ReactNode);
  showPageIndicator?: boolean;
  indicatorStyle?: StyleProp<ViewStyle>;
  /** Told when a swipe begins and when it ends. */
  hasTouch?: (isTouched: boolean) => void;
  animation?: (value: Animated.Value, toValue: number) => Animated.CompositeAnimation;
  style?: StyleProp<ViewStyle>;
}

/** Swipes sideways are the pager's, and the keyboard can't reach the pages beside the current one. */
const onlyInBrowser = {style: {touchAction: 'pan-y', userSelect: 'none'}, beside: {inert: true}};

const PAUSE = 3000;
const spring = (value: Animated.Value, toValue: number) =>
  Animated.spring(value, {toValue, friction: 10, tension: 50, useNativeDriver: false});

/** Shows one page of a list at a time; only it and its neighbours are drawn. */
export function ViewPager<Page>(props: ViewPagerProps<Page>) {
  const {dataSource, renderPage, onChangePage, isLoop = false, locked = false, autoPlay = false, hasTouch} = props;
  const {animation = spring, renderPageIndicator, showPageIndicator = true} = props;
  const count = dataSource.length;

  const [page, setPage] = useState(0);
  const current = Math.min(page, Math.max(0, count - 1));
  /** Where an animated move leads to: that page stands beside the current one, however far away it is. */
  const [goal, setGoal] = useState<{page: number; side: number}>();
  const [width, setWidth] = useState(window.size().width);
  /** Where the strip of pages stands, in pages. */
  const [scroll] = useState(() => new Animated.Value(0));
  const [arrivals, setArrivals] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a move may end elsewhere than it led to, when pages went
  useLayoutEffect(() => scroll.setValue(current), [scroll, current, arrivals]);

  const [isLookedAt, attention] = useAttention();
  const isMoving = useRef(false);
  const lastMove = useRef(0);
  const isTouched = useRef(false);

  const movePage = (step: number, animated = !motion.isUnwanted()) => {
    const next = pageAfter(step, {current, count, isLoop});
    const changed = next !== current;
    const arrive = () => {
      isMoving.current = false;
      setGoal(undefined);
      setPage(next);
      setArrivals(times => times + 1);
    };
    if (!animated) {
      arrive();
      if (changed) onChangePage?.(next);
      return;
    }
    isMoving.current = true;
    const side = changed ? Math.sign(step) : 0;
    if (changed) setGoal({page: next, side});
    lastMove.current += 1;
    const move = lastMove.current;
    animation(scroll, current + side).start(() => {
      // New pages cut a move short; only another move takes its place.
      if (move === lastMove.current) arrive();
      if (changed) onChangePage?.(next);
    });
  };
  const goToPage = (to: number, animated?: boolean) => {
    if (to < 0 || to >= count) console.warn(`Invalid page number: ${to}`);
    else movePage(to - current, animated);
  };
  useImperativeHandle(props.ref, () => ({goToPage, movePage, getCurrentPage: () => current}));

  // Swipes and the timer outlive a drawing: they act through what the latest one left here.
  const latest = useRef({movePage, goToPage, current, count, locked, width, hasTouch});
  useLayoutEffect(() => {
    latest.current = {movePage, goToPage, current, count, locked, width, hasTouch};
  });

  const [swipes] = useState(() => {
    const end = (travel: number, velocity: number) => {
      isTouched.current = false;
      swallowClick();
      latest.current.hasTouch?.(false);
      latest.current.movePage(swipeStep(travel / window.size().width, velocity));
    };
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, {dx, dy}) =>
        Math.abs(dx) > Math.abs(dy) && !latest.current.locked && !isMoving.current,
      onPanResponderGrant: () => {
        isTouched.current = true;
        latest.current.hasTouch?.(true);
      },
      onPanResponderMove: (_, {dx}) => scroll.setValue(latest.current.current - dx / latest.current.width),
      onPanResponderRelease: (_, {dx, vx}) => end(dx, vx),
      onPanResponderTerminate: (_, {dx, vx}) => end(dx, vx),
    });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each page stays for the whole pause, however it came
  useEffect(() => {
    if (!autoPlay || isLookedAt) return;
    const timer = setInterval(() => {
      const pager = latest.current;
      if (isTouched.current || isMoving.current || motion.isUnwanted()) return;
      if (pager.current >= pager.count - 1) pager.goToPage(0);
      else pager.movePage(1);
    }, PAUSE);
    return () => clearInterval(timer);
  }, [autoPlay, dataSource, arrivals, isLookedAt]);

  const first = Number(props.initialPage);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only where the pager begins
  useEffect(() => {
    if (first > 0) goToPage(first, false);
  }, []);

  const neighbours = [-1, 0, 1].flatMap(offset => {
    const index = goal?.side === offset ? goal.page : pageAfter(offset, {current, count, isLoop});
    const data = dataSource[index];
    const isDrawn = data !== undefined && (offset === 0 || isLoop || index !== current);
    return isDrawn ? [{offset, index, data}] : [];
  });

  const state = {goToPage, pageCount: count, activePage: current, scrollValue: scroll};
  return (
    <View
      {...swipes.panHandlers}
      {...attention}
      // Under another scene it has none, and would come back empty.
      onLayout={event => setWidth(event.nativeEvent.layout.width || width)}
      style={[{overflow: 'hidden', ...onlyInBrowser.style}, props.style]}
    >
      <Animated.View style={[s.flx_i, {transform: [{translateX: Animated.multiply(scroll, -width)}]}]}>
        {neighbours.map(({offset, index, data}) => (
          <View
            key={current + offset}
            {...(offset !== 0 && onlyInBrowser.beside)}
            aria-hidden={offset !== 0}
            style={[
              {width},
              offset === 0
                ? {flexGrow: 1, marginLeft: current * width}
                : [styles.beside, {left: (current + offset) * width}],
            ]}
          >
            {renderPage(data, index)}
          </View>
        ))}
      </Animated.View>
      {props.showArrow && (
        <>
          <Button
            aria-label={controlName('previousPage')}
            style={[styles.arrow, {left: 0}]}
            onPress={() => movePage(-1)}
          >
            <View style={[styles.triangle, {borderRightWidth: 12, borderRightColor: 'white'}]} />
          </Button>
          <Button aria-label={controlName('nextPage')} style={[styles.arrow, {right: 0}]} onPress={() => movePage(1)}>
            <View style={[styles.triangle, {borderLeftWidth: 12, borderLeftColor: 'white'}]} />
          </Button>
        </>
      )}
      {renderPageIndicator === undefined && (
        <View style={[s.absolute, s.aic, {left: 0, right: 0, bottom: sizes.h1}]}>
          <ViewPagerIndicator {...state} />
        </View>
      )}
      {renderPageIndicator && (
        <View style={props.indicatorStyle}>{showPageIndicator && renderPageIndicator(state)}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  beside: {position: 'absolute', top: 0, bottom: 0},
  arrow: {
    position: 'absolute',
    top: '50%',
    width: 44,
    height: 44,
    marginTop: -22,
    alignItems: 'center',
    justifyContent: 'center',
  },
  triangle: {
    borderTopWidth: 8,
    borderBottomWidth: 8,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
  },
});
