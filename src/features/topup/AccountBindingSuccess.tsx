import {Image, ScrollView, View} from 'react-native';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {Text} from '@/components/Text';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {s, sizes} from '@/theme/styles';

/** The end of binding a bank account: from now on it can top the wallet up. */
export const AccountBindingSuccess = () => (
  <View style={[s.flx_i, s.bg_white]}>
    <ScrollView contentContainerStyle={[s.flx_grow, s.aic, s.jcc, s.pa3]}>
      <Image source={pictures.iconAcceptOrg} style={[s.rm_contain, {width: sizes.w4, height: sizes.h4}]} />
      <Text role="heading" style={[s.f3, s.b, s.tc, s.mv3]}>
        ผูกบัญชีเรียบร้อยแล้ว
      </Text>
      <Image source={pictures.line} style={[s.rm_stretch, {width: '80%', height: 2}]} />
      <Text style={[s.tc, s.black_80, s.mt3]}>คุณสามารถเติมเงินจากบัญชีที่ได้เพิ่มไว้</Text>
    </ScrollView>
    <BottomGradientButton
      text="เติมเงิน"
      style={s.ma3}
      onPress={() => router.open(SceneKeys.topup.topupaccbravikmain, {type: 'push-or-pop'})}
    />
  </View>
);
