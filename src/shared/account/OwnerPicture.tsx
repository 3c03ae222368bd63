/*
 * Draws the user's picture as a white disc upon a larger orange one, whose uncovered rim is the
 * ring.
 */
import {Image, View} from 'react-native';
import {useSelector} from 'react-redux';
import type {RootState} from '@/state/root';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';

/** The picture that the user has chosen on this device, in an orange ring. */
export function OwnerPicture({size, ring}: {size: number; ring: number}) {
  const picture = useSelector((state: RootState) => state.profile.imageProfile);
  // Half the side as radius makes a circle. With a size of 80 and a ring of 4 the outer disc
  // measures 88 and the inner one 80; its border of 2 leaves 76 for the picture.
  const round = (diameter: number) => ({width: diameter, height: diameter, borderRadius: diameter / 2});
  return (
    <View style={[s.aic, s.jcc, round(size + 2 * ring), {backgroundColor: Colors.orange}]}>
      <View style={[round(size), {borderWidth: 2, borderColor: 'white', backgroundColor: 'white', overflow: 'hidden'}]}>
        {picture !== '' && <Image source={{uri: picture}} style={[s.flx_i, s.rm_cover]} />}
      </View>
    </View>
  );
}
