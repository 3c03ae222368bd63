/*
 * Shows the user's own code with the owner's name, and an amount line when one was entered. The
 * amount and its flag are copied from the fund-in state on the first render, while the profile is
 * followed live. The flag also picks the main button: to enter an amount, or to finish and return
 * to the main scene. Leaving the page puts the shared fund-in state back to a code without an
 * amount.
 */
import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {AmountLine} from '@/components/AmountLine';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {GradientNavBar} from '@/components/GradientNavBar';
import {ScrollBody} from '@/components/ScrollBody';
import {getCurrentLocale, translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {FundInActions} from '@/state/fundin';
import type {RootState} from '@/state/root';
import {Metrics, s} from '@/theme/styles';
import {formatAmount} from '@/util/formatter';
import {OwnCode} from './OwnCode';

const texts = LocaleKeys.containers.home.wallet.myqr;

/** Shows the code by which the user receives money, with or without an amount in it. */
export function MyQR() {
  const dispatch = useDispatch();
  const profile = useSelector((state: RootState) => state.profile);
  // Another of these pages may lie under this one, or go away after it has come.
  const [{isStatic, amounts}] = useState(useSelector((state: RootState) => state.fundin));
  useEffect(
    () => () => {
      // These resets change the store, not the copy above, so a page of this kind that is still
      // mounted keeps its own amount.
      dispatch(FundInActions.fundInSetStatic(true));
      dispatch(FundInActions.fundInSetAmounts(''));
    },
    [dispatch],
  );

  // The amount becomes '0' here and '' on unmount; `OwnCode` lets the payer choose in both cases.
  const finish = () => {
    dispatch(FundInActions.fundInSetStatic(true));
    dispatch(FundInActions.fundInSetAmounts('0'));
    router.open(SceneKeys.main, {type: 'reset'});
  };

  const {width, height} = Metrics.screen;
  // Keeps the code within a third of the height and four fifths of the width. On a screen of 400
  // by 900 that is min(300, 320) = 300, with a logo of 3 * 300 / 14, about 64.
  const size = Math.min(height / 3, 0.8 * width);
  // Any language but Thai gets the English names.
  const owner =
    getCurrentLocale() === 'TH'
      ? `${profile.first_name} ${profile.last_name}`
      : `${profile.first_name_en} ${profile.last_name_en}`;
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar textTitle={translate(texts.title)} />
      <ScrollBody contentContainerStyle={[s.flx_grow, s.jcc, s.pa3]}>
        {!isStatic && amounts !== '' && (
          <AmountLine caption={translate(texts.total)} amount={`${formatAmount(amounts)} ${translate(texts.baht)}`} />
        )}
        <OwnCode amount={amounts} size={size} logoSize={(3 * size) / 14} owner={owner} />
      </ScrollBody>
      <View style={[s.ph3, s.pt2, s.pb3, {gap: 12}]}>
        {isStatic ? (
          <BottomGradientButton
            text={translate(texts.button.specify_amount)}
            onPress={() => router.open(SceneKeys.fundIn.detail, {type: 'push-or-pop'})}
          />
        ) : (
          <BottomGradientButton text={translate(texts.button.agree)} onPress={finish} />
        )}
        <BottomGradientButton
          text={translate(LocaleKeys.button.rtp)}
          onPress={() => router.open(SceneKeys.requestToPay.root, {type: 'push-or-pop'})}
        />
      </View>
    </View>
  );
}
