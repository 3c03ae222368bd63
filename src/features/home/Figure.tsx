import type {ReactNode} from 'react';
import {Image, type ImageSourcePropType, View} from 'react-native';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {s, sizes} from '@/theme/styles';
import {formatComma, type Value} from '@/util/formatter';
import {fitting} from './fitting';

const {label} = LocaleKeys.containers.home.wallet.home;

interface FigureProps {
  title: string;
  value: Value;
  unit?: string;
  picture?: ImageSourcePropType;
  /** Stands behind the number. */
  after?: ReactNode;
  /** The room for all of it; a long number is written smaller than `size`. */
  width: number;
  size: number;
}

/** A number under its title. */
export function Figure({title, value, unit = '', picture, after, width, size}: FigureProps) {
  const number = formatComma(value);
  const beside = (picture ? sizes.f3 + sizes.mr2 : 0) + (after ? sizes.f5 : 0) + unit.length * sizes.f5 * 0.6;
  const fontSize = fitting(number, width - sizes.pl3 - sizes.pr1 - beside, size);
  return (
    <View style={[s.pl3, s.pr1, {width}]}>
      <Text style={s.black_60}>{title}</Text>
      <View style={[s.flx_row, s.aic, {height: sizes.f2 * 1.2}]}>
        {picture && <Image source={picture} style={[s.rm_contain, s.mr2, {width: sizes.f3, height: sizes.f3}]} />}
        <Text numberOfLines={1} style={[s.b, {fontSize}]}>
          {number}
          {unit && <Text style={[s.f5, s.normal]}>{` ${unit}`}</Text>}
        </Text>
        {after}
      </View>
    </View>
  );
}

/** An amount of the user's money. */
export function Money(props: Pick<FigureProps, 'value' | 'picture' | 'width'>) {
  return <Figure {...props} title={translate(label.balance)} unit={translate(label.thb)} size={sizes.f2} />;
}
