/*
 * Explains in three swipeable pages how a card is added. ViewPager takes the entries of the list
 * one at a time for renderPage and passes its paging state to the indicator. The page has no
 * button of its own for going on; the skip action in the navigation bar serves that purpose.
 */
import {Image, View} from 'react-native';
import {GradientNavBar} from '@/components/GradientNavBar';
import {Text} from '@/components/Text';
import {ViewPager} from '@/components/ViewPager';
import {ViewPagerIndicator} from '@/components/ViewPagerIndicator';
import {pictures} from '@/img/pictures';
import {NavActions} from '@/navigation/NavActions';
import {s} from '@/theme/styles';

/**
 * The order here is the order of the pages. Another entry needs no change below, as renderPage
 * uses nothing but the picture and the caption.
 */
const pages = [
  {picture: pictures.iconCardTutorial, caption: 'Scan QR Code หลังบัตรเงินสด'},
  {picture: pictures.iconMobilePhone, caption: 'กรอกหมายเลข OTP ที่ได้รับพร้อมตั้งรหัสผ่าน'},
  {picture: pictures.iconMessage, caption: 'ระบบส่ง SMS เมื่อเปิดใช้งานเสร็จสมบูรณ์'},
];

/** Shows how a card is added. */
export const CashCardTutorial = () => (
  <View style={[s.flx_i, s.bg_white]}>
    <GradientNavBar leftButton showSkip skipTo={NavActions.skipToScanCardAction} textTitle="บัตรเงินสด" />
    <Text role="heading" aria-level={2} style={[s.f4, s.b, s.tc, s.ph3, s.mt3]}>
      ขั้นตอนการเพิ่มบัตรเงินสด
    </Text>
    <ViewPager
      style={s.flx_i}
      dataSource={pages}
      renderPage={({picture, caption}) => (
        <View style={[s.flx_i, s.aic, s.ph4]}>
          <Image source={picture} style={[s.flx_i, s.rm_contain, s.mv3, {width: '100%'}]} />
          <Text style={[s.f4, s.tc]}>{caption}</Text>
        </View>
      )}
      indicatorStyle={[s.aic, s.pv3]}
      renderPageIndicator={state => <ViewPagerIndicator {...state} />}
    />
  </View>
);
