/*
 * Building blocks for pages: cards under a heading, rows of two parts, columns, captioned amount
 * or text fields and a header for two steps. The larger ones are put together from the smaller
 * ones, with the remaining props handed down until a `View` takes them. None of them holds state;
 * what a user enters is left to `ValidatorTextInputLayout`. In style arrays the later entry wins,
 * so the place of the caller's style decides what it can change.
 */
import type {ReactNode, Ref} from 'react';
import {type StyleProp, type TextStyle, View, type ViewProps, type ViewStyle} from 'react-native';
import {s, sizes} from '@/theme/styles';
import {isNotEmpty} from '@/util/objectUtils';
import {CardView} from './CardView';
import {FittedText} from './FittedText';
import {NormalText} from './NormalText';
import {SmallText} from './SmallText';
import {Text, type TextProps} from './Text';
import {
  labelOf,
  type ValidatorField,
  ValidatorTextInputLayout,
  type ValidatorTextInputLayoutProps,
} from './ValidatorTextInputLayout';

type Texts = Pick<TextProps, 'style' | 'children'>;

export const HeaderText = ({style, children}: Texts) => <Text style={[s.f3, style]}>{children}</Text>;

export const Container = ({style, ...rest}: ViewProps) => <View {...rest} style={[s.flx_i, s.ph3, style]} />;

/**
 * Each style reaches another layer: `style` the outer container, `textStyle` the heading and
 * `containerStyle` the card.
 */
interface HeaderContainerProps {
  header: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A card under its heading. */
export const HeaderContainer = ({header, style, textStyle, containerStyle, children}: HeaderContainerProps) => (
  <Container style={style}>
    <HeaderText style={[s.ma2, s.white, s.tc, textStyle]}>{header}</HeaderText>
    <CardView style={[s.flx_i, containerStyle]}>{children}</CardView>
  </Container>
);

/** The bar at the edge of a row that matters most. */
export const Mark = () => (
  <View
    style={[
      s.absolute,
      {top: sizes.pa1, left: -1, height: sizes.h1, width: 0.4 * sizes.h1, backgroundColor: '#FEA600'},
    ]}
  />
);

/**
 * Both flags are taken out before the rest is spread onto a `View`, so whatever else is added here
 * must be a prop that `View` knows.
 */
export interface RowProps extends ViewProps {
  bgGray?: boolean;
  mark?: boolean;
}

/** Two parts side by side. */
export const RowContainer = ({
  bgGray,
  mark,
  style,
  children,
  ...rest
}: RowProps & {children: [ReactNode, ReactNode]}) => (
  <View style={[s.flx_row, bgGray && s.bg_gray, style]} {...rest}>
    <View style={{flex: 0.45}}>
      {children[0]}
      {mark && <Mark />}
    </View>
    <View style={{flex: 0.55}}>{children[1]}</View>
  </View>
);

/**
 * No children here, because `RowContainerText` fills both halves of the row itself.
 */
interface RowContainerTextProps extends Omit<RowProps, 'children'> {
  label?: string;
  label2?: string;
  value?: string;
  /** A number, as `value3`: it stays on one line. */
  value2?: string;
  value3?: string;
  value4?: string;
}

/**
 * The texts for `label` and `value` are drawn even when these are absent; the others get a line
 * only if they are not empty, so that no gap is left for them.
 */
export function RowContainerText({label, label2, value, value2, value3, value4, ...rest}: RowContainerTextProps) {
  // An array inside the style arrays below is fine, as React Native flattens them. What follows it
  // wins: `s.black_80` replaces the black set here.
  const line = [s.mt2, s.tr, s.black];
  return (
    <RowContainer {...rest}>
      <View style={s.pa3}>
        <NormalText style={[s.b, s.black]}>{label}</NormalText>
        {isNotEmpty(label2) && <NormalText style={[s.b, s.black, s.mt2]}>{label2}</NormalText>}
      </View>
      <View style={s.pa2}>
        <NormalText style={[line, s.b]}>{value}</NormalText>
        {isNotEmpty(value2) && <FittedText style={[line, s.f4, s.b]}>{value2}</FittedText>}
        {isNotEmpty(value3) && <FittedText style={[line, s.f4, s.black_80]}>{value3}</FittedText>}
        {isNotEmpty(value4) && <NormalText style={[line, s.f5, s.black_50]}>{value4}</NormalText>}
      </View>
    </RowContainer>
  );
}

/**
 * With the index as key, React would take a row that has moved for the one that stood in its place
 * before, so this suits lists of a fixed order.
 */
export const RowContainerTextList = ({list, ...rest}: ViewProps & {list: readonly RowContainerTextProps[]}) => (
  <View {...rest}>
    {list.map((row, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the rows of a page stay where they are
      <RowContainerText key={index} {...row} />
    ))}
  </View>
);

/**
 * Here the mark comes before the children, so a child with a background of its own can cover it;
 * in `RowContainer` it follows the first part and lies on top.
 */
export const ColumnContainer = ({bgGray, mark, style, children, ...rest}: RowProps) => (
  <View style={[bgGray && s.bg_gray, style]} {...rest}>
    {mark && <Mark />}
    {children}
  </View>
);

/**
 * Children that come in with `rest` are not shown, since the label and value written between the
 * tags replace them.
 */
export const ColumnContainerText = ({label, value, ...rest}: RowProps & {label?: string; value?: string}) => (
  <ColumnContainer {...rest}>
    <View style={s.pa3}>
      <NormalText style={[s.b, s.black]}>{label}</NormalText>
      <NormalText style={[s.b, s.black, s.mt2]}>{value}</NormalText>
    </View>
  </ColumnContainer>
);

interface ColumnContainerTextInputProps extends Omit<RowProps, 'children'> {
  /** The label of the field's kind when absent. */
  label?: string;
  /**
   * A `label` or `enableFloatingLabel` given in here is overridden, as the caption already names
   * the field. Its `inputStyle` is kept and comes last, so it can change the alignment, size and
   * height set for the column.
   */
  input: ValidatorTextInputLayoutProps;
}

/** A field under its caption. */
export const ColumnContainerTextInput = ({label, input, ...rest}: ColumnContainerTextInputProps) => (
  <ColumnContainer {...rest}>
    <NormalText style={s.black}>{label || labelOf(input.type)}</NormalText>
    <ValidatorTextInputLayout
      {...input}
      label={label || labelOf(input.type)}
      enableFloatingLabel={false}
      inputStyle={[s.tr, s.f2, {height: 0.85 * sizes.h3}, input.inputStyle]}
    />
  </ColumnContainer>
);

/**
 * The type of the field is its key, so a type may stand in a list only once: two `amount` fields
 * would share a key. A field's own style is taken out first, to be added to the side padding
 * instead of replacing it.
 */
export const ColumnContainerTextInputList = ({
  list,
  style,
  ...rest
}: ViewProps & {list: readonly ColumnContainerTextInputProps[]}) => (
  <View style={[s.pv3, style]} {...rest}>
    {list.map(({style: own, ...field}) => (
      <ColumnContainerTextInput key={field.input.type} style={[s.ph3, own]} {...field} />
    ))}
  </View>
);

/**
 * Being active only changes the colours. `TwoSectionHeader` compares its `index` with 1 and 2, so
 * with another number both steps look inactive.
 */
const Step = ({number, text, isActive}: {number: number; text: string; isActive: boolean}) => {
  // Round only while `h2` equals `w2` and `br4` is at least half of them; the common factor of
  // 0.75 keeps that ratio.
  const circle = {width: 0.75 * sizes.h2, height: 0.75 * sizes.w2, borderRadius: 0.75 * sizes.br4};
  return (
    <View style={[s.w3, s.aic]}>
      <View style={[s.aic, s.jcc, s.mb1, circle, isActive ? s.bg_white : s.bg_white_30]}>
        <SmallText style={[s.primary_dark, s.f4]}>{number}</SmallText>
      </View>
      <SmallText style={isActive ? s.white : s.white_30}>{text}</SmallText>
    </View>
  );
};

/** Which of two steps the page is. */
export const TwoSectionHeader = ({index, text1, text2}: {index: number; text1: string; text2: string}) => (
  <View style={[s.flx_row, s.jcc]}>
    <Step number={1} text={text1} isActive={index === 1} />
    <View style={[s.w2, s.mh1, s.bg_white_10, {height: 2, marginTop: 0.75 * sizes.mt3}]} />
    <Step number={2} text={text2} isActive={index === 2} />
  </View>
);

/**
 * The `ref` is passed straight on, so a page holds the amount field itself and not this bar.
 * Unlike in the other containers, `style` stands before the last entry: it can replace the
 * background, but not what `s.pa3` sets.
 */
export const HeaderWalletContainer = ({ref, style}: {ref?: Ref<ValidatorField>; style?: StyleProp<ViewStyle>}) => (
  <View style={[s.bg_primary, style, s.pa3]}>
    <ValidatorTextInputLayout
      ref={ref}
      type="amount"
      enableFloatingLabel={false}
      textColor="white"
      inputStyle={[s.tc, s.f1, {height: 0.85 * sizes.h3}]}
    />
  </View>
);

/** A text between two lines. */
export const LineText = ({children}: {children: ReactNode}) => (
  <View style={[s.flx_row, s.aic, s.pv2]}>
    <View style={[s.flx_i, s.bg_gray, {height: 1}]} />
    <Text style={[s.f3, s.white, s.ph3]}>{children}</Text>
    <View style={[s.flx_i, s.bg_gray, {height: 1}]} />
  </View>
);
