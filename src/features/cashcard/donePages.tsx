/*
 * Shows the closing page of each card process, built on DonePage with a title, a few lines and one
 * button. Where the process is over, the button resets navigation to the main page; where a step
 * remains, it opens that step instead. None of these pages touches the store, so whatever they
 * announce must have been done before they open.
 */
import {DonePage} from '@/components/DonePage';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';

const {cashcard, main} = SceneKeys;

/**
 * Spread into the pages that end a process, so that they share both the button's text and the
 * reset.
 */
const leave = {button: 'เสร็จสิ้น', onPress: () => router.open(main, {type: 'reset'})};
const withdraw = ['คุณสามารถถอนเงินด้วย', 'บัตรเงินสดที่ตู้ ATM ทั่วไป'];

export const SuspendSuccess = () => (
  <DonePage title="บัตรถูกระงับเรียบร้อยแล้ว" lines={['คุณสามารถเปิดใช้งานบัตร', 'ได้อีกครั้ง โดยกด "เปิดใช้งานบัตร"']} {...leave} />
);

export const ActivateSuccess = () => <DonePage title="เปิดใช้งานบัตรเรียบร้อยแล้ว" lines={withdraw} {...leave} />;

export const CashCardNewSuccess = () => (
  <DonePage
    title="ผูกบัตรเงินสดเรียบร้อยแล้ว"
    lines={['กรุณาตั้งรหัสบัตรเงินสด', 'สำหรับใช้กดเงินจาก ATM']}
    button="ตั้งรหัสบัตรเงินสด"
    onPress={() => router.open(cashcard.createPinATM)}
  />
);

export const CashCardCreatePinATMSuccess = () => <DonePage title="ตั้งรหัสบัตรเรียบร้อยแล้ว" lines={withdraw} {...leave} />;

/**
 * Uses 'replace', so the page for adding a card takes the place of this one.
 */
export const CashCardCancel = () => (
  <DonePage
    title="คุณได้ยกเลิกบัตรเรียบร้อยแล้ว"
    lines={['กรุณาลงทะเบียนบัตรใหม่']}
    button="เสร็จสิ้น"
    onPress={() => router.open(cashcard.new, {type: 'replace'})}
  />
);

export const CancelPinSuccess = () => (
  <DonePage
    picture={pictures.iconLock}
    title="ยกเลิกรหัสผ่านเรียบร้อยแล้ว"
    lines={['กรุณาตั้งรหัสผ่านใหม่']}
    button="ตั้งรหัสบัตรเงินสดใหม่"
    onPress={() => router.open(cashcard.createChangePin)}
  />
);

export const ChangePinSuccess = () => <DonePage title="เปลี่ยนรหัสบัตรเรียบร้อย" lines={withdraw} {...leave} />;

/**
 * The button's text must come after the spread to win over the one in leave; the press is still
 * the reset to the main page.
 */
export const LostSuccess = () => (
  <DonePage
    title={'คุณได้แจ้งบัตรหายและ\nยกเลิกบัตรเรียบร้อยแล้ว'}
    lines={['คุณสามารถซื้อบัตรเงินสดได้ตาม', 'สาขาธนาคารBravikทั่วประเทศ']}
    {...leave}
    button="ลงทะเบียนบัตรใหม่"
  />
);
