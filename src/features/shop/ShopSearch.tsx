/*
 * Filters the branches it is given by name, on the phone, without asking the server. Focus on the
 * field opens the panel of results, and the back button and the list button give way to a cancel
 * button until `close` is called. A chosen result goes to `onOpen`, and the caller decides what
 * happens with it.
 */
import {useRef, useState} from 'react';
import {FlatList, Image, View} from 'react-native';
import {BackItem} from '@/components/BackItem';
import {BankGradient} from '@/components/BankGradient';
import {Button} from '@/components/Button';
import {controlName} from '@/components/controlNames';
import {NavItem} from '@/components/NavItem';
import {Text} from '@/components/Text';
import {TextInput, type TextInputHandle} from '@/components/TextInput';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {BranchMarker} from '@/state/shop';
import {Metrics, s} from '@/theme/styles';

const {label, error} = LocaleKeys.containers.shop_main;

interface ShopSearchProps {
  shops: readonly BranchMarker[];
  onOpen: (shop: BranchMarker) => void;
}

/** The bar over the map. While a name is being looked for, the branches that have it hang below. */
export function ShopSearch({shops, onOpen}: ShopSearchProps) {
  const field = useRef<TextInputHandle>(null);
  const [isOpen, setOpen] = useState(false);
  const [term, setTerm] = useState('');
  // Blanks at the ends and capitals don't count: " Siam " looks for "siam" and finds "SIAM
  // Square". Blanks alone leave an empty text, which every title includes, so the panel then lists
  // all the branches.
  const wanted = term.trim().toLowerCase();
  const found = shops.filter(({title}) => title.toLowerCase().includes(wanted));

  const close = () => {
    // The panel opens on focus. If the field kept it, a later tap on the field would bring no new
    // focus and the panel would stay shut.
    field.current?.blur();
    // The term is kept, so the next opening shows the same results again.
    setOpen(false);
  };
  // The `zIndex` lets the panel lie over the map, which comes later in the page and would
  // otherwise be drawn on top. Taps are "handled" by the rows, so one tap chooses a branch while
  // the keyboard is still up. Rows are keyed by their place, since nothing here makes sure that
  // names differ.
  return (
    <View style={{zIndex: 1}}>
      <BankGradient style={[s.flx_row, s.aic, s.pt_statusbar, s.ph2, {gap: 8}]}>
        {!isOpen && <BackItem />}
        <TextInput
          ref={field}
          value={term}
          onChangeText={setTerm}
          onFocus={() => setOpen(true)}
          aria-label={translate(label.search)}
          placeholder={translate(label.search)}
          containerStyle={[s.flx_i, s.bg_white, s.ph2, s.mv1, {height: 44, borderRadius: 8}]}
        />
        {isOpen ? (
          <NavItem text={translate(label.cancel)} onPress={close} />
        ) : (
          <NavItem
            aria-label={controlName('shopList')}
            imageSource={pictures.listShopIcon}
            imageStyle={{width: 30, height: 30}}
            onPress={() => router.open(SceneKeys.shop.list, {type: 'push-or-pop'})}
          />
        )}
      </BankGradient>
      {isOpen && (
        <FlatList
          data={found}
          keyboardShouldPersistTaps="handled"
          keyExtractor={(_, place) => String(place)}
          renderItem={({item}) => <Result shop={item} onPress={() => onOpen(item)} />}
          ListEmptyComponent={
            <Text role="status" style={[s.f4, s.tc, s.pa3]}>
              {translate(error.no_shop)}
            </Text>
          }
          style={[styles.panel, {height: Metrics.screen.height / 2.7}]}
        />
      )}
    </View>
  );
}

const Result = ({shop, onPress}: {shop: BranchMarker; onPress: () => void}) => (
  <Button onPress={onPress} style={[s.flx_row, s.aic, s.ph3, s.pv2, styles.row]}>
    <Image source={pictures.logoOrvane} style={[s.rm_contain, {width: 36, height: 36}]} />
    <View style={s.flx_i}>
      <Text style={s.f5}>{shop.title}</Text>
      <Text numberOfLines={1} style={[s.f6, s.black_60]}>
        {shop.address}
      </Text>
    </View>
  </Button>
);

/**
 * The panel hangs from the lower edge of the bar and takes no room in the layout, so the map keeps
 * its size when the panel opens.
 */
const styles = {
  panel: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    backgroundColor: '#F4F7FC',
    boxShadow: '0 4px 8px rgba(8, 20, 48, 0.2)',
  },
  row: {gap: 12, borderBottomWidth: 1, borderColor: 'white'},
} as const;
