import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {Text} from './Text';
import {ViewPagerIndicator, type ViewPagerIndicatorProps} from './ViewPagerIndicator';

/** More dots would not stand on one line. */
const MOST_DOTS = 15;

/** Which of the cards is in view, however many there are. */
export const Indicator = (state: ViewPagerIndicatorProps) =>
  state.pageCount > MOST_DOTS ? (
    <ViewPagerIndicator {...state}>
      <Text style={s.f5}>{`${state.activePage + 1} / ${state.pageCount}`}</Text>
    </ViewPagerIndicator>
  ) : (
    <ViewPagerIndicator dotColorNormal={Colors.orange} {...state} />
  );
