/*
 * Takes the number to pay for, typed, proposed or picked from the favourites, and asks the server
 * about it before the next scene opens. Every way in ends in `account`, the text that `goOn`
 * checks and sends. A picked favourite arrives through the store, because its page is a scene of
 * its own, and is removed from there once taken over. The product supplies the rules for the
 * number, the request and the scene that follows.
 */
import {useEffect, useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {caretIn, fieldEntry} from '@/components/inputKinds';
import {insertedText} from '@/components/insertedText';
import {KeyboardAwareScrollView} from '@/components/KeyboardAwareScrollView';
import {keepCaret} from '@/components/keepCaret';
import {Text} from '@/components/Text';
import {TextInput, type TextInputHandle} from '@/components/TextInput';
import {translate} from '@/i18n/locale';
import {pictures} from '@/img/pictures';
import {openScene, router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {keyboard} from '@/platform/keyboard';
import {getMobileNo} from '@/state/authen';
import {BillpaymentActions} from '@/state/billpayment';
import {FavoriteActions} from '@/state/favorite';
import type {RootState} from '@/state/root';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {useRequest} from '@/workflow/useRequest';
import {OperatorPage} from './OperatorPage';
import type {Product} from './products';

const DIGITS = 10;

/** Asks for the number to pay for, and looks up what there is to pay. */
export function NumberEntry({product, menu_title}: {product: Product; menu_title: string}) {
  const {number, title, logo} = product;
  const dispatch = useDispatch();
  const ownNumber = useSelector(getMobileNo);
  const picked = useSelector((state: RootState) => state.favorite.favorite_account);
  const {ask} = useRequest(BillpaymentActions.BillpaymentClearSuccess);
  // Serves as first value and as placeholder. A product that is not for the user's own number
  // begins with an empty field.
  const proposed = number.isOwn ? ownNumber : '';
  // The proposal counts only at the first render: should the own number change later, the
  // placeholder follows but the entry stays.
  const [account, setAccount] = useState(proposed);
  const [error, setError] = useState<keyof typeof number.errors>();
  const [isFocused, setFocused] = useState(false);
  const field = useRef<TextInputHandle>(null);

  useEffect(() => {
    // Clearing the favourite below runs this effect once more, and that run ends here.
    if (!picked) return;
    setAccount(number.clean(picked));
    setError(undefined);
    // Otherwise the next entry would begin with this number.
    dispatch(FavoriteActions.favoriteAccountClear());
  }, [dispatch, number, picked]);

  const enter = (text: string) => {
    const digits = fieldEntry(number)(text, account, insertedText(), DIGITS);
    // The caret is set only where the cleaned text differs from what the field holds, since
    // replacing the text could otherwise move it away from where the user is typing.
    if (digits !== text) keepCaret(caret => caretIn(number, digits, text, caret));
    setAccount(digits);
    // A full number needs no more keys, so the keyboard makes room for the button below, after a
    // paste as well.
    if (digits.length >= DIGITS) keyboard.dismiss();
  };
  const goOn = () => {
    // Emptiness is tested first, so an untouched field gets its own message and not the one for a
    // malformed number.
    const fault = account === '' ? 'empty' : number.isValid(account) ? undefined : 'regex';
    // Also takes an earlier message away when the number is now valid. Typing alone leaves it
    // standing.
    setError(fault);
    if (fault) return field.current?.focus();
    ask(product.look(account), () => {
      // Empties the field for a later return. The scene still gets the number that was asked
      // about, because `account` here is the constant of the render in which the button was
      // pressed.
      setAccount('');
      openScene(product.next, {account_no: account, menu_title});
    });
  };

  return (
    <OperatorPage title={title} logo={logo} menuTitle={menu_title} onNext={goOn}>
      <KeyboardAwareScrollView style={s.flx_i} contentContainerStyle={[s.ph3, s.pt2]}>
        <TextInput
          ref={field}
          aria-label={translate(number.caption)}
          value={account}
          onChangeText={enter}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          placeholder={proposed}
          autoFocus
          selectTextOnFocus
          keyboardType="number-pad"
          returnKeyType="done"
          rightImage={pictures.tranFav}
          clearnumber={() => router.open(SceneKeys.billPayment.favorite, {favorite_type: number.favorite.id})}
          containerStyle={s.aic}
          style={[s.f3, s.tc, styles.field, isFocused && styles.focused, error ? styles.wrong : s.black]}
        />
        {error && (
          <Text role="alert" style={[s.f5, s.tc, s.mt1, {color: Colors.primaryRed}]}>
            {translate(number.errors[error])}
          </Text>
        )}
      </KeyboardAwareScrollView>
    </OperatorPage>
  );
}

const styles = StyleSheet.create({
  field: {
    height: 48,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.bravik,
  },
  focused: {borderWidth: 2},
  wrong: {borderColor: Colors.primaryRed, color: Colors.primaryRed},
});
