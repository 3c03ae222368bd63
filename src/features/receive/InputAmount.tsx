/*
 * Takes an amount from the pad, puts it in the fund-in state and opens the scene that reads it
 * there. When this page goes away it empties the amount again.
 */
import {useEffect} from 'react';
import {View} from 'react-native';
import {useDispatch} from 'react-redux';
import {AmountPad} from '@/components/AmountPad';
import {GradientNavBar} from '@/components/GradientNavBar';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {FundInActions} from '@/state/fundin';
import {s} from '@/theme/styles';

/** Takes the amount that the user's own code is to ask for. */
export function InputAmount() {
  const dispatch = useDispatch();
  useEffect(
    () => () => {
      // Runs on unmount, since `dispatch` keeps its identity between renders.
      dispatch(FundInActions.fundInSetAmounts(''));
    },
    [dispatch],
  );

  const create = (amount: string) => {
    // Both go into the store before the scene opens, so that its first render already finds the
    // amount and the flag.
    dispatch(FundInActions.fundInSetAmounts(amount));
    dispatch(FundInActions.fundInSetStatic(false));
    router.open(SceneKeys.fundIn.root);
  };

  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar textTitle={translate(LocaleKeys.containers.fundIn.detail)} />
      <AmountPad onConfirm={create} />
    </View>
  );
}
