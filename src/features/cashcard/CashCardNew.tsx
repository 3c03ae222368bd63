/*
 * Lists the steps for adding a card and leads to the terms page with the button at the bottom. It
 * holds no state and sends nothing; the binding itself starts further along the way.
 */
import {Image, View} from 'react-native';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {GradientNavBar} from '@/components/GradientNavBar';
import {ScrollBody} from '@/components/ScrollBody';
import {Text} from '@/components/Text';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {s, sizes} from '@/theme/styles';

/**
 * The lines are shown in this order, and their texts double as React keys, so no two may be equal.
 * The last entry has no number because it continues the sentence of step 6.
 */
const steps = [
  '1. เตรียม QR Code หลังบัตร',
  '2. Scan QR',
  '3. ใส่ OTP',
  '4. ตั้งรหัสผ่านเลข 6 หลัก',
  '5. ยืนยันรหัสผ่านอีกครั้ง',
  '6. ระบบจะส่ง SMS กลับเมื่อเปิดใช้งาน',
  'เสร็จสมบูรณ์',
];

/** What it takes to add a card. */
export const CashCardNew = () => (
  <View style={[s.flx_i, s.bg_white]}>
    <GradientNavBar backCashCard textTitle="บัตรเงินสด" />
    <ScrollBody tabIndex={0} contentContainerStyle={[s.flx_grow, s.pa3]}>
      <Image source={pictures.iconNewCashCard} style={[s.asc, s.rm_contain, {width: sizes.w4, height: sizes.h4}]} />
      <Text role="heading" aria-level={2} style={[s.f4, s.b, s.tc, s.mv3]}>
        การเพิ่มบัตรเงินสด
      </Text>
      <View style={[s.asc, {gap: 8}]}>
        {steps.map(step => (
          <Text key={step}>{step}</Text>
        ))}
      </View>
    </ScrollBody>
    <BottomGradientButton
      style={s.ma3}
      text="เริ่มผูกบัตรเงินสด"
      onPress={() => router.open(SceneKeys.cashcard.termCondition)}
    />
  </View>
);
