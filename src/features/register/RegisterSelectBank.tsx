import {useCallback, useEffect} from 'react';
import {Image, ScrollView, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {serverAddress} from '@/api/client';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {Button} from '@/components/Button';
import {controlName} from '@/components/controlNames';
import {GradientNavBar} from '@/components/GradientNavBar';
import {Text} from '@/components/Text';
import {getCurrentLocale, translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {Bank} from '@/state/records';
import {RegisterActions} from '@/state/register';
import type {RootState} from '@/state/root';
import {Metrics, s} from '@/theme/styles';
import {useRequest} from '@/workflow/useRequest';

/** The customer has no account at another bank. */
const noBank: Bank = {bankCode: '0', bankNameTH: '- ไม่มี -', bankNameEN: '- None -', url: ''};

function BankRow({bank, onPress}: {bank: Bank; onPress: () => void}) {
  const size = Metrics.screen.height / 15;
  const picture = bank.url ? serverAddress(bank.url) : undefined;
  return (
    <Button onPress={onPress} style={[s.flx_row, s.aic, s.pv2, s.bb, {borderColor: '#E3E7EF'}]}>
      <View style={{width: size, height: size}}>
        {picture && <Image source={{uri: picture}} style={[s.flx_i, s.rm_contain, {borderRadius: 10}]} />}
      </View>
      <Text style={[s.f4, s.flx_i, s.ml3]}>{getCurrentLocale() === 'TH' ? bank.bankNameTH : bank.bankNameEN}</Text>
    </Button>
  );
}

/** Asks where else the customer has an account. */
export function RegisterSelectBank() {
  const dispatch = useDispatch();
  const banks = useSelector((state: RootState) => state.register.bankList);
  const {outcome, send} = useRequest();
  const load = useCallback(() => send(RegisterActions.registerBankListRequest()), [send]);
  useEffect(load, [load]);

  const choose = ({bankCode, bankNameTH, bankNameEN}: Bank) => {
    dispatch(RegisterActions.registerSaveBank(bankCode, bankNameTH, bankNameEN));
    router.leave(SceneKeys.register.registerSelectBank);
  };

  // What an earlier visit has left in the store is not shown.
  const rows = outcome.kind === 'done' && banks.length > 0 ? [noBank, ...banks] : [];
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton textTitle={translate(LocaleKeys.containers.register.bank.title)} />
      <ScrollView contentContainerStyle={[s.flx_grow, s.ph3, s.pb3]}>
        {rows.map((bank, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the server may name a bank twice
          <BankRow key={place} bank={bank} onPress={() => choose(bank)} />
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
