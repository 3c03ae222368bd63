/*
 * Offers two genders as a radio group and reports the one pressed. The choice is held by the
 * parent and comes back as `gender`, which decides the mark beside each label.
 */
import {Image, View} from 'react-native';
import {ChoiceLabel} from '@/components/ChoiceLine';
import {Choice, Choices} from '@/components/Choices';
import {labelRoom} from '@/components/fieldRoom';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {s} from '@/theme/styles';

/** As the server names them. */
export type Gender = 'M' | 'F';

interface GenderChoiceProps {
  /**
   * Left out until the user has chosen; then neither row is marked.
   */
  gender?: Gender;
  onChoose: (gender: Gender) => void;
}

const {header, male, female} = LocaleKeys.containers.register.info.gender;
/**
 * Pairs the value for the server with the key of its label, in the order shown. `as const` keeps
 * the values as 'M' and 'F', so that `onChoose` takes them without a cast.
 */
const genders = [
  ['M', male],
  ['F', female],
] as const;

export function GenderChoice({gender, onChoose}: GenderChoiceProps) {
  return (
    <Choices role="radiogroup" aria-label={translate(header)} style={{paddingTop: labelRoom()}}>
      <ChoiceLabel text={translate(header)} />
      <View style={s.flx_row}>
        {genders.map(([value, text]) => (
          <Choice
            key={value}
            isChosen={gender === value}
            onPress={() => onChoose(value)}
            style={[s.flx_row, s.flx_i, s.aic, {minHeight: 44}]}
          >
            <Image
              source={gender === value ? pictures.iconAccept : pictures.iconUnaccept}
              style={[s.rm_contain, {width: 24, height: 24}]}
            />
            <Text style={[s.f4, s.ml2]}>{translate(text)}</Text>
          </Choice>
        ))}
      </View>
    </Choices>
  );
}
