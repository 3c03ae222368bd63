/*
 * Takes an amount from a number pad and offers the button for creating a code once the amount is
 * positive. The text lives in local state while it is typed. Pressing the button copies it to the
 * fund-in slice, marks the code as not static and opens the fund-in scene; leaving the page
 * empties the amount in the slice.
 */
import {useEffect, useState} from 'react';
import {ScrollView, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {AmountLine} from '@/components/AmountLine';
import {addDigit, addPoint, dropLast, isPositive} from '@/components/amountEntry';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {GradientNavBar} from '@/components/GradientNavBar';
import {PadViewAmount} from '@/components/PadViewAmount';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {FundInActions} from '@/state/fundin';
import {s} from '@/theme/styles';
import {formatAmount} from '@/util/formatter';

const texts = LocaleKeys.containers.home.wallet.myqr.input_amount;

/** Takes the amount that the user's own code is to ask for. */
export function InputAmount() {
  const dispatch = useDispatch();
  // Kept as text, not as a number, so that a half-typed entry such as a trailing point survives
  // until the next key.
  const [amount, setAmount] = useState('');
  useEffect(
    () => () => {
      // Runs when the page is unmounted, since dispatch stays the same between renders. Without it
      // the amount would outlast the page in the slice.
      dispatch(FundInActions.fundInSetAmounts(''));
    },
    [dispatch],
  );

  const create = () => {
    // A tap too many opens no second one.
    if (router.focused()?.sceneKey === SceneKeys.fundIn.root) return;
    // Both values are stored before the scene opens, so that its first render already finds them.
    dispatch(FundInActions.fundInSetAmounts(amount));
    dispatch(FundInActions.fundInSetStatic(false));
    router.open(SceneKeys.fundIn.root);
  };

  // The pad's handlers give setAmount a function instead of a value, so quick taps before a redraw
  // each build on the latest text and none is lost.
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar textTitle={translate(LocaleKeys.containers.fundIn.detail)} />
      <ScrollView contentContainerStyle={[s.flx_grow, s.pv2]}>
        <AmountLine
          caption={translate(texts.specify_amount)}
          amount={`${formatAmount(amount)} ${translate(texts.unit)}`}
        />
        <View style={[s.flx_i, s.jcc]}>
          <PadViewAmount
            add={digit => setAmount(typed => addDigit(typed, digit))}
            comma={() => setAmount(addPoint)}
            del={() => setAmount(dropLast)}
          />
        </View>
      </ScrollView>
      <View style={[s.mh3, s.mt2, s.mb3, s.h_button]}>
        {isPositive(amount) && <BottomGradientButton text={translate(texts.create_qr)} onPress={create} />}
      </View>
    </View>
  );
}
