import {LinearGradient, type LinearGradientProps} from 'expo-linear-gradient';
import {bankGradient} from './gradients';

interface BankGradientProps extends Omit<LinearGradientProps, 'colors' | 'start' | 'end'> {
  /** Straight to the right: behind a whole page, its upper part then looks as a bar does. */
  level?: boolean;
}

/** The bank's own gradient, and what stands on it. */
export const BankGradient = ({level = false, ...props}: BankGradientProps) => (
  <LinearGradient
    colors={bankGradient.color}
    start={level ? {x: 0, y: 0} : bankGradient.start}
    end={bankGradient.end}
    {...props}
  />
);
