/*
 * Shows the month of one day, `reached`, which the arrows and the keyboard move; there is no
 * separate state for the month. Days stay strings throughout, and each move passes through
 * `within`, so `reached` can't leave the allowed range. `onSelect` is called by a press on a day,
 * while the mark follows `selected` from the parent. A later change of `selected` doesn't turn the
 * page.
 */
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {getCurrentLocale} from '@/i18n/locale';
import {shortWeekdays} from '@/i18n/months';
import {Colors} from '@/theme/colors';
import {fonts} from '@/theme/fonts';
import {s} from '@/theme/styles';
import {formatDatefromLanguage, moveDay, moveMonth, today, weeksOf} from '@/util/dates';
import {Button} from './Button';
import {controlName} from './controlNames';
import {Icon} from './Icon';
import {Text} from './Text';
import {useGridKeys} from './useGridKeys';

export interface MonthCalendarProps {
  /** The marked day. Days are written "2024-02-29". */
  selected: string;
  /** The first and the last day that can be chosen; without one the calendar has no end on that side. */
  first?: string;
  last?: string;
  onSelect: (day: string) => void;
}

/**
 * "2024-02-29" gives "2024-02"; the default limits "0000" and "9999" come through unchanged and
 * still compare rightly with a month.
 */
const monthOf = (day: string) => day.slice(0, 7);

/**
 * Page keys go four whole weeks and so keep the weekday, but may stay in the month: from
 * "2024-03-31", PageUp leads to "2024-03-03".
 */
const steps: Record<string, (day: string) => string> = {
  ArrowLeft: day => moveDay(day, -1),
  ArrowRight: day => moveDay(day, 1),
  ArrowUp: day => moveDay(day, -7),
  ArrowDown: day => moveDay(day, 7),
  PageUp: day => moveDay(day, -28),
  PageDown: day => moveDay(day, 28),
};

/** One month, with arrows to the ones before and after it. */
export function MonthCalendar({selected, first = '0000', last = '9999', onSelect}: MonthCalendarProps) {
  // Comparing strings works because year, month and day have fixed widths and stand in that order.
  const within = (day: string) => (day < first ? first : day > last ? last : day);
  /** Where the keyboard stands; its month is shown. */
  const [reached, setReached] = useState(() => within(selected || today()));
  const month = monthOf(reached);
  // Lands on the first of the month, or on the nearest allowed day: with `first` "2024-02-10",
  // going back from March reaches "2024-02-10" and not "2024-02-01".
  const turn = (months: number) => setReached(within(`${moveMonth(month, months)}-01`));

  const grid = useRef<View>(null);
  // A key without a step returns undefined and moves nothing. For the others the same clamped day
  // goes into the state and back to the hook; at a limit that is the day already reached.
  const cellKeys = useGridKeys(grid, reached, key => {
    const step = steps[key];
    if (!step) return undefined;
    const next = within(step(reached));
    setReached(next);
    return next;
  });

  // "01 March 2024" without its day.
  const title = formatDatefromLanguage(`${month}-01`).slice(3);
  return (
    <View>
      <View style={[s.flx_row, s.aic]}>
        <Turn to="previousMonth" disabled={month <= monthOf(first)} onPress={() => turn(-1)} />
        <Text role="heading" aria-live="polite" style={[s.flx_i, s.f4, s.tc, {fontFamily: fonts.semiBold}]}>
          {title}
        </Text>
        <Turn to="nextMonth" disabled={month >= monthOf(last)} onPress={() => turn(1)} />
      </View>
      <View ref={grid} role="grid" aria-label={title} style={styles.grid}>
        <View role="row" style={s.flx_row}>
          {shortWeekdays[getCurrentLocale()].map(weekday => (
            <View key={weekday} role="columnheader" style={[styles.cell, {height: 32}]}>
              <Text style={[s.f6, {color: Colors.muted}]}>{weekday}</Text>
            </View>
          ))}
        </View>
        {weeksOf(month).map(week => (
          <View key={week.find(Boolean)} role="row" style={s.flx_row}>
            {week.map((day, weekday) => (
              <View key={day ?? weekday} role="cell" style={styles.cell}>
                {day && (
                  <Day
                    {...cellKeys(day)}
                    day={day}
                    selected={day === selected}
                    disabled={day !== within(day)}
                    onPress={() => onSelect(day)}
                  />
                )}
              </View>
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}

interface TurnProps {
  to: 'previousMonth' | 'nextMonth';
  disabled: boolean;
  onPress: () => void;
}

const Turn = ({to, disabled, onPress}: TurnProps) => (
  <Button aria-label={controlName(to)} disabled={disabled} onPress={onPress} style={styles.arrow}>
    <Icon
      name={to === 'nextMonth' ? 'angle-right' : 'angle-left'}
      style={[s.f3, {color: disabled ? Colors.disable : Colors.bravik}]}
    />
  </Button>
);

interface DayProps {
  day: string;
  selected: boolean;
  disabled: boolean;
  onPress: () => void;
}

/**
 * What `cellKeys` gave for this day arrives in `keys` and is spread first, so the props named here
 * win over it.
 */
function Day({day, selected, disabled, onPress, ...keys}: DayProps) {
  const isToday = day === today();
  // The order decides: a day out of range looks disabled even when it is selected or today, and a
  // selected today is white on its filled circle.
  const color = disabled ? Colors.disable : selected ? Colors.white : isToday ? Colors.bravik : Colors.black;
  return (
    <Button
      {...keys}
      aria-label={formatDatefromLanguage(day).replace(/^0/, '')}
      aria-selected={selected}
      disabled={disabled}
      onPress={onPress}
      style={[styles.day, selected && {backgroundColor: Colors.bravik}]}
    >
      <Text style={[s.f5, {color}, (selected || isToday) && {fontFamily: fonts.bold}]}>{Number(day.slice(8))}</Text>
    </Button>
  );
}

const styles = StyleSheet.create({
  arrow: {width: 48, height: 48, alignItems: 'center', justifyContent: 'center'},
  // As high as six weeks, so that the arrows stay under the finger.
  grid: {minHeight: 32 + 6 * 44},
  cell: {flex: 1, height: 44, alignItems: 'center', justifyContent: 'center'},
  day: {width: '100%', maxWidth: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center'},
});
