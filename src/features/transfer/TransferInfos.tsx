import {useEffect, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {NotYet} from '@/components/NotYet';
import {TabView} from '@/components/TabView';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {FormHost} from '@/shared/payment/FormHost';
import {FavoriteActions} from '@/state/favorite';
import type {RootState} from '@/state/root';
import {TransferActions} from '@/state/transfer';
import {movements} from './movements';
import {TransferEwallet} from './TransferEwallet';

const texts = LocaleKeys.containers.home.wallet.transfer;

const walletTab = {
  title: texts.orvane,
  Form: TransferEwallet,
  movement: movements.wallet,
  /** Empties the form. */
  clear: () => TransferActions.transferEwalletClear(true),
};
const tabs = [
  walletTab,
  {...walletTab, title: texts.promptpay, Form: NotYet},
  {...walletTab, title: texts.bank_account, Form: NotYet},
];

/** Sends money to somebody: one tab for each way to name the payee. */
export function TransferInfos() {
  const dispatch = useDispatch();
  const confirming = useSelector((state: RootState) => state.transfer.showmodal);
  const isFetching = useSelector((state: RootState) => state.progress.fetching);
  const [index, setIndex] = useState(0);
  const {Form, movement, clear} = tabs[index] ?? walletTab;

  const close = () => dispatch(TransferActions.showmodalTransfer(false));
  const choose = (next: number) => {
    if (isFetching || confirming) return;
    dispatch(TransferActions.transferClear());
    setIndex(next);
  };
  const confirm = () => {
    close();
    dispatch(FavoriteActions.favoriteClearNumber());
    dispatch(clear());
  };

  useEffect(() => {
    dispatch(TransferActions.showmodalTransfer(false));
    dispatch(FavoriteActions.favoriteClearNumber());
  }, [dispatch]);

  return (
    <FormHost movement={movement} confirming={confirming} onClose={close} onConfirm={confirm}>
      <TabView titles={tabs.map(({title}) => translate(title))} index={index} onIndexChange={choose}>
        <Form />
      </TabView>
    </FormHost>
  );
}
