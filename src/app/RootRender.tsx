import {StyleSheet, View} from 'react-native';
import {RotateImage} from '@/components/RotateImage';
import {pictures} from '@/img/pictures';
import {NavigationRouter} from '@/navigation/NavigationRouter';
import {sizes} from '@/theme/styles';
import {PhoneFrame} from './PhoneFrame';

interface Props {
  /** The client has started: from now on there are scenes. */
  startup: boolean;
  fetching: boolean;
}

export function RootRender({startup, fetching}: Props) {
  return (
    <PhoneFrame>
      {startup && <NavigationRouter />}
      {fetching && (
        <View style={styles.overlay} role="progressbar">
          <RotateImage
            source={pictures.progress}
            autoStart
            loop
            style={{width: sizes.w3, height: sizes.h3, resizeMode: 'contain'}}
          />
        </View>
      )}
    </PhoneFrame>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
