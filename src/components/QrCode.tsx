import {useMemo} from 'react';
import {Image, type ImageSourcePropType, PixelRatio, StyleSheet, View} from 'react-native';
import {encode} from 'uqr';
import {controlName} from './controlNames';
import {Path, Svg} from './svg';

interface QrCodeProps {
  text: string;
  /** Side of the code, to which a white margin is added. */
  size: number;
  /** Stands in the middle. A quarter of the code's side is the most that it may take. */
  logo?: ImageSourcePropType;
  logoSize?: number;
}

/** Modules of white that readers need around a code. */
const MARGIN = 4;

/** The dark modules as a path, those side by side in one piece. */
const draw = (rows: readonly (readonly boolean[])[]) =>
  rows
    .flatMap((row, y) => {
      const line = row.map(dark => (dark ? '#' : ' ')).join('');
      return Array.from(line.matchAll(/#+/g), ({index, 0: {length}}) => `M${index} ${y}h${length}v1h-${length}z`);
    })
    .join('');

/** A QR code that a camera reads off the screen. */
export function QrCode({text, size, logo, logoSize = size / 5}: QrCodeProps) {
  const code = useMemo(() => {
    // What a logo hides has to be worked out from the rest; level L leaves nothing for a reflection on the glass.
    const {data, size: modules} = encode(text, {ecc: logo ? 'M' : 'L', boostEcc: true, border: 0});
    return {modules, path: draw(data)};
  }, [text, logo]);
  // Edges between two pixels would be grey.
  const module = PixelRatio.roundToNearestPixel(size / code.modules);
  const side = module * code.modules;
  return (
    <View role="img" aria-label={controlName('qrCode')} style={[styles.paper, {padding: MARGIN * module}]}>
      <Svg width={side} height={side} viewBox={`0 0 ${code.modules} ${code.modules}`}>
        <Path d={code.path} fill="black" />
      </Svg>
      {logo && <Image source={logo} style={[styles.logo, {width: logoSize, height: logoSize}]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  paper: {alignSelf: 'center', alignItems: 'center', justifyContent: 'center', backgroundColor: 'white'},
  logo: {position: 'absolute', resizeMode: 'contain'},
});
