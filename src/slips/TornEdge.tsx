/*
 * Draws 15 gray half circles across the top or bottom of the parent. The side given is used twice:
 * as the style key that is set to 0, and to choose which corners are rounded.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/theme/colors';

const HOLES = Array.from({length: 15}, (_, index) => index);

/** The holes along an edge at which paper has been torn off. */
export const TornEdge = ({side}: {side: 'top' | 'bottom'}) => (
  <View style={[styles.edge, {[side]: 0}]}>
    {HOLES.map(hole => (
      <View key={hole} style={[styles.hole, side === 'top' ? styles.down : styles.up]} />
    ))}
  </View>
);

/**
 * A radius of 8 on a hole 16 wide and 8 high rounds two corners into a half circle.
 */
const styles = StyleSheet.create({
  edge: {position: 'absolute', left: 20, right: 20, flexDirection: 'row', justifyContent: 'space-between'},
  hole: {width: 16, height: 8, backgroundColor: Colors.gray},
  down: {borderBottomLeftRadius: 8, borderBottomRightRadius: 8},
  up: {borderTopLeftRadius: 8, borderTopRightRadius: 8},
});
