import {StyleSheet, View} from 'react-native';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {s, sizes} from '@/theme/styles';
import {barStyles} from './barStyles';
import {type BarItem, NavItems} from './NavItems';
import type {Bar} from './sceneTable';

const draw = (item?: BarItem) => item && NavItems[item]();

/** The bar over the top of a scene. What it leaves free can still be pressed in the screen below it. */
export function SceneBar({style, title, text, titleSize = sizes.f3, left, right}: Bar) {
  const look = barStyles[style];
  return (
    <View style={[styles.bar, s.pt_statusbar, s.h_navbar, {backgroundColor: look.background}]}>
      <View style={styles.side}>{draw(left)}</View>
      <View style={styles.middle}>
        <Text role="heading" numberOfLines={1} adjustsFontSizeToFit style={{fontSize: titleSize, color: look.title}}>
          {title ? translate(title) : text}
        </Text>
      </View>
      <View style={[styles.side, styles.right]}>{draw(right)}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {position: 'absolute', top: 0, left: 0, right: 0, flexDirection: 'row', pointerEvents: 'box-none'},
  side: {flex: 0.16, minWidth: 44, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none'},
  middle: {flex: 0.68, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none'},
  right: {alignItems: 'flex-end', paddingRight: 8},
});
