/*
 * Shows one branch in full: picture, name, address, opening times, phone and, if one is set, the
 * bank's page. It takes no props but reads `selectedShop` from the store, so whoever opens it has
 * to choose the branch first, as ShopMain does with `shopInfo`.
 */
import {Image, type ImageSourcePropType, ScrollView, View} from 'react-native';
import {useSelector} from 'react-redux';
import {GradientNavBar} from '@/components/GradientNavBar';
import {ShopPicture} from '@/components/ShopPicture';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {settings} from '@/platform/settings';
import type {RootState} from '@/state/root';
import {Metrics, s} from '@/theme/styles';

const {label} = LocaleKeys.containers.shop_main;
/**
 * Stands in while no branch is chosen, so that the page draws with empty texts instead of failing
 * on a missing record. It lives outside the component, so the selector's fallback is the same
 * object on each render.
 */
const nothing = {title: '', address: '', phone: '', serviceDay: '', serviceTime: '', image: ''};

/** All that customers need to know about a branch. */
export function ShopDetail() {
  const shop = useSelector((state: RootState) => state.shop.selectedShop) ?? nothing;
  const token = useSelector((state: RootState) => state.profile.token);
  // The name is a heading only when there is one, or a screen reader would meet a heading without
  // words. The picture takes a third of the screen: 300 of a height of 900.
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar />
      <ScrollView tabIndex={0} style={s.flx_i}>
        <ShopPicture image={shop.image} token={token} style={{height: Metrics.screen.height / 3}} />
        <View style={[s.pa3, {gap: 12}]}>
          <Text role={shop.title ? 'heading' : undefined} style={[s.f3, s.b]}>
            {shop.title}
          </Text>
          <Text style={s.f5}>{`${translate(label.address)} : ${shop.address}`}</Text>
          <Text style={s.f5}>{`${translate(label.open)} : ${shop.serviceDay} ${shop.serviceTime}`}</Text>
          <Line icon={pictures.phoneIcon} text={shop.phone} />
          {settings.bankPage !== '' && <Line icon={pictures.webIcon} text={settings.bankPage} />}
        </View>
      </ScrollView>
    </View>
  );
}

const Line = ({icon, text}: {icon: ImageSourcePropType; text: string}) => (
  <View style={[s.flx_row, s.aic, {gap: 10}]}>
    <Image source={icon} style={{width: 22, height: 22}} />
    <Text style={[s.f5, s.flx_i]}>{text}</Text>
  </View>
);
