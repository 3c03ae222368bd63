import {Image, type ImageSourcePropType, View} from 'react-native';
import {pictures} from '@/img/pictures';
import {s, sizes} from '@/theme/styles';
import {BottomGradientButton} from './BottomGradientButton';
import {ScrollBody} from './ScrollBody';
import {Text} from './Text';

interface DonePageProps {
  /** A tick when missing. */
  picture?: ImageSourcePropType;
  title: string;
  /** What comes next, line by line. */
  lines: readonly string[];
  button: string;
  onPress: () => void;
}

/** Ends a road of several pages: what has been done, and the one way on. */
export const DonePage = ({picture = pictures.iconAcceptOrg, title, lines, button, onPress}: DonePageProps) => (
  <View style={[s.flx_i, s.bg_white]}>
    <ScrollBody contentContainerStyle={[s.flx_grow, s.aic, s.jcc, s.pa3]}>
      <Image source={picture} style={[s.rm_contain, {width: sizes.w4, height: sizes.h4}]} />
      <Text role="heading" style={[s.f3, s.b, s.tc, s.mv3]}>
        {title}
      </Text>
      <Image source={pictures.line} style={[s.rm_stretch, {width: '80%', height: 2}]} />
      <View style={s.mt3}>
        {lines.map(line => (
          <Text key={line} style={[s.tc, s.black_80]}>
            {line}
          </Text>
        ))}
      </View>
    </ScrollBody>
    <BottomGradientButton style={s.ma3} text={button} onPress={onPress} />
  </View>
);
