import {useState} from 'react';
import {View} from 'react-native';
import {useSelector} from 'react-redux';
import {FittedText} from '@/components/FittedText';
import {QrCode} from '@/components/QrCode';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {getWalletId} from '@/state/profile';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {displayText} from '@/util/displayText';
import {formatWalletID} from '@/util/formatter';
import {encode} from '@/util/qrCode';
import {ValidateDataQrcode} from '@/util/qrPayment';

interface OwnCodeProps {
  /** What the payer is to pay; the payer chooses when it is empty or 0. */
  amount: string;
  size: number;
  logoSize: number;
  /** Stands under the code. */
  owner: string;
}

/** The code by which others pay into the user's own wallet, and whose wallet that is. */
export function OwnCode({amount, size, logoSize, owner}: OwnCodeProps) {
  const walletId = useSelector(getWalletId);
  const {first_name, last_name, address} = useSelector((state: RootState) => state.profile);
  // The code in front of a payer's camera stays the same while the profile is brought up to date.
  const [merchant_city] = useState(address?.province);
  const payload = ValidateDataQrcode(walletId, amount, {merchant_name: first_name + last_name, merchant_city});
  const wallet = `${translate(LocaleKeys.containers.home.wallet.myqr.walletNumber)} ${formatWalletID(walletId)}`;
  return (
    <View>
      {payload ? (
        <QrCode text={encode(payload).data} size={size} logo={pictures.thaiQRPaymentLogo} logoSize={logoSize} />
      ) : (
        <Text role="alert" style={[s.tc, s.pa4]}>
          {translate(LocaleKeys.containers.home.wallet.transfer_scan.error.data_not_found)}
        </Text>
      )}
      <FittedText style={s.tc}>{wallet}</FittedText>
      <Text style={[s.f4, s.b, s.tc]}>{displayText(owner)}</Text>
    </View>
  );
}
