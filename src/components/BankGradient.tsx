import {LinearGradient, type LinearGradientProps} from 'expo-linear-gradient';
import {bankGradient} from './gradients';

/** The bank's own gradient, and what stands on it. */
export const BankGradient = (props: Omit<LinearGradientProps, 'colors' | 'start' | 'end'>) => (
  <LinearGradient colors={bankGradient.color} start={bankGradient.start} end={bankGradient.end} {...props} />
);
