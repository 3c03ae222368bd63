/*
 * Shows payer, payee, amount, fee and note from the payToMerchant slice and waits for the bottom
 * button. The page changes nothing in the slice: PayToMerchantInfo has to dispatch the sum and the
 * note before it opens this scene. What a press leads to is laid down in merchantPayment, which
 * useConfirm receives.
 */
import {View} from 'react-native';
import {useSelector} from 'react-redux';
import {BackgroundView} from '@/components/BackgroundView';
import {ColumnContainerText, HeaderContainer, RowContainerTextList, TwoSectionHeader} from '@/components/layout';
import {ScrollBody} from '@/components/ScrollBody';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {useConfirm} from '@/shared/payment/useConfirm';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {displayText} from '@/util/displayText';
import {formatWalletID} from '@/util/formatter';
import {showAmount} from '@/util/money';
import {merchantPayment} from './merchantPayment';

/**
 * Only the keys are picked at load; translate runs at each render.
 */
const {section, label, confirm} = LocaleKeys.containers.payToMerchant;
const {input} = LocaleKeys;

/** Step 2 of paying a merchant by the server's quote: what is about to happen, before the PIN sets it going. */
export function PayToMerchantConfirm() {
  const payment = useSelector((state: RootState) => state.payToMerchant);
  // The same movement object serves the form in PayToMerchantBillPayment, so a change to it
  // reaches both ways of paying.
  const pay = useConfirm(merchantPayment);
  // The gray ground alternates, starting with the first row: a row added in between shifts the
  // flags of those after it.
  const rows = [
    {
      bgGray: true,
      label: translate(label.from_wallet),
      value: displayText(payment.payer_name),
      value2: formatWalletID(payment.payer_wallet),
    },
    {
      label: translate(label.to_merchant),
      value: displayText(payment.payee_name),
      value2: formatWalletID(payment.payee_wallet),
    },
    {bgGray: true, label: translate(input.amount.label), value: showAmount(payment.amount)},
    {label: translate(input.fee.label), value: showAmount(payment.fee)},
  ];
  return (
    <View style={[s.flx_i, s.pt_navbar]}>
      <BackgroundView showBottomButton bottomButtonText={translate(confirm.button.bottom)} bottomButtonOnPress={pay}>
        <TwoSectionHeader index={2} text1={translate(section[0])} text2={translate(section[1])} />
        <ScrollBody>
          <HeaderContainer header={translate(confirm.header)}>
            <RowContainerTextList list={rows} />
            <ColumnContainerText label={translate(input.note.label)} value={displayText(payment.note)} />
          </HeaderContainer>
        </ScrollBody>
      </BackgroundView>
    </View>
  );
}
