/*
 * Shows a web page of terms in a modal box above a cancel and a confirm button. Both buttons, and
 * leaving the page, call the same `onClose`, so the caller learns that the box is to close but not
 * which answer was given. Whether the box is open is the caller's state.
 */
import {View} from 'react-native';
import {serverAddress} from '@/api/client';
import {Paths} from '@/api/paths';
import {BottomButtonWhiteBackground} from '@/components/BottomButtonWhiteBackground';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {ModalBox} from '@/components/ModalBox';
import {Text} from '@/components/Text';
import {WebPageView} from '@/components/WebPageView';
import {getCurrentLocale, translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {Metrics, s} from '@/theme/styles';

const texts = LocaleKeys.containers.home.wallet.transfer.modal;

/** The terms of transfers to bank accounts. Nothing is recorded: both answers lead to the form. */
export function BankTerms({isOpen, onClose}: {isOpen: boolean; onClose: () => void}) {
  // The box is 32 narrower than the screen and three quarters as high: 328 by 600 on a screen of
  // 360 by 800.
  const {width, height} = Metrics.screen;
  const title = translate(texts.title);
  return (
    <ModalBox isOpen={isOpen} aria-label={title} style={{width: width - 32, height: 0.75 * height, overflow: 'hidden'}}>
      <Text role="heading" style={[s.f4, s.b, s.tc, s.accent, s.ph3, s.pt3, s.pb2]}>
        {title}
      </Text>
      <WebPageView
        address={serverAddress(`${Paths.termcon.bulkpayment}/${getCurrentLocale()}`) ?? ''}
        title={title}
        onLeave={onClose}
      />
      <View style={[s.flx_row, s.ph3, s.pv2, {gap: 12}]}>
        <BottomButtonWhiteBackground text={translate(texts.btn_cancel)} onPress={onClose} style={s.flx_i} />
        <BottomGradientButton text={translate(texts.btn_confirm)} onPress={onClose} style={s.flx_i} />
      </View>
    </ModalBox>
  );
}
