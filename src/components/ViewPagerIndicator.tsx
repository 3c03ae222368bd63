import {Animated, View} from 'react-native';
import {Colors} from '@/theme/colors';
import {s, sizes} from '@/theme/styles';
import {Button} from './Button';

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

/** A dot for each page. */
export function ViewPagerIndicator(props: ViewPagerIndicatorProps) {
  const {pageCount, activePage, scrollValue, goToPage, dotPlus = false} = props;
  const {dotColorNormal = Colors.disable, dotColorSelected = Colors.bravik, dotBorderColor = dotColorNormal} = props;
  const isPlus = (page: number) => dotPlus && page === pageCount - 1;
  const one = SIZE + 2 * sizes.ml1;
  return (
    <View style={[s.flx_row, s.asc]}>
      {Array.from({length: pageCount}, (_, page) => (
        <Button
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place
          key={page}
          aria-label={`${page + 1} / ${pageCount}`}
          aria-selected={page === activePage}
          hitSlop={12}
          onPress={() => goToPage?.(page)}
          style={[s.mh1, s.br5]}
        >
          {isPlus(page) ? <Plus color={dotColorNormal} /> : <Dot color={dotColorNormal} border={dotBorderColor} />}
        </Button>
      ))}
      <Animated.View style={[s.absolute, s.mh1, {left: Animated.multiply(scrollValue, one), pointerEvents: 'none'}]}>
        {isPlus(activePage) ? (
          <Plus color={dotColorSelected} />
        ) : (
          <Dot color={dotColorSelected} border={dotColorSelected} />
        )}
      </Animated.View>
    </View>
  );
}
