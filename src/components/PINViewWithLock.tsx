import {Image} from 'react-native';
import {pictures} from '@/img/pictures';
import {s} from '@/theme/styles';
import {ImageBackground} from './ImageBackground';
import {PINView, type PINViewProps} from './PINView';

/** A PIN page under a lock. */
export const PINViewWithLock = ({onChangePIN}: Pick<PINViewProps, 'onChangePIN'>) => (
  <ImageBackground style={[s.flx_i, s.pt_navbar]}>
    <Image source={pictures.lock} style={s.asc} />
    <PINView onChangePIN={onChangePIN} />
  </ImageBackground>
);
