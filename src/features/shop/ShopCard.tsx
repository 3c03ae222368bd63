/*
 * Draws one branch as a card that can be pressed, with its picture at the left and its name,
 * address, phone and opening times at the right. The branch and the effect of a press come from
 * the caller, while the token that the picture gets is read from the store.
 */
import {Image, type ImageSourcePropType, type StyleProp, View, type ViewStyle} from 'react-native';
import {useSelector} from 'react-redux';
import {Button} from '@/components/Button';
import {ShopPicture} from '@/components/ShopPicture';
import {Text} from '@/components/Text';
import {pictures} from '@/img/pictures';
import type {RootState} from '@/state/root';
import type {BranchMarker} from '@/state/shop';
import {s} from '@/theme/styles';

interface ShopCardProps {
  shop: BranchMarker;
  onPress: () => void;
  /**
   * Stands last in the card's list of styles, so what the caller sets wins over the card's own.
   * ShopMain gives the height this way.
   */
  style: StyleProp<ViewStyle>;
}

/** A branch below the map. */
export function ShopCard({shop, onPress, style}: ShopCardProps) {
  const token = useSelector((state: RootState) => state.profile.token);
  return (
    <Button onPress={onPress} style={[s.flx_row, s.bg_white, styles.card, style]}>
      <ShopPicture image={shop.image} token={token} style={{width: '45%'}} />
      <View style={[s.flx_i, s.jcc, s.pa2, {gap: 8}]}>
        <Text numberOfLines={1} style={[s.f4, s.b]}>
          {shop.title}
        </Text>
        <Line icon={pictures.addressIcon} text={`> ${shop.address}`} lines={2} />
        <Line icon={pictures.phoneIcon} text={shop.phone} />
        <Line icon={pictures.timeIcon} text={`${shop.serviceDay} ${shop.serviceTime}`} lines={2} />
      </View>
    </Button>
  );
}

/**
 * Text beyond `lines` is cut off, so a long address takes two lines at most and a phone number
 * one.
 */
const Line = ({icon, text, lines = 1}: {icon: ImageSourcePropType; text: string; lines?: number}) => (
  <View style={[s.flx_row, {gap: 6}]}>
    <Image source={icon} style={{width: 16, height: 16, marginTop: 2}} />
    <Text numberOfLines={lines} style={[s.f6, s.flx_i]}>
      {text}
    </Text>
  </View>
);

/**
 * Without `overflow` the picture's square corners would show over the round ones of the card.
 */
const styles = {
  card: {marginHorizontal: 25, borderRadius: 10, overflow: 'hidden', boxShadow: '0 1px 6px rgba(8, 20, 48, 0.25)'},
} as const;
