import {Text} from '@/components/Text';
import {ViewPagerIndicator, type ViewPagerIndicatorProps} from '@/components/ViewPagerIndicator';
import {s} from '@/theme/styles';

/** More dots would not stand on one line. */
const MOST_DOTS = 15;

/** Which of the cards is in view. */
export const CardDots = (state: ViewPagerIndicatorProps) =>
  state.pageCount > MOST_DOTS ? (
    <Text style={[s.f5, s.pv2]}>{`${state.activePage + 1} / ${state.pageCount}`}</Text>
  ) : (
    <ViewPagerIndicator {...state} />
  );
