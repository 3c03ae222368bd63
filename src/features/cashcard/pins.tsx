/*
 * Gathers the pages where a PIN is typed: checking the wallet's PIN, reporting a loss, and
 * choosing a card PIN in two steps. The choosing pages dispatch CashcardStorePin, and the
 * confirming pages compare against state.cashcard.pin, so a confirming page needs its choosing
 * page before it.
 */
import {useDispatch, useSelector} from 'react-redux';
import {PINLayout} from '@/components/PINLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {ConfirmPINPage} from '@/shared/pin/ConfirmPINPage';
import {NewPINPage} from '@/shared/pin/NewPINPage';
import {usePINRequest} from '@/shared/pin/usePINRequest';
import {CashcardActions} from '@/state/cashcard';
import type {RootState} from '@/state/root';

const {cashcard} = SceneKeys;
const {mismatched} = LocaleKeys.error.pin;

const walletPin = {
  leftButton: true,
  title: 'รหัสผ่าน',
  textTitle: 'รหัสผ่านวอลเลท',
  textRequire: 'กรุณาใส่รหัสผ่าน',
};
const cardPin = {
  leftButton: true,
  title: 'ตั้งรหัสบัตรเงินสด',
  textTitle: 'รหัสบัตรเงินสด',
  textRequire: 'กรุณาใส่บัตรเงินสด',
};
/**
 * Built on cardPin, so a change to the title or the back button there shows here as well.
 */
const cardPinAgain = {
  ...cardPin,
  textTitle: 'รหัสบัตรเงินสดอีกครั้ง',
  textRequire: 'กรุณาใส่รหัสบัตรเงินสด',
};

/** Leads on when the digits are the wallet's PIN. */
function WalletPIN({onAccepted}: {onAccepted: () => void}) {
  const {ask, pad} = usePINRequest([{text: translate(mismatched)}]);
  // Only the check is sent here; what follows an accepted PIN is left to the caller.
  const check = (pin: string) => ask(CashcardActions.CashcardVerifyPinRequest(pin), onAccepted);
  return <PINLayout {...walletPin} {...pad} onChangePIN={check} />;
}

/** Before the card is given up for a new one. */
export const CashCardPin = () => (
  <WalletPIN onAccepted={() => router.open(cashcard.cancelSuccess, {type: 'replace'})} />
);

/** Before the card gets another PIN. */
export const ChangePin = () => <WalletPIN onAccepted={() => router.open(cashcard.cancalChangePinSuccess)} />;

/** Reports the loss that the form before has told. */
export function LostPin() {
  const dispatch = useDispatch();
  const {ask, isSending, pad} = usePINRequest();
  const report = (pin: string) => {
    // Must come before the dispatch, so that digits typed during a running request do not replace
    // the stored PIN.
    if (isSending()) return;
    // The request action carries no data, so the PIN has to be in the store before ask; the worker
    // reads it there with the date and phone number from LostInfo, and empties it afterwards.
    dispatch(CashcardActions.CashcardStoreLostPin(pin));
    ask(CashcardActions.CashcardLostRequest(), () => router.open(cashcard.lostSuccess));
  };
  return <PINLayout {...walletPin} {...pad} onChangePIN={report} />;
}

export const CashCardCreatePinATM = () => (
  <NewPINPage {...cardPin} keep={CashcardActions.CashcardStorePin} next={cashcard.confirmPinATM} />
);

/**
 * The request's worker takes the PIN from the store through getInitalPin and not from the action,
 * so the stored PIN must stay in place until the request is sent.
 */
export const CashCardConfrimPinATM = () => (
  <ConfirmPINPage
    {...cardPinAgain}
    mismatch={mismatched}
    pin={useSelector((state: RootState) => state.cashcard.pin)}
    request={CashcardActions.CashcardInitialPin}
    onDone={() => router.open(cashcard.createPinATMSuccess)}
  />
);

export const CreateChangePin = () => (
  <NewPINPage {...cardPinAgain} anyPIN keep={CashcardActions.CashcardStorePin} next={cashcard.confirmChangePin} />
);

/**
 * Unlike the first PIN's request, this one's worker sends the PIN carried by the action itself.
 */
export const ConfirmChangePin = () => (
  <ConfirmPINPage
    {...cardPin}
    mismatch={mismatched}
    pin={useSelector((state: RootState) => state.cashcard.pin)}
    request={CashcardActions.CashcardChangePinRequest}
    onDone={() => router.open(cashcard.changePinSuccess)}
  />
);
