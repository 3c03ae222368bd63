/*
 * Draws favourites as a list of cards for both the home page and the picker. It keeps no state: a
 * tap gives the whole entry back to the parent, which decides what happens, and a refresh is
 * passed on the same way.
 */
import {View} from 'react-native';
import {Button} from '@/components/Button';
import {CardList} from '@/components/CardList';
import {cardLook} from '@/components/cardLook';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import type {FavoriteEntry} from '@/state/favorite';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {displayText} from '@/util/displayText';

interface FavoriteListProps {
  favorites: readonly FavoriteEntry[];
  onPress: (favorite: FavoriteEntry) => void;
  onRefresh: () => void;
}

export const FavoriteList = ({favorites, onPress, onRefresh}: FavoriteListProps) => (
  <CardList
    items={favorites}
    renderItem={favorite => <FavoriteCard favorite={favorite} onPress={() => onPress(favorite)} />}
    emptyText={translate(LocaleKeys.containers.favorite.home.noHistoey)}
    onRefresh={onRefresh}
  />
);

/**
 * Name and number get one line each in 60% of the width, so a long name is cut short rather than
 * pushing the kind on the right out of the card.
 */
function FavoriteCard({favorite, onPress}: {favorite: FavoriteEntry; onPress: () => void}) {
  const {favoriteName, favoriteNumber, typename} = favorite;
  return (
    <Button onPress={onPress} style={[s.flx_row, s.aic, s.bg_white, s.ba, s.ph2, s.pv2, cardLook()]}>
      <View style={{width: '60%'}}>
        <Text numberOfLines={1} style={[s.f4, s.b, {color: Colors.bravik}]}>
          {displayText(favoriteName)}
        </Text>
        <Text numberOfLines={1} style={[s.f5, {color: Colors.muted}]}>
          {favoriteNumber}
        </Text>
      </View>
      <Text numberOfLines={2} style={[s.f5, s.b, s.tr, s.flx_i, s.ml2]}>
        {typename}
      </Text>
    </Button>
  );
}
