import {View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {GradientNavBar} from '@/components/GradientNavBar';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {useFront} from '@/navigation/useFront';
import {FavoriteActions, type FavoriteEntry} from '@/state/favorite';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {useRequest} from '@/workflow/useRequest';
import {FavoriteList} from './FavoriteList';

/** All favourites. Whoever opens the page asks for them first. */
export function FavoriteHome() {
  const dispatch = useDispatch();
  const favorites = useSelector((state: RootState) => state.favorite.favoriteList);
  const {ask} = useRequest(FavoriteActions.favoriteClearSuccess);
  const refresh = () => ask(FavoriteActions.favoriteRequestList());
  // Whoever comes back from another page may have changed them there.
  useFront({onReturn: refresh});

  const open = ({id, favoriteName, favoriteNumber, typename, typeId}: FavoriteEntry) => {
    dispatch(FavoriteActions.favoriteInfo(id, favoriteName, favoriteNumber, typename, typeId));
    router.open(SceneKeys.favorite.info);
  };

  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton showAddFavorite textTitle={translate(LocaleKeys.containers.favorite.favorite)} />
      <FavoriteList favorites={favorites} onPress={open} onRefresh={refresh} />
    </View>
  );
}
