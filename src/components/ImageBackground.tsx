import type {ReactNode} from 'react';
import {
  type ImageSourcePropType,
  ImageBackground as PictureBackground,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import {pictures} from '@/img/pictures';

interface ImageBackgroundProps {
  source?: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function ImageBackground({source = pictures.selectVer, style, children}: ImageBackgroundProps) {
  return (
    // A bundled picture would keep its own size.
    <PictureBackground source={source} style={style} imageStyle={{width: '100%', height: '100%'}}>
      {children}
    </PictureBackground>
  );
}
