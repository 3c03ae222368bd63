/*
 * Lays a strip over the bottom of its parent, with the version at the left and the build number at
 * the right. The given `style` comes last, so it can override the place and the look.
 */
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {s} from '@/theme/styles';
import {DeviceInfo} from '@/util/device/deviceInfo';
import {Text} from './Text';

/** Version and build number along the bottom edge. */
export function VersionView({style}: {style?: StyleProp<ViewStyle>}) {
  // These are keys for the captions; the values themselves come from `DeviceInfo`.
  const {version, build} = LocaleKeys.components.version;
  const text = [s.f6, s.white];
  return (
    <View
      style={[
        s.absolute,
        s.flx_row,
        s.aic,
        s.jcsb,
        s.h2,
        s.ph2,
        s.bg_primary_70,
        {left: 0, right: 0, bottom: 0},
        style,
      ]}
    >
      <Text style={text}>{`${translate(version)}: ${DeviceInfo.getVersion()}`}</Text>
      <Text style={text}>{`${translate(build)}: ${DeviceInfo.getBuildNumber()}`}</Text>
    </View>
  );
}
