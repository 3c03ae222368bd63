import {useState} from 'react';
import {Image, StyleSheet} from 'react-native';
import {Button} from '@/components/Button';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {s} from '@/theme/styles';

/** Adds the payee to the favourites; `untick` takes the tick back when that was refused. */
export type AddFavorite = (untick: () => void) => void;

/** Adds the payee to the favourites, once: a ticked box stays ticked. */
export function FavoriteBox({onPress}: {onPress: AddFavorite}) {
  const [ticked, setTicked] = useState(false);
  const tick = () => {
    setTicked(true);
    onPress(() => setTicked(false));
  };
  return (
    <Button disabled={ticked} onPress={tick} pressedStyle={{}} style={styles.box}>
      <Image source={ticked ? pictures.iconAccept : pictures.iconUnaccept} style={styles.picture} />
      <Text style={[s.f5, s.accent]}>{translate(LocaleKeys.containers.home.wallet.slip.add_favorite)}</Text>
    </Button>
  );
}

const styles = StyleSheet.create({
  box: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8, minHeight: 44},
  picture: {width: 24, height: 24},
});
