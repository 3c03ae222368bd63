/*
 * Lets the user choose one package from the operator's categories and asks for its price before
 * the info scene opens. The categories are taken from the store once, at the first render. Two
 * indexes then decide everything: `category` selects the packages that are listed, and `chosen`
 * the offer among them. The button reads the offer from both at the moment of the press. A
 * separate box shows the full name of an offer without changing the choice.
 */
import {useState} from 'react';
import {Image, ScrollView, StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import {Button} from '@/components/Button';
import {CardList} from '@/components/CardList';
import {Choice, Choices} from '@/components/Choices';
import {FittedText} from '@/components/FittedText';
import {fitting} from '@/components/fitting';
import {ModalBox} from '@/components/ModalBox';
import {RadioMark} from '@/components/RadioMark';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {openScene} from '@/navigation/router';
import {window} from '@/platform/window';
import {BillpaymentActions, type InternetPackage} from '@/state/billpayment';
import type {RootState} from '@/state/root';
import {Colors} from '@/theme/colors';
import {Metrics, s, sizes} from '@/theme/styles';
import {AlertUtils} from '@/util/device/alertUtils';
import {toText} from '@/util/formatter';
import {showAmount} from '@/util/money';
import {listed} from '@/util/objectUtils';
import {useRequest} from '@/workflow/useRequest';
import {OperatorPage} from './OperatorPage';
import type {PackageSale} from './products';

interface PackageChoiceProps {
  product: PackageSale;
  menu_title: string;
  account_no: string;
}

/** Which of the operator's packages a number gets. */
export function PackageChoice({product, menu_title, account_no}: PackageChoiceProps) {
  // Another operator's packages may still arrive in the same place.
  const [categories] = useState(listed(useSelector((state: RootState) => state.billpayment.list_package)));
  const {ask} = useRequest(BillpaymentActions.BillpaymentClearSuccess);
  // An index and not a name, since two categories may be named alike.
  const [category, setCategory] = useState(0);
  // Counts within the open category only, so it means nothing once another one is shown.
  const [chosen, setChosen] = useState(0);
  const [explained, setExplained] = useState<InternetPackage>();
  // Kept apart from `explained`, so that the text stays in the box while it closes. The offer is
  // dropped only when the box reports that it has closed.
  const [explains, setExplains] = useState(false);
  const packages = listed(categories[category]?.packages);
  // Four tabs fill the width and further ones scroll. On a screen 400 wide a tab has 100, which
  // leaves 90 for the name after `TAB_EDGES`. Without categories the font size below becomes
  // Infinity, as the minimum of nothing, but then no tab is drawn with it.
  const tabWidth = Metrics.screen.width / 4;
  // Larger letters cut no name that can be read whole in the usual ones.
  const fontSize = Math.max(
    sizes.f5 / Math.max(1, window.textScale()),
    Math.min(...categories.map(({name}) => fitting(name, tabWidth - TAB_EDGES, sizes.f5))),
  );

  const open = (place: number) => {
    // A category without packages does not open: the tab and the choice stay as they were.
    if (listed(categories[place]?.packages).length === 0) return;
    setCategory(place);
    // With the third offer chosen, index 2 would carry over to the new category and pick an offer
    // the user never touched, or none if it has only two.
    setChosen(0);
  };
  const goOn = () => {
    // Undefined when the open category has no packages, as can happen with the first one, which is
    // shown without passing through `open`. The user is then told so and no request goes out.
    const offer = packages[chosen];
    if (!offer) return AlertUtils.alertWithoutCancel(translate(LocaleKeys.label.warning.incomplete_information));
    const {total_pay, package_id, vat} = offer;
    // Fields missing from the offer are sent as 0: a package with a price but no `vat` goes out
    // with a tax of 0. The info scene opens from the callback, not at the press.
    ask(product.price(account_no, total_pay || 0, package_id || 0, vat || 0), () => openScene(product.scenes.info));
  };

  // The button for the details stands beside the `Choice` and not inside it, so reading about an
  // offer does not choose it.
  const drawOffer = (offer: InternetPackage, place: number) => {
    const isChosen = place === chosen;
    return (
      <View style={[s.flx_row, s.aic, styles.offer]}>
        <Choice isChosen={isChosen} onPress={() => setChosen(place)} style={[s.flx_i, s.flx_row, s.aic, styles.parts]}>
          <RadioMark isChosen={isChosen} />
          <View style={styles.price}>
            <FittedText style={[s.f4, s.fw6, s.tc]}>{showAmount(offer.total_pay)}</FittedText>
            <Text style={[s.f6, s.tc, styles.unit]}>{translate(LocaleKeys.label.often.baht)}</Text>
          </View>
          <Text style={[s.f5, s.flx_i]}>{offer.short_desc}</Text>
          <View>
            <Text style={[s.f5, s.fw6, s.tc]}>{toText(offer.validity)}</Text>
            <Text style={[s.f6, s.tc, styles.unit]}>{translate(product.unit)}</Text>
          </View>
        </Choice>
        <Button
          aria-label={translate(LocaleKeys.label.often.detail)}
          onPress={() => {
            // Set together with the flag, so the box has its text from the first frame.
            setExplained(offer);
            setExplains(true);
          }}
          style={s.aic}
        >
          <Image source={pictures.icTriangle} style={[s.rm_contain, triangle()]} />
        </Button>
      </View>
    );
  };

  // The list is keyed by the category: another tab builds it anew, and it does not keep the scroll
  // position of the last one.
  return (
    <OperatorPage title={product.title} logo={product.logo} menuTitle={menu_title} account={account_no} onNext={goOn}>
      <ScrollView horizontal style={styles.tabs} contentContainerStyle={[s.flx_grow, s.jcc]}>
        <Choices role="tablist" style={s.flx_row}>
          {categories.map(({name}, place) => (
            <Choice
              // biome-ignore lint/suspicious/noArrayIndexKey: the operator may name two groups alike
              key={place}
              isChosen={place === category}
              onPress={() => open(place)}
              style={[styles.tab, {width: tabWidth}, place === category && styles.chosenTab]}
            >
              <Text numberOfLines={1} style={[s.tc, {fontSize}, place === category && s.white]}>
                {name}
              </Text>
            </Choice>
          ))}
        </Choices>
      </ScrollView>
      <Choices role="radiogroup" style={s.flx_i}>
        <CardList
          key={category}
          dense
          overButton
          items={packages}
          renderItem={drawOffer}
          emptyText={translate(LocaleKeys.containers.merchant.main.label.no_history)}
        />
      </Choices>
      <Text style={[s.f6, s.ph3, s.pt2, styles.unit]}>
        {translate(LocaleKeys.containers.bill_pay.mobile_bill.label.vat_include)}
      </Text>
      <ModalBox
        aria-label={translate(LocaleKeys.label.often.detail)}
        isOpen={explains}
        onClose={() => setExplains(false)}
        onClosed={() => setExplained(undefined)}
      >
        <Text style={[s.f4, s.tc, s.pa3]}>{explained?.name}</Text>
        <Button onPress={() => setExplains(false)} style={styles.done}>
          <Text style={[s.f4, s.fw6, s.tc, s.dark_blue]}>{translate(LocaleKeys.button.done)}</Text>
        </Button>
      </ModalBox>
    </OperatorPage>
  );
}

/** The frame and the room beside the name, on both sides. */
const TAB_EDGES = 10;

/**
 * A function, so the screen's height is read at each drawing, while the styles below are computed
 * once on loading. A height of 800 gives a side of 16.
 */
const triangle = () => ({width: Metrics.screen.height / 50, height: Metrics.screen.height / 50});

/**
 * The border of 1 and the padding of 4 on each side of `tab` add up to the 10 of `TAB_EDGES`.
 * Change them together, or the font size is reckoned for the wrong width.
 */
const styles = StyleSheet.create({
  tabs: {flexGrow: 0, marginTop: 8},
  tab: {minHeight: 44, borderWidth: 1, borderColor: Colors.bravik, paddingHorizontal: 4},
  chosenTab: {backgroundColor: Colors.bravik},
  offer: {borderBottomWidth: 1, borderColor: Colors.line, paddingLeft: 16},
  parts: {gap: 12, paddingVertical: 8},
  price: {width: 84},
  unit: {color: Colors.muted},
  done: {borderTopWidth: 1, borderColor: Colors.line, paddingVertical: 10},
});
