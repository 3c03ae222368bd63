/*
 * Asks a question with two buttons and reports acceptance only once the box has closed. Accepting
 * sets a mark and calls `onClose`; the parent then has to set `isOpen` to false, and `onClosed`
 * leads to `finish`, which reads the mark.
 */
import {useEffect, useRef} from 'react';
import {View} from 'react-native';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {s} from '@/theme/styles';
import {BottomButtonWhiteBackground} from './BottomButtonWhiteBackground';
import {BottomGradientButton} from './BottomGradientButton';
import {ModalBox} from './ModalBox';
import {Text} from './Text';

interface QuestionBoxProps {
  isOpen: boolean;
  question: string;
  onClose: () => void;
  /** Runs once the box has gone. */
  onAccept: () => void;
}

/** Asks before something happens that the user may have pressed by mistake. */
export function QuestionBox({isOpen, question, onClose, onAccept}: QuestionBoxProps) {
  // Kept in a ref because nothing drawn depends on it and `finish` has to see its present value,
  // whichever render it comes from.
  const isAccepted = useRef(false);
  const {cancel, accept} = LocaleKeys.components.alert.button;
  useEffect(() => {
    // It may be asked again before the box has gone.
    if (isOpen) isAccepted.current = false;
  }, [isOpen]);

  const agree = () => {
    isAccepted.current = true;
    onClose();
  };
  // Closing by the cancel button ends here too, with the mark still false.
  const finish = () => {
    if (isAccepted.current) onAccept();
  };
  return (
    <ModalBox isOpen={isOpen} onClose={onClose} onClosed={finish} aria-label={question} style={[s.pa3, {width: 340}]}>
      <Text style={[s.f4, s.tc, s.pv3]}>{question}</Text>
      <View style={[s.flx_row, {gap: 12}]}>
        <BottomButtonWhiteBackground text={translate(cancel)} onPress={onClose} style={s.flx_i} />
        <BottomGradientButton text={translate(accept)} onPress={agree} style={s.flx_i} />
      </View>
    </ModalBox>
  );
}
