/*
 * Offers the ways of topping up as picture tiles, in titled rows that scroll sideways. The bank
 * tile depends on the card's activation flag in the profile slice, while the ATM tile is open to
 * everyone. Pressing a tile opens its scene through the router.
 */
import type {ReactNode} from 'react';
import {Image, type ImageSourcePropType, ScrollView, View} from 'react-native';
import {useSelector} from 'react-redux';
import {Button} from '@/components/Button';
import {cardLook} from '@/components/cardLook';
import {GradientNavBar} from '@/components/GradientNavBar';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {type LocaleKey, LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {RootState} from '@/state/root';
import {Metrics, s} from '@/theme/styles';

const {wallet, atm, top_up_account_bravik: account} = LocaleKeys.containers.topup;

/**
 * The title stands outside the scrolling row, so it stays in place while the tiles move. The
 * heading role announces it as such to screen readers.
 */
const Section = ({title, children}: {title: LocaleKey; children: ReactNode}) => (
  <View style={s.mt3}>
    <Text role="heading" style={[s.b, s.ph3]}>
      {translate(title)}
    </Text>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={s.pa3}>
      {children}
    </ScrollView>
  </View>
);

interface TileProps {
  name: LocaleKey;
  picture: ImageSourcePropType;
  /**
   * Counts as false when left out. It both blocks the button and changes the look of the tile and
   * its name.
   */
  disabled?: boolean;
  onPress: () => void;
}

function Tile({name, picture, disabled = false, onPress}: TileProps) {
  // The sizes all derive from a fifth of the screen's width: at 400 points the square is 80 wide,
  // the button 128 and the picture 64.
  const side = Metrics.screen.width / 5;
  return (
    <Button disabled={disabled} onPress={onPress} style={{width: 1.6 * side, gap: 8}}>
      <View
        style={[
          s.bg_white,
          s.aic,
          s.jcc,
          cardLook(),
          styles.tile,
          disabled && styles.disabled,
          {width: side, height: side},
        ]}
      >
        <Image source={picture} style={[s.rm_contain, {width: 0.8 * side, height: 0.8 * side}]} />
      </View>
      <Text style={[s.f6, disabled && s.black_60]}>{translate(name)}</Text>
    </Button>
  );
}

/** The ways to put money into the wallet. */
export function TopUpWallet() {
  const activated = useSelector((state: RootState) => state.profile.card_atm_activate);
  // The text '0' is truthy in JavaScript, so it needs a check of its own next to Boolean. A
  // missing flag, an empty one and '0' all give false; '1' gives true.
  const hasCard = Boolean(activated) && activated !== '0';
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar textTitle={translate(wallet.title)} />
      <ScrollView>
        <Section title={wallet.bank_gateway}>
          <Tile
            name={account.lable.bravik}
            picture={pictures.iconBravik}
            disabled={!hasCard}
            onPress={() => router.open(SceneKeys.topup.topupaccountbravik, {type: 'push-or-pop'})}
          />
        </Section>
        <Section title={wallet.another_gateway}>
          <Tile
            name={atm.title}
            picture={pictures.iconAtmPromptpay}
            onPress={() => router.open(SceneKeys.topup.topupatm, {type: 'push-or-pop'})}
          />
        </Section>
      </ScrollView>
    </View>
  );
}

/**
 * In the tile's style list disabled comes after tile, so its border width of 3 replaces the 1; in
 * the opposite order the thin border would win.
 */
const styles = {
  tile: {borderRadius: 12, borderWidth: 1},
  disabled: {opacity: 0.5, borderWidth: 3, borderColor: '#023CA7'},
};
