/*
 * Lists the branches that stand in the store and asks for them again when the user refreshes. It
 * sends no request on opening, so it starts with what the map's search has left there.
 */
import {View} from 'react-native';
import {useSelector} from 'react-redux';
import {CardList} from '@/components/CardList';
import {GradientNavBar} from '@/components/GradientNavBar';
import {ShopCardList} from '@/components/ShopCardList';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import type {RootState} from '@/state/root';
import {ShopActions} from '@/state/shop';
import {s} from '@/theme/styles';
import {useRequest} from '@/workflow/useRequest';

const {label, error} = LocaleKeys.containers.shop_main;

/** The branches that the map has found, one below the other. */
export function ShopList() {
  const shops = useSelector((state: RootState) => state.shop.shopList);
  const token = useSelector((state: RootState) => state.profile.token);
  // Only `ask` is taken, so the page itself shows nothing of how the request ended. A refresh
  // doesn't read the position anew either: the request goes out with the location header that was
  // last set.
  const {ask} = useRequest();
  return (
    <View style={[s.flx_i, s.bg_gray]}>
      <GradientNavBar leftButton textTitle={translate(label.branch)} />
      <CardList
        dense
        items={shops}
        renderItem={shop => <ShopCardList shop={shop} tokens={token} />}
        emptyText={translate(error.no_branch_near_you)}
        onRefresh={() => ask(ShopActions.shopRequest())}
        style={s.pt2}
      />
    </View>
  );
}
