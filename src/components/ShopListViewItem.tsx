/*
 * Lists the branches held in the store as cards of a fixed height, with the picture on top and the
 * title and three icon rows below it. Nothing here loads the branches: the selector reads
 * `shopList`, and an empty list leaves just the empty frame.
 */
import {Image, type ImageSourcePropType, View} from 'react-native';
import {useSelector} from 'react-redux';
import {pictures} from '@/img/pictures';
import type {RootState} from '@/state/root';
import {Metrics, s} from '@/theme/styles';
import {Text} from './Text';

/**
 * The text takes the width that the icon leaves and is cut to one line, so a long address can't
 * push the other rows out of the card.
 */
const Row = ({icon, text}: {icon: ImageSourcePropType; text: string}) => (
  <View style={[s.flx_row, s.aic]}>
    <Image source={icon} style={{width: 16, height: 16, marginRight: 6}} />
    <Text numberOfLines={1} style={[s.f6, s.flx_i]}>
      {text}
    </Text>
  </View>
);

/** The branches as cards with address, telephone and opening hours. */
export function ShopListViewItem() {
  // Title and address together make the key of a card, so two branches may share one of them but
  // not both.
  const shops = useSelector((state: RootState) => state.shop.shopList);
  // The picture takes 45% of the 220, which is 99, and leaves 121 for the four lines of text.
  const card = {height: 220, borderRadius: 10, margin: 16, boxShadow: '0 1px 6px rgba(8, 20, 48, 0.15)'};
  return (
    <View style={{width: Metrics.screen.width}}>
      {shops.map(shop => (
        <View key={`${shop.title} ${shop.address}`} style={[s.bg_white, {overflow: 'hidden'}, card]}>
          <Image
            source={shop.image ? {uri: shop.image} : pictures.bitmap}
            style={[s.rm_cover, {width: '100%', height: '45%'}]}
          />
          <View style={[s.flx_i, s.ph2, s.jcsa]}>
            <Text numberOfLines={1} style={s.b}>
              {shop.title}
            </Text>
            <Row icon={pictures.addressIcon} text={shop.address} />
            <Row icon={pictures.phoneIcon} text={shop.phone} />
            <Row icon={pictures.timeIcon} text={`${shop.serviceDay} ${shop.serviceTime}`} />
          </View>
        </View>
      ))}
    </View>
  );
}
