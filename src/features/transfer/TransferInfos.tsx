/*
 * Shows one of three transfer forms under tabs, each paired with the movement and the clearing
 * action that the host around it needs. The forms raise `transfer.showmodal`, which is read here
 * to hold the tabs still and in `TransferHost` to ask for confirmation. A change of tab clears the
 * transfer state first, and entering the bank tab opens its terms.
 */
import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {TabView} from '@/components/TabView';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import type {RootState} from '@/state/root';
import {TransferActions} from '@/state/transfer';
import {BankTerms} from './BankTerms';
import {movements} from './movements';
import {TransferBulkPaymentInfo} from './TransferBulkPaymentInfo';
import {TransferEwallet} from './TransferEwallet';
import {TransferHost} from './TransferHost';
import {TransferPromptPay} from './TransferPromptPay';

const texts = LocaleKeys.containers.home.wallet.transfer;

const walletTab = {
  title: texts.orvane,
  Form: TransferEwallet,
  movement: movements.wallet,
  /** Empties the form. */
  clear: () => TransferActions.transferEwalletClear(true),
};
const promptPayTab = {
  title: texts.promptpay,
  Form: TransferPromptPay,
  movement: movements.promptPay,
  clear: () => TransferActions.transferPromptPayClear(true),
};
const bankTab = {
  title: texts.bank_account,
  Form: TransferBulkPaymentInfo,
  movement: movements.bank,
  clear: TransferActions.transferBulkPaymentClear,
};
/**
 * The order here is the order of the tabs, and `index` counts in it.
 */
const tabs = [walletTab, promptPayTab, bankTab];

/** Sends money to somebody: one tab for each way to name the payee. */
export function TransferInfos() {
  const dispatch = useDispatch();
  const confirming = useSelector((state: RootState) => state.transfer.showmodal);
  const showsTerms = useSelector((state: RootState) => state.transfer.openTermCon);
  const isFetching = useSelector((state: RootState) => state.progress.fetching);
  const [index, setIndex] = useState(0);
  const tab = tabs[index] ?? walletTab;
  const {Form, movement, clear} = tab;

  const choose = (next: number) => {
    // A change of tab clears the transfer, which must not happen while a request runs or a
    // confirmation is up.
    if (isFetching || confirming) return;
    dispatch(TransferActions.transferClear());
    // Going to index 2 gives true and opens the terms; going to 0 or 1 gives false.
    dispatch(TransferActions.transferBulkPaymentOpenTermCon(tabs[next] === bankTab));
    setIndex(next);
  };

  return (
    <TransferHost movement={movement} clear={clear}>
      <TabView titles={tabs.map(({title}) => translate(title))} index={index} onIndexChange={choose}>
        <Form />
      </TabView>
      <BankTerms
        isOpen={showsTerms && tab === bankTab}
        onClose={() => dispatch(TransferActions.transferBulkPaymentOpenTermCon(false))}
      />
    </TransferHost>
  );
}
