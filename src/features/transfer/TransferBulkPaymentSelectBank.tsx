import {useCallback, useEffect} from 'react';
import {ScrollView, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {Button} from '@/components/Button';
import {controlName} from '@/components/controlNames';
import {GradientNavBar} from '@/components/GradientNavBar';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {Bank} from '@/state/records';
import type {RootState} from '@/state/root';
import {TransferActions} from '@/state/transfer';
import {s} from '@/theme/styles';
import {useRequest} from '@/workflow/useRequest';
import {BankName} from './BankName';

/** The banks that money can be sent to. */
export function TransferBulkPaymentSelectBank() {
  const dispatch = useDispatch();
  const banks = useSelector((state: RootState) => state.transfer.listBank);
  const {outcome, send} = useRequest(TransferActions.transferClearSuccess);
  const load = useCallback(() => send(TransferActions.transferBulkPaymentListBank()), [send]);
  useEffect(load, [load]);

  const choose = ({bankNameTH, bankNameEN, bankCode, url}: Bank) => {
    dispatch(TransferActions.transferClearSuccess());
    dispatch(
      TransferActions.transferBulkPaymentSaveBank.from({
        bulkBankNameTH: bankNameTH,
        bulkBankNameEN: bankNameEN,
        bulkBankCode: bankCode,
        bulkBankURL: url,
      }),
    );
    router.leave(SceneKeys.transfer.transferBulkPaymentSelectBank);
  };

  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton textTitle={translate(LocaleKeys.containers.home.wallet.transfer_bulk_payment.title)} />
      <ScrollView contentContainerStyle={[s.flx_grow, s.ph3, s.pb3]}>
        {outcome.kind === 'done' &&
          banks.map((bank, place) => (
            <Button
              // biome-ignore lint/suspicious/noArrayIndexKey: the server may name a bank twice
              key={place}
              onPress={() => choose(bank)}
              style={[s.flx_row, s.aic, s.pv2, s.bb, {borderColor: '#E3E7EF'}]}
            >
              <BankName bank={bank} />
            </Button>
          ))}
        {outcome.kind === 'failed' && (
          <View style={[s.flx_i, s.jcc]}>
            <Text role="alert" style={[s.f4, s.tc, s.mb3]}>
              {outcome.message}
            </Text>
            <BottomGradientButton text={controlName('tryAgain')} onPress={load} />
          </View>
        )}
      </ScrollView>
    </View>
  );
}
