import {Text, type TextProps} from './Text';

/** The texts of the loan pages. */
export const TextLoan = ({style, children}: Pick<TextProps, 'style' | 'children'>) => (
  <Text style={style}>{children}</Text>
);
