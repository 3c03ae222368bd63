import {Image, View} from 'react-native';
import {pictures} from '@/img/pictures';
import {s} from '@/theme/styles';
import {Button} from './Button';
import {controlName} from './controlNames';
import {ModalBox} from './ModalBox';
import {MonthCalendar, type MonthCalendarProps} from './MonthCalendar';

interface CalendarBoxProps extends MonthCalendarProps {
  isOpen: boolean;
  onClose: () => void;
}

/** A month calendar over the screen. What a chosen day does is the screen's to say. */
export const CalendarBox = ({isOpen, onClose, ...calendar}: CalendarBoxProps) => (
  <ModalBox isOpen={isOpen} onClose={onClose} aria-label={controlName('calendar')} style={[s.pa2, {width: 344}]}>
    <Button aria-label={controlName('close')} onPress={onClose} style={[s.asfe, s.aic, s.jcc, {width: 44, height: 44}]}>
      <Image source={pictures.icoClose} style={{width: 40, height: 40}} />
    </Button>
    <View>{isOpen && <MonthCalendar {...calendar} />}</View>
  </ModalBox>
);
