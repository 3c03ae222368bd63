/*
 * Draws one branch as a card with picture, title and direction, and turns a tap into a delayed
 * move to its details. The tap starts a timer; when that fires, the branch goes into the store
 * first and the details open after it. The timer is held in a ref, so a redraw neither loses nor
 * restarts it.
 */
import {useEffect, useRef} from 'react';
import {Image, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {pictures} from '@/img/pictures';
import {type BranchMarker, ShopActions} from '@/state/shop';
import {s} from '@/theme/styles';
import {Button} from './Button';
import {moves} from './moves';
import {ShopPicture} from './ShopPicture';
import {Text} from './Text';

interface ShopCardListProps {
  shop: BranchMarker;
  /** The session token, which the picture is fetched with. */
  tokens: string;
}

const TAP_DELAY = 250;

/** A branch in the list of branches; a tap opens its details. */
export function ShopCardList({shop, tokens}: ShopCardListProps) {
  const dispatch = useDispatch();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A card that goes away within the 250 ms takes its pending move with it, so no page opens
  // afterwards.
  useEffect(() => () => clearTimeout(timer.current), []);
  const open = () => {
    // Another tap starts the wait afresh: presses arriving at 0 and 200 ms open the details once,
    // at 450 ms.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      dispatch(ShopActions.shopInfo(shop));
      moves.openShopDetails();
    }, TAP_DELAY);
  };
  return (
    <Button onPress={open} style={[s.bg_white, s.mh3, s.mb3, card]}>
      <ShopPicture image={shop.image} token={tokens} style={s.flx_i} />
      <View style={[s.flx_row, s.aic, s.jcsb, s.pa2]}>
        <Text numberOfLines={1} style={[s.flx_i, s.black_80]}>
          {shop.title}
        </Text>
        <Image source={pictures.placeIcon} style={{width: 20, height: 20}} />
        <Text style={[s.black_60, s.ml1]}>{shop.direction}</Text>
      </View>
    </Button>
  );
}

const card = {
  height: 200,
  borderRadius: 10,
  overflow: 'hidden',
  boxShadow: '0 1px 6px rgba(8, 20, 48, 0.15)',
} as const;
