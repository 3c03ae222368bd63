import {getCurrentLocale, translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {DatetimeFormats} from '@/util/constants';
import {convertLanguageDate, extractDateAndTime, mapTimezone, today} from '@/util/dates';

/** When a message came, by the clock in Bangkok: the day as "Today" or its date, and the time. */
export const arrival = (timeStamp: string) => {
  if (Number.isNaN(mapTimezone(timeStamp).time)) return {day: '', time: ''};
  const {date, time} = extractDateAndTime(timeStamp, DatetimeFormats.format.dates);
  const isToday = date === today();
  const day = isToday
    ? translate(LocaleKeys.containers.history.label.today)
    : convertLanguageDate(getCurrentLocale(), timeStamp);
  return {day, time};
};
