/*
 * Shows the owner's picture beside the wallet number and name, with a notice below while the user
 * is not confirmed. The caller decides on name and confirmation; the wallet id comes from the
 * store. Both texts are sized for the room beside the picture.
 */
import {Image, View} from 'react-native';
import {useSelector} from 'react-redux';
import {fitting} from '@/components/fitting';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {OwnerPicture} from '@/shared/account/OwnerPicture';
import {getWalletId} from '@/state/profile';
import {Colors} from '@/theme/colors';
import {Metrics, s, sizes} from '@/theme/styles';
import {formatWalletID} from '@/util/formatter';

const {label} = LocaleKeys.containers.home.wallet.home;

/** The orange ring around the picture. */
const RING = 3;

/** Whose wallet it is. */
export function OwnerRow({name, isConfirmed}: {name: string; isConfirmed: boolean}) {
  const walletId = useSelector(getWalletId);
  const wallet = `${translate(label.wallet)} ${formatWalletID(walletId)}`;
  const {width, height} = Metrics.screen;
  // What is left beside the picture: the width less the picture, the ring on both sides, and three
  // paddings, namely the row's two and the gap before the text. A screen of 400 by 800 leaves 400
  // - 80 - 6, less the paddings. Change this along with the layout, or the texts are fitted to a
  // wrong width. The name stops shrinking at f6 and wraps to at most three lines instead.
  const room = width - height / 10 - 2 * RING - 3 * sizes.pa3;
  return (
    <View style={[s.flx_row, s.aic, s.ph3, s.pv3]}>
      <OwnerPicture size={height / 10} ring={RING} />
      <View style={[s.flx_i, s.ml3]}>
        <Text numberOfLines={1} style={[s.black_60, {fontSize: fitting(wallet, room, sizes.f6)}]}>
          {wallet}
        </Text>
        <Text numberOfLines={3} style={[s.b, {fontSize: Math.max(sizes.f6, fitting(name, room, sizes.f4))}]}>
          {name}
        </Text>
        {!isConfirmed && (
          <View style={[s.flx_row, s.aic]}>
            <Image source={pictures.iCircle} style={[s.mr1, {width: 12, height: 12}]} />
            <Text style={[s.f6, {color: Colors.orange}]}>{translate(label.has_not_confirmed)}</Text>
          </View>
        )}
      </View>
    </View>
  );
}
