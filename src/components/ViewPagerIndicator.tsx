import type {ReactNode} from 'react';
import {Animated, View} from 'react-native';
import {Colors} from '@/theme/colors';
import {s, sizes} from '@/theme/styles';
import {Button} from './Button';
import {controlName} from './controlNames';

export interface ViewPagerIndicatorProps {
  pageCount: number;
  activePage: number;
  /** Where the pager stands, in pages; the selected dot slides along. */
  scrollValue: Animated.Value;
  goToPage?: (page: number) => void;
  dotColorNormal?: string;
  dotColorSelected?: string;
  dotBorderColor?: string;
  /** The last page adds something: it has a plus in place of a dot. */
  dotPlus?: boolean;
  /** Stands in place of the dots. */
  children?: ReactNode;
}

const SIZE = 10;

const Dot = ({color, border}: {color: string; border: string}) => (
  <View style={[s.aic, s.jcc, {width: SIZE, height: SIZE, borderRadius: 5, backgroundColor: border}]}>
    <View style={{width: 8, height: 8, borderRadius: 4, backgroundColor: color}} />
  </View>
);

const Plus = ({color}: {color: string}) => (
  <View style={[s.aic, s.jcc, {width: SIZE, height: SIZE}]}>
    <View style={[s.absolute, {width: 3, height: SIZE, backgroundColor: color}]} />
    <View style={{width: SIZE, height: 3, backgroundColor: color}} />
  </View>
);

/** A dot for each page. A press on either side of the row turns a page, since single dots are too small to be hit. */
export function ViewPagerIndicator(props: ViewPagerIndicatorProps) {
  const {pageCount, activePage, scrollValue, goToPage, dotPlus = false, children} = props;
  const {dotColorNormal = Colors.disable, dotColorSelected = Colors.bravik, dotBorderColor = dotColorNormal} = props;
  const isPlus = (page: number) => dotPlus && page === pageCount - 1;
  const one = SIZE + 2 * sizes.ml1;
  const turn = (step: number) => goToPage?.((activePage + step + pageCount) % pageCount);
  return (
    <View style={[s.flx_row, s.aic, s.jcc, s.asc, {minWidth: 96, height: 44}]}>
      {children ?? (
        <View role="img" aria-label={`${activePage + 1} / ${pageCount}`} style={s.flx_row}>
          {Array.from({length: pageCount}, (_, page) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place
            <View key={page} style={s.mh1}>
              {isPlus(page) ? <Plus color={dotColorNormal} /> : <Dot color={dotColorNormal} border={dotBorderColor} />}
            </View>
          ))}
          <Animated.View style={[s.absolute, s.mh1, {left: Animated.multiply(scrollValue, one)}]}>
            {isPlus(activePage) ? (
              <Plus color={dotColorSelected} />
            ) : (
              <Dot color={dotColorSelected} border={dotColorSelected} />
            )}
          </Animated.View>
        </View>
      )}
      {pageCount > 1 && (
        <View style={[s.absolute_fill, s.flx_row]}>
          <Button aria-label={controlName('previousPage')} onPress={() => turn(-1)} style={s.flx_i} />
          <Button aria-label={controlName('nextPage')} onPress={() => turn(1)} style={s.flx_i} />
        </View>
      )}
    </View>
  );
}
