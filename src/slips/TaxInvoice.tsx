import {View} from 'react-native';
import type {TaxInvoice as Invoice} from '@/state/records';

export function TaxInvoice({invoice}: {invoice?: Invoice}) {
  if (!invoice) return null;
  return <View />;
}
