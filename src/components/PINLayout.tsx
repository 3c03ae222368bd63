import {View} from 'react-native';
import {s} from '@/theme/styles';
import {GradientNavBar} from './GradientNavBar';
import {PINView, type PINViewProps} from './PINView';

export interface PINLayoutProps extends Omit<PINViewProps, 'ref'> {
  /** Title of the bar. */
  title?: string;
  /** Back arrow in the bar. */
  leftButton?: boolean;
  hideNavBar?: boolean;
  /** Shows, despite its name, the bar's login button. */
  hideLogin?: boolean;
}

/** The page of every step that asks for a PIN or a one-time password. */
export function PINLayout({title = '', leftButton, hideNavBar, hideLogin, ...rest}: PINLayoutProps) {
  return (
    <View style={[s.flx_i, s.bg_white]}>
      {hideNavBar && <View style={s.pt_navbar} />}
      <GradientNavBar textTitle={title} leftButton={leftButton} hideNavBar={hideNavBar} showLogin={hideLogin} />
      <PINView {...rest} />
    </View>
  );
}
