/*
 * Shows a bank's picture beside its name, Thai for the locale `TH` and English for any other.
 */
import {Image, View} from 'react-native';
import {serverAddress} from '@/api/client';
import {getCurrentLocale} from '@/i18n/locale';
import type {Bank} from '@/state/records';
import {Metrics, s} from '@/theme/styles';
import {Text} from './Text';

/** A bank's picture and name. */
export function BankName({bank}: {bank: Omit<Bank, 'bankCode'>}) {
  // A screen 900 high gives a square of 60. The square stays when a bank has no picture, so names
  // in a list line up.
  const size = Metrics.screen.height / 15;
  return (
    <>
      <View style={{width: size, height: size}}>
        {bank.url && (
          <Image source={{uri: serverAddress(bank.url)}} style={[s.flx_i, s.rm_contain, {borderRadius: 10}]} />
        )}
      </View>
      <Text style={[s.f4, s.fw6, s.flx_i, s.ml3]}>
        {getCurrentLocale() === 'TH' ? bank.bankNameTH : bank.bankNameEN}
      </Text>
    </>
  );
}
