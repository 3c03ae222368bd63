import type {ReactNode} from 'react';
import {Image, ScrollView, StyleSheet, View} from 'react-native';
import {Button} from '@/components/Button';
import {fitting} from '@/components/fitting';
import {Text} from '@/components/Text';
import {type PictureName, pictures} from '@/img/pictures';
import {Metrics, s, sizes} from '@/theme/styles';

/** A heading over some `BillerTile`s. */
export const BillerRow = ({title, children}: {title: string; children: ReactNode}) => (
  <View style={s.pt3}>
    <Text role="heading" style={[s.f5, s.b, s.ph3, s.mb2]}>
      {title}
    </Text>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[s.ph3, styles.row]}
      style={styles.inLine}
    >
      {children}
    </ScrollView>
  </View>
);

const GAP = 12;

interface BillerTileProps {
  picture: PictureName;
  /** The name as it stands under the picture. */
  lines?: readonly string[];
  /** The name, where the picture alone shows it. */
  name?: string;
  /** Without it the biller can't be chosen. */
  onPress?: () => void;
}

/** A biller whose bills can be paid. */
export function BillerTile({picture, lines = [], name, onPress}: BillerTileProps) {
  const {width, height} = Metrics.screen;
  const side = width / 5;
  const column = side + GAP / 2;
  return (
    <Button
      aria-label={name}
      disabled={!onPress}
      onPress={onPress}
      style={[s.aic, {width: column}, !onPress && {opacity: 0.5}]}
    >
      <View style={[s.aic, s.jcc, s.bg_white, styles.square, {width: side, height: side}]}>
        <Image source={pictures[picture]} style={[s.rm_contain, {width: width / 8, height: height / 12}]} />
      </View>
      {lines.map(
        line =>
          line && (
            <Text key={line} style={[s.tc, {fontSize: fitting(line, column, sizes.f6)}]}>
              {line}
            </Text>
          ),
      )}
    </Button>
  );
}

const styles = StyleSheet.create({
  // The names have more room than the squares, which begin where the heading does.
  inLine: {marginLeft: -GAP / 4},
  row: {gap: GAP, alignItems: 'flex-start'},
  square: {borderRadius: 14, borderWidth: 3, borderColor: '#023CA7', marginBottom: 6},
});
