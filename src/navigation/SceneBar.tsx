/*
 * Draws the bar of a scene from a style name, a title and the keys of the items at either end. It
 * is laid over the screen and takes no room in the layout. Its boxes let touches through, so only
 * what the items draw can take a press.
 */
import {StyleSheet, View} from 'react-native';
import {fitting} from '@/components/fitting';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {Metrics, s, sizes} from '@/theme/styles';
import {barStyles} from './barStyles';
import {type BarItem, NavItems} from './NavItems';
import type {Bar} from './sceneTable';

const draw = (item?: BarItem) => item && NavItems[item]();

/** The bar over the top of a scene. What it leaves free can still be pressed in the screen below it. */
export function SceneBar({style, title, text = '', left, right}: Bar) {
  const look = barStyles[style];
  // A title key wins over fixed text. With neither, the name is empty and gets no heading role.
  const name = title ? translate(title) : text;
  return (
    <View style={[styles.bar, s.h_navbar, s.pt_statusbar, {backgroundColor: look.background}]}>
      <View style={styles.row}>
        <View style={styles.left}>{draw(left)}</View>
        <View style={styles.title}>
          <Text
            role={name ? 'heading' : undefined}
            numberOfLines={1}
            style={{fontSize: fitting(name, TITLE * Metrics.screen.width, sizes.f3), color: look.title}}
          >
            {name}
          </Text>
        </View>
        <View style={styles.right}>{draw(right)}</View>
      </View>
    </View>
  );
}

// The back item stands where the bars that screens draw themselves have theirs.
const SIDE = '16%';
/**
 * The share of the width that the title's paddings leave: 1 - 2 × 0.16 = 0.68, so a screen 400
 * wide gives `fitting` 272. Change it together with SIDE.
 */
const TITLE = 0.68;
/**
 * The title fills the whole row and comes after the left item, so without its 'none' it would take
 * that item's presses.
 */
const styles = StyleSheet.create({
  bar: {position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0, pointerEvents: 'box-none'},
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  title: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SIDE,
    pointerEvents: 'none',
  },
  left: {width: SIDE, alignItems: 'center', pointerEvents: 'box-none'},
  right: {paddingRight: 8, pointerEvents: 'box-none'},
});
