import {type ReactNode, useEffect, useRef, useState} from 'react';
import {Animated, type GestureResponderEvent, Platform, type StyleProp, View, type ViewStyle} from 'react-native';
import {motion} from '@/platform/motion';
import {Colors} from '@/theme/colors';
import {fonts} from '@/theme/fonts';
import {Metrics, s, sizes} from '@/theme/styles';
import {Choice, Choices} from './Choices';
import {controlName} from './controlNames';
import {fitting} from './fitting';
import {Text} from './Text';

interface TabViewProps {
  /** A title may have a second line. For screen readers a tab without one goes by its number. */
  titles: readonly string[];
  /** Whether a tab has something new on it. */
  news?: readonly boolean[];
  /** Position of the shown tab. */
  index: number;
  /** The user has tapped a tab or swiped to it. It is shown once `index` says so. */
  onIndexChange: (index: number) => void;
  /** Look of the line under the shown tab. */
  indicatorStyle?: StyleProp<ViewStyle>;
  /** Style of the page's frame. */
  style?: StyleProp<ViewStyle>;
  /** The page of the shown tab. */
  children: ReactNode;
}

const SWIPE = 56;

/** A bar of tabs, to be drawn on the bank's gradient, over the page of the shown one. */
export function TabView({titles, news = [], index, onIndexChange, indicatorStyle, style, children}: TabViewProps) {
  const touch = useRef({x: 0, y: 0});
  const shown = useRef(index);
  const from = motion.isUnwanted() ? 0 : Math.sign(index - shown.current);
  useEffect(() => {
    shown.current = index;
  }, [index]);

  // Where the finger is. In the browser only the touch itself knows.
  const place = ({nativeEvent}: GestureResponderEvent) => {
    const {pageX: x, pageY: y} = nativeEvent.changedTouches[0] ?? nativeEvent;
    return {x, y};
  };
  const begin = (event: GestureResponderEvent) => {
    touch.current = place(event);
  };
  const end = (event: GestureResponderEvent) => {
    const {x, y} = place(event);
    const right = x - touch.current.x;
    const down = y - touch.current.y;
    const next = index - Math.sign(right);
    if (Math.abs(right) > Math.max(SWIPE, 2 * Math.abs(down)) && next in titles) onIndexChange(next);
  };

  const room = Metrics.screen.width / titles.length - 2 * sizes.ph1;
  const lines = titles.flatMap(title => title.split('\n'));
  const fontSize = Math.min(...lines.map(line => fitting(line, room, sizes.f5)));

  return (
    <View style={s.flx_i}>
      <Choices role="tablist" style={s.flx_row}>
        {titles.map((title, position) => {
          const isShown = position === index;
          return (
            <Choice
              key={title}
              aria-label={title === '' ? String(position + 1) : undefined}
              isChosen={isShown}
              onPress={() => !isShown && onIndexChange(position)}
              style={[s.flx_i, s.jcc, s.ph1, {minHeight: 48, paddingBottom: 5}]}
            >
              <View style={s.asc}>
                <Text
                  style={[s.tc, {fontSize}, isShown ? s.white : s.white_80, isShown && {fontFamily: fonts.semiBold}]}
                >
                  {title}
                </Text>
                {news[position] && <View role="img" aria-label={controlName('newMessages')} style={styles.dot} />}
              </View>
              {isShown && <View style={[s.absolute, styles.indicator, indicatorStyle]} />}
            </Choice>
          );
        })}
      </Choices>
      <View role="tabpanel" style={[s.flx_i, {overflow: 'hidden'}, style]} onTouchStart={begin} onTouchEnd={end}>
        <Page key={index} from={from}>
          {children}
        </Page>
      </View>
    </View>
  );
}

/** Comes in from the side on which its tab stands. */
function Page({from, children}: {from: number; children: ReactNode}) {
  const [aside] = useState(() => new Animated.Value(from));
  useEffect(() => {
    Animated.timing(aside, {toValue: 0, duration: 180, useNativeDriver: Platform.OS !== 'web'}).start();
  }, [aside]);
  const translateX = aside.interpolate({inputRange: [-1, 1], outputRange: [-64, 64]});
  return <Animated.View style={[s.flx_i, {transform: [{translateX}]}]}>{children}</Animated.View>;
}

const styles = {
  indicator: {left: 0, right: 0, bottom: 0, height: 5, backgroundColor: Colors.orange},
  dot: {
    position: 'absolute',
    top: -4,
    right: -4,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: Colors.orange,
  },
} as const;
