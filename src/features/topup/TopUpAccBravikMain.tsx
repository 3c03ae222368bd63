import {useEffect, useRef, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {BankGradient} from '@/components/BankGradient';
import {GradientNavBar} from '@/components/GradientNavBar';
import {TabView} from '@/components/TabView';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {MovementSheet} from '@/shared/payment/MovementSheet';
import type {Movement} from '@/shared/payment/movement';
import type {RootState} from '@/state/root';
import {TopupActions} from '@/state/topup';
import {TransferActions} from '@/state/transfer';
import {s} from '@/theme/styles';
import {bankTopup} from './bankTopup';
import {TopUpAccountBravik} from './TopUpAccountBravik';

const AMOUNT = '1000.00';

/** As any other top-up from the account, offered to an example customer. */
const example = {
  ...bankTopup,
  sheet: () => ({type: 'TOPUP', payer_name: 'ชื่อ นามสกุล', payer_wallet: '000-0-00000-0', total: AMOUNT}),
} satisfies Movement;

/** The form for a top-up from the bank account, as one tab of a page that has room for more. */
export function TopUpAccBravikMain() {
  const dispatch = useDispatch();
  const asked = useSelector((state: RootState) => state.transfer.showmodal);
  const wasAsked = useRef(asked);
  const [confirming, setConfirming] = useState(false);
  useEffect(() => {
    // Only what is asked while the page is open concerns it.
    if (asked && !wasAsked.current) {
      dispatch(TransferActions.showmodalTransfer(false));
      setConfirming(true);
    }
    wasAsked.current = asked;
  }, [dispatch, asked]);

  const close = () => setConfirming(false);
  const confirm = () => {
    dispatch(TransferActions.transferClearSuccess());
    // What the sheet shows is what moves, not what was last entered in the form.
    dispatch(TopupActions.topupStoreInfo(AMOUNT, ''));
    close();
  };
  return (
    <BankGradient style={s.flx_i}>
      <GradientNavBar leftButton textTitle={translate(LocaleKeys.containers.topup.top_up_account_bravik.title)} />
      <TabView titles={['']} index={0} onIndexChange={() => {}} indicatorStyle={[s.bg_white, {height: 1}]}>
        <TopUpAccountBravik />
      </TabView>
      <MovementSheet movement={example} confirming={confirming} onClose={close} onConfirm={confirm} />
    </BankGradient>
  );
}
