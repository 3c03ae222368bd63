import {View} from 'react-native';
import {useSelector, useStore} from 'react-redux';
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
  const {dispatch, getState} = useStore<RootState>();
  const favorites = useSelector((state: RootState) => state.favorite.favoriteList);
  const {send, ask} = useRequest(FavoriteActions.favoriteClearSuccess);
  const list = FavoriteActions.favoriteRequestList;
  // Only what was asked on another page can have changed them there. A refusal counts too: it is all that a second try
  // gets where the answer to the first was lost.
  useFront({
    // A fetch of its own that has failed is made up for as well.
    onLeave: () => getState().favorite.success && dispatch(FavoriteActions.favoriteClearSuccess()),
    onReturn: () => {
      const {success, error_message} = getState().favorite;
      if (success || error_message) send(list());
    },
  });

  const open = ({id, favoriteName, favoriteNumber, typename, typeId}: FavoriteEntry) => {
    dispatch(FavoriteActions.favoriteInfo(id, favoriteName, favoriteNumber, typename, typeId));
    router.open(SceneKeys.favorite.info);
  };

  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton showAddFavorite textTitle={translate(LocaleKeys.containers.favorite.favorite)} />
      <FavoriteList favorites={favorites} onPress={open} onRefresh={() => ask(list())} />
    </View>
  );
}
