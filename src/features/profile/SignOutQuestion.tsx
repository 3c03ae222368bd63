/*
 * Puts a yes-or-no question in a modal box and signs the user out only after a yes. Accepting
 * merely notes the answer in a ref and asks the parent to close; the sign-out itself starts in the
 * box's `onClosed` callback. Cancelling calls `onClose` alone, so the note stays false and nothing
 * follows.
 */
import {useRef} from 'react';
import {View} from 'react-native';
import {BottomButtonWhiteBackground} from '@/components/BottomButtonWhiteBackground';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {ModalBox} from '@/components/ModalBox';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {useSignOut} from '@/shared/account/useSignOut';
import {s} from '@/theme/styles';

const {logout, button} = LocaleKeys.components.alert;

/** Asks before it signs the user out, which begins once the question has gone. */
export function SignOutQuestion({isOpen, onClose}: {isOpen: boolean; onClose: () => void}) {
  const signOut = useSignOut();
  const isAccepted = useRef(false);

  const accept = () => {
    isAccepted.current = true;
    onClose();
  };
  const finish = () => {
    if (isAccepted.current) signOut();
    // Cleared after each closing, so that a later cancel does not sign out on the strength of an
    // earlier yes.
    isAccepted.current = false;
  };
  const message = translate(logout.message);
  return (
    <ModalBox isOpen={isOpen} onClose={onClose} onClosed={finish} aria-label={message} style={[s.pa3, {width: 340}]}>
      <Text style={[s.f4, s.tc, s.pv3]}>{message}</Text>
      <View style={[s.flx_row, {gap: 12}]}>
        <BottomButtonWhiteBackground text={translate(button.cancel)} onPress={onClose} style={s.flx_i} />
        <BottomGradientButton text={translate(button.accept)} onPress={accept} style={s.flx_i} />
      </View>
    </ModalBox>
  );
}
