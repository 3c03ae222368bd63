/*
 * Joins the search bar, the map and a pager of cards into one page. `useNearbyShops` finds the
 * user and fills the store with branches, and its callback then moves the map to the card in view.
 * Turning or pressing a card moves the map too, while a result of the search opens the details.
 * When there are no cards, their place is taken by a notice, if there is something to say.
 */
import {useMemo, useState} from 'react';
import {Image, View} from 'react-native';
import {useDispatch, useSelector, useStore} from 'react-redux';
import {Button} from '@/components/Button';
import {controlName} from '@/components/controlNames';
import {Indicator} from '@/components/Indicator';
import {Text} from '@/components/Text';
import {ViewPager} from '@/components/ViewPager';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {Position} from '@/platform/geolocation';
import {MapView} from '@/platform/mapView';
import {settings} from '@/platform/settings';
import type {RootState} from '@/state/root';
import {type BranchMarker, ShopActions} from '@/state/shop';
import {Metrics, s} from '@/theme/styles';

import {ShopCard} from './ShopCard';
import {ShopSearch} from './ShopSearch';
import {useNearbyShops} from './useNearbyShops';

const {label, error} = LocaleKeys.containers.shop_main;
const span = {latitude: 0.01383, longitude: 0.006315};

/**
 * A coordinate that is NaN fails both comparisons, so a branch without a position is left out here
 * along with one out of range, such as a latitude of 95.
 */
const isOnMap = ({latitude, longitude}: Position) => Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180;

/** The branches around the user, on a map that follows the card in view. */
export function ShopMain() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const shops = useSelector((state: RootState) => state.shop.shopList);
  const [card, setCard] = useState(0);
  // Undefined until a branch with a usable position has been shown; until then the map only has
  // its `start`.
  const [target, setTarget] = useState<Position>();

  const showOnMap = (place: number) => {
    // Read from the store at the moment of the call, because the callback given to
    // `useNearbyShops` may come from a render before the new branches arrived, when `shops` was
    // still the old list.
    const {shopList} = store.getState().shop;
    // A new list may be shorter than the old one: with card 4 in view and three branches found,
    // the first branch is shown. An empty list gives no coordinate, and the map stays where it is.
    const {coordinate} = shopList[place] ?? shopList[0] ?? {};
    // A new record moves the map also when the user has led it away from the same place.
    if (coordinate && isOnMap(coordinate)) setTarget({...coordinate});
  };
  const turnTo = (place: number) => {
    setCard(place);
    showOnMap(place);
  };
  const {user, outcome, find} = useNearbyShops(() => showOnMap(card));
  // "None" is said once the server has said so.
  const notice =
    outcome.kind === 'failed' ? outcome.message : outcome.kind === 'done' && translate(error.no_branch_near_you);
  // Kept between renders, so the map gets the same array until the branches change, and not a new
  // one with each turn of a card. It can be shorter than `shops`, so a place in it is not the
  // place of a card.
  const places = useMemo(() => shops.map(({coordinate}) => coordinate).filter(isOnMap), [shops]);

  const openDetails = (shop: BranchMarker) => {
    // The page of details reads the branch from the store, so the choice has to be there before
    // the page opens.
    dispatch(ShopActions.shopInfo(shop));
    router.open(SceneKeys.shop.details, {type: 'push-or-pop'});
  };
  const {height} = Metrics.screen;
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <ShopSearch shops={shops} onOpen={openDetails} />
      <View style={s.flx_i}>
        <MapView
          title={translate(label.branch)}
          start={settings.map.centre}
          span={span}
          target={target}
          user={user}
          markers={places}
          markerPicture={pictures.shopMarker}
        />
        <Button aria-label={controlName('currentLocation')} onPress={() => void find()} style={styles.find}>
          <Image source={pictures.placeIcon} style={styles.findIcon} />
        </Button>
        <View style={styles.cards}>
          {shops.length > 0 ? (
            <ViewPager
              dataSource={shops}
              onChangePage={turnTo}
              renderPage={(shop, place) => (
                <ShopCard shop={shop} onPress={() => showOnMap(place)} style={{height: height / 3}} />
              )}
              renderPageIndicator={state => <Indicator {...state} />}
              indicatorStyle={s.aic}
            />
          ) : (
            notice && (
              <Text role="status" style={[s.f4, s.tc, s.pa3, styles.notice]}>
                {notice}
              </Text>
            )
          )}
        </View>
      </View>
    </View>
  );
}

const shadow = {boxShadow: '0 1px 6px rgba(8, 20, 48, 0.25)'} as const;
/**
 * With `box-none` the strip of cards takes no touches itself, so the map can still be moved beside
 * the cards, while the cards still answer.
 */
const styles = {
  find: {
    position: 'absolute',
    top: 30,
    right: 10,
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    backgroundColor: 'white',
    ...shadow,
  },
  findIcon: {width: 26, height: 26},
  cards: {position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none'},
  notice: {margin: 25, borderRadius: 10, backgroundColor: 'white', ...shadow},
} as const;
