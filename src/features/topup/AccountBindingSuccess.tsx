import {DonePage} from '@/components/DonePage';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';

/** The end of binding a bank account: from now on it can top the wallet up. */
export const AccountBindingSuccess = () => (
  <DonePage
    title="ผูกบัญชีเรียบร้อยแล้ว"
    lines={['คุณสามารถเติมเงินจากบัญชีที่ได้เพิ่มไว้']}
    button="เติมเงิน"
    onPress={() => router.open(SceneKeys.topup.topupaccbravikmain, {type: 'push-or-pop'})}
  />
);
