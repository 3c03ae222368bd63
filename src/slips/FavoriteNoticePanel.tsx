/*
 * Fills a dialog with one pressable card: a title, then the payee's name and number, each under
 * its caption. The key `texts` picks the captions, which are looked up anew at each render. The
 * panel holds no state: the caller opens it through `isOpen`, and a press on the card calls the
 * same `onClose` that the dialog gets.
 */
import {Image, StyleSheet} from 'react-native';
import {BankGradient} from '@/components/BankGradient';
import {Button} from '@/components/Button';
import {ModalBox} from '@/components/ModalBox';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {Metrics, s} from '@/theme/styles';
import {displayText} from '@/util/displayText';

const {success, name, walletId, phoneOrCitizen} = LocaleKeys.containers.favorite.slip.model;

/** The captions of the notice; where a code was scanned they are the same in every language. */
const captions = {
  // Functions and not ready arrays, so that `translate` runs when the panel is drawn and not once
  // when the module loads.
  wallet: () => [translate(success), translate(name), translate(walletId)],
  promptPay: () => [translate(success), translate(name), translate(phoneOrCitizen)],
  scanned: () => ['บันทึกลงรายการโปรดสำเร็จ', 'ชื่อ', 'Wallet ID'],
};

export interface FavoriteNotice {
  texts: keyof typeof captions;
  /** The payee's number as it is shown. */
  number: string;
}

interface PanelProps extends FavoriteNotice {
  isOpen: boolean;
  name: string;
  onClose: () => void;
}

/** Says that the payee is now among the favourites. */
export function FavoriteNoticePanel({isOpen, texts, number, name: payee, onClose}: PanelProps) {
  // Taken by position: every entry of `captions` must keep the order title, name, number.
  const [title = '', nameCaption, numberCaption] = captions[texts]();
  // On a screen of 360 by 800 the card is 313 wide and at least 320 high, the picture 72 by 72.
  const {width, height} = Metrics.screen;
  return (
    <ModalBox isOpen={isOpen} onClose={onClose} aria-label={title} style={styles.box}>
      <Button onPress={onClose} style={[styles.card, {width: width / 1.15, minHeight: height / 2.5}]}>
        <BankGradient style={StyleSheet.absoluteFill} />
        <Image source={pictures.iconAcceptOrg} style={{width: width / 5, height: width / 5}} />
        <Text style={[s.f4, s.b, s.tc, s.white, s.mt2]}>{title}</Text>
        <Text style={[s.f6, s.white, s.mt2]}>{nameCaption}</Text>
        <Text style={[s.f4, s.b, s.tc, s.white]} numberOfLines={2}>
          {displayText(payee)}
        </Text>
        <Text style={[s.f6, s.white, s.mt2]}>{numberCaption}</Text>
        <Text style={[s.f4, s.b, s.tc, s.white]}>{number}</Text>
      </Button>
    </ModalBox>
  );
}

/**
 * The gradient gets no radius itself; `overflow` on the box cuts it to the rounded corners.
 */
const styles = StyleSheet.create({
  box: {borderRadius: 20, overflow: 'hidden'},
  card: {alignItems: 'center', justifyContent: 'center', padding: 20},
});
