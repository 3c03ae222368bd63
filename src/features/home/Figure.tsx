import type {ReactNode} from 'react';
import {Image, type ImageSourcePropType, View} from 'react-native';
import {fittingSize, widthOf} from '@/components/fitting';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {s, sizes} from '@/theme/styles';
import {formatComma, type Value} from '@/util/formatter';
import {isAmount} from '@/util/money';

const {label} = LocaleKeys.containers.home.wallet.home;

interface FigureProps {
  title: string;
  value: Value;
  /** The number beside it, which is to be as large. */
  like?: Value;
  unit?: string;
  picture?: ImageSourcePropType;
  /** Stands behind the number. */
  after?: ReactNode;
  /** The room for all of it; a long number is written smaller than `size`. */
  width: number;
  size: number;
}

/** The size of a unit beside that of its number. */
const UNIT = 0.65;

/** A number under its title. */
export function Figure({title, value, like = value, unit = '', picture, after, width, size}: FigureProps) {
  const number = formatComma(value);
  const room = width - sizes.pl3 - sizes.pr2 - (picture ? sizes.mr2 : 0) - (after ? sizes.f5 : 0);
  const letters = Math.max(widthOf(number), widthOf(formatComma(like))) + UNIT * widthOf(` ${unit}`);
  const fontSize = fittingSize(letters + (picture ? 1 : 0), room, size);
  const side = Math.min(sizes.f3, fontSize);
  return (
    <View style={[s.pl3, s.pr2, {width}]}>
      <Text style={s.black_60}>{title}</Text>
      <View style={[s.flx_row, s.aic, {height: sizes.f2 * 1.2}]}>
        {picture && <Image source={picture} style={[s.rm_contain, s.mr2, {width: side, height: side}]} />}
        <Text numberOfLines={1} style={[s.b, {fontSize}]}>
          {number}
          {unit && <Text style={[s.normal, {fontSize: Math.min(sizes.f5, UNIT * fontSize)}]}>{` ${unit}`}</Text>}
        </Text>
        {after}
      </View>
    </View>
  );
}

/** An amount of the user's money, or why there is none at the moment. */
export function Money(props: Pick<FigureProps, 'value' | 'like' | 'picture' | 'width'>) {
  const look = isAmount(props.value) ? {unit: translate(label.thb), size: sizes.f2} : {size: sizes.f4};
  return <Figure {...props} {...look} title={translate(label.balance)} />;
}
