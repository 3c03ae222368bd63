/*
 * Draws the bank's logo in a square sized by the screen's height.
 */
import {Image} from 'react-native';
import {pictures} from '@/img/pictures';
import {Metrics, s} from '@/theme/styles';

/** Whose money the loan pages lend. */
export function BankLogo() {
  // A height of 720 gives 60; from 1680 on, the cap of 140 holds.
  const size = Math.min(140, Metrics.screen.height / 12);
  return <Image source={pictures.iconBravik} style={[s.rm_contain, s.asc, {width: size, height: size}]} />;
}
