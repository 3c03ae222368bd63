/*
 * Shows the quote that the payToMerchant slice holds and collects what it lacks: a note, and the
 * amount if the quote names none. The fields keep their own text, and next reads them through
 * refs. Once both are valid, the values go to the slice and the confirming scene opens, which
 * takes them from there.
 */
import {useRef} from 'react';
import {View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {BackgroundView} from '@/components/BackgroundView';
import {KeyboardAwareScrollView} from '@/components/KeyboardAwareScrollView';
import {ColumnContainerTextInput, HeaderContainer, RowContainerText, TwoSectionHeader} from '@/components/layout';
import type {ValidatorField} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {PayToMerchantActions} from '@/state/payToMerchant';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {displayText} from '@/util/displayText';
import {formatBalance, formatNoComma, formatWalletID} from '@/util/formatter';
import {compareAmounts} from '@/util/money';

const {section, label, info} = LocaleKeys.containers.payToMerchant;

/** Step 1 of paying a merchant by the server's quote: who pays whom, and how much where the quote leaves that open. */
export function PayToMerchantInfo() {
  const dispatch = useDispatch();
  const quote = useSelector((state: RootState) => state.payToMerchant);
  // A net above zero fixes the amount: with 250.00 the field shows that sum and cannot be edited,
  // while with 0 it starts empty and the user types one.
  const isFixed = compareAmounts(quote.net, 0) === 1;
  const amount = useRef<ValidatorField>(null);
  const note = useRef<ValidatorField>(null);

  // A fixed amount takes the same path as a typed one: it too is validated and read back from its
  // field.
  const next = () => {
    // The note is checked only after the amount has passed, so with both wrong the amount is
    // reported first. A field that is not mounted stops the step as well.
    if (!amount.current?.validate() || !note.current?.validate()) return;
    const sum = formatNoComma(amount.current.cleanValue());
    // This must precede the opening of the scene, since no values travel with the navigation.
    dispatch(PayToMerchantActions.payToMerchantStoreInfo(sum, note.current.cleanValue()));
    router.open(SceneKeys.payToMerchant.confirm, {type: 'push-or-pop'});
  };

  return (
    <View style={[s.flx_i, s.pt_navbar]}>
      <BackgroundView showBottomButton bottomButtonText={translate(info.button.bottom)} bottomButtonOnPress={next}>
        <TwoSectionHeader index={1} text1={translate(section[0])} text2={translate(section[1])} />
        <KeyboardAwareScrollView>
          <HeaderContainer header={translate(info.header)}>
            <RowContainerText
              bgGray
              label={translate(label.from_wallet)}
              value={displayText(quote.payer_name)}
              value2={formatWalletID(quote.payer_wallet)}
              value3={formatBalance(translate(label.balance), quote.payer_balance)}
            />
            <RowContainerText
              label={translate(label.to_merchant)}
              value={displayText(quote.payee_name)}
              value2={formatWalletID(quote.payee_wallet)}
            />
            <ColumnContainerTextInput
              mark
              style={s.ph3}
              input={{ref: amount, type: 'amount', value: isFixed ? quote.net : '', editable: !isFixed}}
            />
            <ColumnContainerTextInput style={s.ph3} input={{ref: note, type: 'note'}} />
          </HeaderContainer>
        </KeyboardAwareScrollView>
      </BackgroundView>
    </View>
  );
}
