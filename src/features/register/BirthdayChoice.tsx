/*
 * Shows the birthday as a line of text that opens a sheet with wheels for day, month and year. The
 * parent holds the birthday: a wheel hands it a function that changes one part, and the sheet is
 * drawn anew from the result. Only the writing follows the language; the values stay the same.
 */
import {useState} from 'react';
import {ChoiceLine} from '@/components/ChoiceLine';
import {controlName} from '@/components/controlNames';
import {WheelSheet} from '@/components/WheelSheet';
import {getCurrentLocale, translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {longMonths} from '@/i18n/months';
import {BUDDHIST_ERA} from '@/util/dates';
import type {birthdaysOn, Day} from './birthday';

interface BirthdayChoiceProps {
  offered: ReturnType<typeof birthdaysOn>;
  birthday: Day;
  /** Several wheels may come to rest at once: each changes what the one before has left. */
  onChoose: (change: (before: Day) => Day) => void;
}

/** Asks for the birthday, written in the calendar of the language. */
export function BirthdayChoice({offered, birthday, onChoose}: BirthdayChoiceProps) {
  const [isOpen, setOpen] = useState(false);
  const locale = getCurrentLocale();
  // The year 2000 reads 2543 in Thai, but 2000 is what is held and passed on.
  const writeYear = (year: number) => String(locale === 'TH' ? year + BUDDHIST_ERA : year);
  // Months count from 1 and the list from 0, so January is entry 0.
  const writeMonth = (month: number) => longMonths[locale][month - 1] ?? '';

  const wheel = (part: keyof Day, values: number[], write: (value: number) => string = String) => ({
    label: controlName(part),
    rows: values.map(write),
    index: values.indexOf(birthday[part]),
    // The wheel reports a row, which is turned back into its value. `fit` gets the whole new day,
    // because a change of month or year can leave a day such as 31 without a place.
    onIndexChange: (index: number) => onChoose(before => offered.fit({...before, [part]: values[index]})),
  });
  const label = translate(LocaleKeys.containers.register.info.birthday);
  return (
    <>
      <ChoiceLine
        label={label}
        text={`${birthday.day} ${writeMonth(birthday.month)} ${writeYear(birthday.year)}`}
        isChosen
        onPress={() => setOpen(true)}
      />
      <WheelSheet
        isOpen={isOpen}
        label={label}
        wheels={[
          wheel('day', offered.daysOf(birthday)),
          {...wheel('month', offered.monthsOf(birthday.year), writeMonth), flex: 2},
          wheel('year', offered.years, writeYear),
        ]}
        onClose={() => setOpen(false)}
        closesBeside
      />
    </>
  );
}
