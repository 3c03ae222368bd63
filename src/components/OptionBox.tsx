/*
 * Lists the options as radio buttons in a `ModalBox` and reports a press by position. It keeps no
 * choice of its own: the mark follows `chosen`, and the box stays open after a press until the
 * parent sets `isOpen` to false.
 */
import {ScrollView} from 'react-native';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {Colors} from '@/theme/colors';
import {Metrics, s} from '@/theme/styles';
import {Choice, Choices} from './Choices';
import {ModalBox} from './ModalBox';
import {Text} from './Text';

interface OptionBoxProps {
  isOpen: boolean;
  options: readonly string[];
  /** Position of the one that holds now. */
  chosen: number;
  /**
   * Gets a position and not the text, since two options may read the same; a press on the one
   * already chosen is reported too.
   */
  onChoose: (position: number) => void;
  onClose: () => void;
}

/** Asks for one of a few kinds. */
export function OptionBox({isOpen, options, chosen, onChoose, onClose}: OptionBoxProps) {
  const title = translate(LocaleKeys.containers.favorite.info.modal.titleSelectTypeAccount);
  // The box takes about 87% of the width, 300 of 345 for example; a list higher than half the
  // screen scrolls under the title.
  const {width, height} = Metrics.screen;
  return (
    <ModalBox isOpen={isOpen} aria-label={title} onClose={onClose} style={[s.pv2, {width: width / 1.15}]}>
      <Text style={[s.f4, s.b, s.tc, s.ph3, s.pv2, {color: Colors.bravik}]}>{title}</Text>
      <ScrollView style={{maxHeight: height / 2}}>
        <Choices role="radiogroup">
          {options.map((option, position) => (
            <Choice
              // biome-ignore lint/suspicious/noArrayIndexKey: the server may name a kind twice
              key={position}
              isChosen={position === chosen}
              onPress={() => onChoose(position)}
              style={[s.ph3, s.pv2, s.bt, {borderColor: Colors.line}]}
            >
              <Text style={[s.f4, position === chosen && [s.b, {color: Colors.bravik}]]}>{option}</Text>
            </Choice>
          ))}
        </Choices>
      </ScrollView>
    </ModalBox>
  );
}
