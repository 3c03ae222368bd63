import {type Ref, useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState} from 'react';
import {Pressable, ScrollView, View} from 'react-native';
import {secondTaps} from '@/platform/secondTaps';
import {Colors} from '@/theme/colors';
import {fonts} from '@/theme/fonts';
import {Metrics, s, sizes} from '@/theme/styles';
import {fitting} from './fitting';
import {Text} from './Text';
import {wheelAccess} from './wheelAccess';

export interface WheelProps {
  /** What is chosen here, in a word. */
  label: string;
  rows: readonly string[];
  /** Place of the chosen row. */
  index: number;
  /** Another row was chosen. It is shown as the chosen one once `index` says so. */
  onIndexChange: (index: number) => void;
  /** Its part of the width, where several stand side by side. */
  flex?: number;
}

export interface WheelHandle {
  /** Chooses the row in the middle now, also while the wheel still turns. */
  settle(): void;
}

const ROW = 44;
const ROWS_AROUND = ['near', 'far'];
/** Letters of a long row shrink no further; what then finds no room is cut. */
const SMALLEST = 12;
/** A wheel that has not moved for that long has come to rest. */
const REST = 120;

/** Room above the first row and below the last, so that these reach the middle. */
const spareRows = () => ROWS_AROUND.map(row => <View key={row} style={{height: ROW}} />);

/** A list to turn: what comes to rest in its middle is chosen. */
export function Wheel({ref, flex = 1, ...wheel}: WheelProps & {ref?: Ref<WheelHandle>}) {
  const {rows, index, onIndexChange} = wheel;
  const list = useRef<ScrollView>(null);
  const middle = useRef(index);
  const turning = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [rests, setRests] = useState(0);
  const [width, setWidth] = useState(Metrics.screen.width * flex);

  const choose = (row: number) => {
    clearTimeout(turning.current);
    turning.current = undefined;
    if (row !== index && row in rows) onIndexChange(row);
    setRests(rests + 1);
  };
  const press = (row: number) => {
    // The wheel may have moved on without having said so yet: only a move of its own brings it there for certain.
    middle.current = -1;
    choose(row);
  };
  const settle = useEffectEvent(() => choose(middle.current));
  useImperativeHandle(ref, () => ({settle: () => turning.current && settle()}), []);
  useEffect(() => () => clearTimeout(turning.current), []);

  const turn = (offset: number) => {
    // Browsers tell once more, and of no offset, when the sheet has gone with the wheel.
    if (!list.current) return;
    const row = Math.round(offset / ROW);
    // The wheel's own moves end where it expects them.
    if (row === middle.current && !turning.current) return;
    middle.current = row;
    clearTimeout(turning.current);
    turning.current = setTimeout(settle, REST);
  };
  const showChosen = () => {
    if (turning.current) return;
    middle.current = index;
    list.current?.scrollTo({y: index * ROW, animated: false});
  };
  const align = useEffectEvent(() => middle.current !== index && showChosen());
  // biome-ignore lint/correctness/useExhaustiveDependencies: a wheel at rest also leaves a row that was not accepted
  useLayoutEffect(() => void align(), [index, rests]);

  const access = wheelAccess({...wheel, onIndexChange: press});
  return (
    <View
      {...access.frame}
      onLayout={event => setWidth(event.nativeEvent.layout.width || width)}
      style={{flex, height: (2 * ROWS_AROUND.length + 1) * ROW}}
    >
      <View style={[s.absolute, styles.band]} />
      <ScrollView
        {...access.list}
        ref={list}
        // In the browser each row is a page to stop at, on phones the interval says so.
        pagingEnabled
        snapToInterval={ROW}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={event => turn(event.nativeEvent.contentOffset.y)}
        onContentSizeChange={showChosen}
      >
        {spareRows()}
        {rows.map((text, row) => (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: two rows may read the same
            key={row}
            {...access.row(row)}
            onPress={secondTaps.guard(() => press(row))}
            style={[s.jcc, s.ph2, {height: ROW}]}
          >
            <Text
              numberOfLines={1}
              style={[
                s.tc,
                {fontSize: Math.max(SMALLEST, fitting(text, width - 2 * sizes.ph2, sizes.f5))},
                row === index ? {color: Colors.bravik, fontFamily: fonts.semiBold} : {color: Colors.muted},
              ]}
            >
              {text}
            </Text>
          </Pressable>
        ))}
        {spareRows()}
      </ScrollView>
    </View>
  );
}

const styles = {
  band: {left: 0, right: 0, top: ROWS_AROUND.length * ROW, height: ROW, backgroundColor: '#E8EEF9'},
} as const;
