/*
 * Shows the number of the account that has just been bound and sends the user on to the home of
 * the loans. The number comes from the loan state, where LoanVerifyOTPBinding reads it too. Both
 * the button and the back key end in toLoanMain, which opens the home with a reset, so the steps
 * of the binding are not returned to.
 */
import {useEffect} from 'react';
import {Image, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {backKey} from '@/platform/backKey';
import {LoanActions} from '@/state/loan';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {BankLogo} from './BankLogo';
import {toLoanMain} from './refusals';

const {label, button} = LocaleKeys.containers.loan.loan_binding_success;

/** Says that the account is bound. */
export function LoanSuccess() {
  const dispatch = useDispatch();
  const account_no = useSelector(({loan}: RootState) => loan.account_no);
  useEffect(() => {
    // Takes back the true that LoanVerifyOTPBinding set on mounting, now that the binding is over.
    dispatch(LoanActions.loanSetSceneOtp(false));
    // The password of the page before is used up.
    return backKey.subscribe(() => {
      toLoanMain();
      return true;
    });
  }, [dispatch]);
  const goOn = () => {
    // Dispatching is synchronous, so the reducers have handled the clearing before the home opens.
    dispatch(LoanActions.loanClearSuccess());
    toLoanMain();
  };
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <View style={[s.flx_i, s.aic, s.jcc, s.ph3, {gap: 12}]}>
        <BankLogo />
        <Image source={pictures.iconAcceptOrg} style={[s.rm_contain, {width: 96, height: 96}]} />
        <Text role="heading" style={[s.f3, s.fw6, s.tc]}>
          {translate(label.detail_1)}
        </Text>
        <Text style={[s.f4, s.tc]}>{`${translate(label.detail_2)} : ${account_no}`}</Text>
        <Image source={pictures.imageDash} style={[s.rm_cover, {width: '100%', height: 2}]} />
        <Text style={s.tc}>{translate(label.detail_3)}</Text>
      </View>
      <BottomGradientButton text={translate(button.confirm)} onPress={goOn} style={[s.mh3, s.mt2, s.mb3]} />
    </View>
  );
}
