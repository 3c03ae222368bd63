/*
 * Shows one day of a history: the control that chooses the day, and under it the day's list or the
 * reason why it is absent. The day and the requests live in `days`; only whether the calendar is
 * open is kept here. A chosen day goes to `open`, while the list and the failure notice both use
 * `refresh`. Until the day has loaded or failed, the control stands alone.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {Button} from '@/components/Button';
import {CalendarBox} from '@/components/CalendarBox';
import {CardList, type CardListProps} from '@/components/CardList';
import {controlName} from '@/components/controlNames';
import {Icon} from '@/components/Icon';
import {NotLoaded} from '@/components/NotLoaded';
import {Text} from '@/components/Text';
import {Colors} from '@/theme/colors';
import {fonts} from '@/theme/fonts';
import {s} from '@/theme/styles';
import {moveDay} from '@/util/dates';
import type {Days} from './useDays';

/**
 * `onRefresh` is left out because `days` provides it; the other props reach `CardList` unchanged.
 */
interface DayListProps<Item> extends Omit<CardListProps<Item>, 'onRefresh'> {
  days: Days;
}

/** What happened on the chosen day, under the control that chooses it. */
export function DayList<Item>({days, ...list}: DayListProps<Item>) {
  return (
    <View style={[s.flx_i, s.bg_gray]}>
      <DayNavigator days={days} />
      {days.isLoaded && <CardList {...list} onRefresh={days.refresh} />}
      {days.failure !== undefined && <NotLoaded reason={days.failure} onTryAgain={days.refresh} />}
    </View>
  );
}

/**
 * Days are written as "2024-02-29", so comparing them as texts compares them in time: with
 * "2024-03-01" as today, that day still offers the next one, and today itself does not.
 */
function DayNavigator({days: {day, name, today, open}}: {days: Days}) {
  const [isChoosing, setChoosing] = useState(false);
  const choose = (chosen: string) => {
    // The calendar closes even when `open` ignores the choice because a request is still under
    // way.
    setChoosing(false);
    open(chosen);
  };
  // Shared with the empty box that replaces the right arrow on the last day, so the name keeps its
  // place.
  const arrow = [s.aic, s.jcc, {width: 64, height: 48}];
  return (
    <View style={[s.flx_row, s.aic, s.bg_white]}>
      <Button aria-label={controlName('previousDay')} onPress={() => open(moveDay(day, -1))} style={arrow}>
        <Icon name="angle-left" style={[s.f3, {color: Colors.bravik}]} />
      </Button>
      <Button onPress={() => setChoosing(true)} style={[s.flx_i, s.aic, s.jcc, {minHeight: 48}]}>
        <Text style={[s.f4, s.tc, {color: Colors.accent, fontFamily: fonts.bold}]}>{name}</Text>
      </Button>
      {day < today ? (
        <Button aria-label={controlName('nextDay')} onPress={() => open(moveDay(day, 1))} style={arrow}>
          <Icon name="angle-right" style={[s.f3, {color: Colors.bravik}]} />
        </Button>
      ) : (
        <View style={arrow} />
      )}
      <CalendarBox
        isOpen={isChoosing}
        onClose={() => setChoosing(false)}
        selected={day}
        last={today}
        onSelect={choose}
      />
    </View>
  );
}
