import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {View} from 'react-native';
import {useDispatch, useStore} from 'react-redux';
import {GradientNavBar} from '@/components/GradientNavBar';
import {NotLoaded} from '@/components/NotLoaded';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import type {Action} from '@/state/defineSlice';
import {FavoriteActions, type FavoriteEntry} from '@/state/favorite';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {toText} from '@/util/formatter';
import {useRequest} from '@/workflow/useRequest';
import {FavoriteList} from './FavoriteList';
import {isAccepted} from './numberFields';

interface FavoritePickerProps {
  /** The id of the only kind that the form below can use. */
  kind: number;
  /** What hands the chosen favourite to that form. */
  handOver: (favorite: FavoriteEntry) => readonly Action[];
  /** The scene has a bar of its own with the way back. */
  hasBackItem?: boolean;
}

/** Lets a payment form take its number from the favourites. */
export function FavoritePicker({kind, handOver, hasBackItem = false}: FavoritePickerProps) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  /** The slice may hold those of another kind, before the answer and after it. */
  const [favorites, setFavorites] = useState<readonly FavoriteEntry[]>();
  const {outcome, sending, ask} = useRequest(FavoriteActions.favoriteClearSuccess, {fills: true});
  const isPicked = useRef(false);

  const load = () =>
    ask(FavoriteActions.favoriteRequestListType(kind), () =>
      setFavorites(
        store.getState().favorite.favoriteList.filter(({favoriteNumber}) => isAccepted(kind, toText(favoriteNumber))),
      ),
    );
  const begin = useEffectEvent(load);
  useEffect(() => begin(), []);

  const pick = (favorite: FavoriteEntry) => {
    if (isPicked.current) return;
    isPicked.current = true;
    for (const action of handOver(favorite)) dispatch(action);
    router.back();
  };

  const failure = outcome.kind === 'failed' ? outcome.message : '';
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton={!hasBackItem} textTitle={translate(LocaleKeys.containers.favorite.favorite)} />
      {favorites && <FavoriteList favorites={favorites} onPress={pick} onRefresh={load} />}
      {!favorites && !sending && <NotLoaded reason={failure} onTryAgain={load} />}
    </View>
  );
}
