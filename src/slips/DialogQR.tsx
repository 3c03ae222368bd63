import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {Button} from '@/components/Button';
import {ModalBox} from '@/components/ModalBox';
import {QrCode} from '@/components/QrCode';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {NavActions} from '@/navigation/NavActions';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {displayText} from '@/util/displayText';
import {formatNumberWallet} from '@/util/formatter';

interface DialogQRProps {
  /** Whose wallet it is. */
  name: string;
  walletId: string;
  /** What the code says. */
  qrData: string;
  show: boolean;
  /** Asked for by a press on the dialog, or the back key. */
  setCloseDialog: () => void;
  /** The bar's share button was pressed. The dialog takes no picture, so there is none to share. */
  toggle?: boolean;
}

const texts = LocaleKeys.containers.home.wallet;

/** A wallet's code, for a merchant to scan. */
export function DialogQR({name, walletId, qrData, show, setCloseDialog, toggle = false}: DialogQRProps) {
  useEffect(() => {
    if (toggle) NavActions.refreshShareToggle(false);
  }, [toggle]);

  const title = displayText(name);
  return (
    <ModalBox isOpen={show} onClose={setCloseDialog} aria-label={title} style={styles.card}>
      <Button onPress={setCloseDialog}>
        <View style={[s.ph3, s.pv2, {backgroundColor: Colors.bravik}]}>
          <Text numberOfLines={2} style={[s.f3, s.b, s.tc, s.white]}>
            {title}
          </Text>
          <Text
            style={[s.f5, s.tc, s.white]}
          >{`${translate(texts.home.title)} : ${formatNumberWallet(walletId)}`}</Text>
        </View>
        <View style={s.pa3}>
          <QrCode text={qrData} size={SIDE} />
          <Text style={[s.f5, s.tc, s.mt2]}>{translate(texts.qr_code.detail)}</Text>
        </View>
      </Button>
    </ModalBox>
  );
}

const SIDE = 250;
const styles = StyleSheet.create({card: {overflow: 'hidden'}});
