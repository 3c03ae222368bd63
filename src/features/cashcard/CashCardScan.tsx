import {View} from 'react-native';
import {GradientNavBar} from '@/components/GradientNavBar';
import {QRCodeScanView} from '@/components/QRCodeScanView';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {alert} from '@/platform/alert';
import {s} from '@/theme/styles';
import {decode} from '@/util/qrCode';

/** Reads the code on the back of a card. What stands on the card is typed on the next page, whatever the code says. */
export function CashCardScan() {
  const read = (text: string) => {
    router.open(SceneKeys.cashcard.info);
    if (text && decode(text).status === 0) {
      alert.show('ไม่พบข้อมูล', '', [{text: 'OK', onPress: router.back}]);
    }
  };
  return (
    <View style={s.flx_i}>
      <GradientNavBar leftButton textTitle="สแกน" />
      <QRCodeScanView onReadQRCode={read} redirect={() => {}} />
    </View>
  );
}
