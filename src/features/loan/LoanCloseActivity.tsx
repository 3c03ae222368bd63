/*
 * Tells the customer, in at most two lines, why no loan is given. The text is copied out of the
 * loan state on the first render, and only then is the loan state's clearing action dispatched, so
 * the page lives on its own copy.
 */
import {useEffect, useState} from 'react';
import {Image, View} from 'react-native';
import {useStore} from 'react-redux';
import {GradientNavBar} from '@/components/GradientNavBar';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {LoanActions} from '@/state/loan';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {linesOf} from './refusals';

/** Shows why the bank lends this customer nothing. The request that led here has left the reason in the store. */
export function LoanCloseActivity() {
  const {dispatch, getState} = useStore<RootState>();
  // The initializer runs on the first render alone, so what the dispatch below does to the store
  // cannot change the lines on screen. A third line and later ones are dropped.
  const [lines] = useState(() => linesOf(getState().loan.error_message).slice(0, 2));
  useEffect(() => void dispatch(LoanActions.loanClearSuccess()), [dispatch]);
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar textTitle={translate(LocaleKeys.containers.loan.loan_close_activity.label.title)} />
      <View role="alert" style={[s.flx_i, s.aic, s.jcc, s.ph3]}>
        <Image source={pictures.loan} style={[s.rm_contain, s.mb3, {width: 90, height: 90}]} />
        {lines.map(line => (
          <Text key={line} style={[s.f4, s.tc]}>
            {line}
          </Text>
        ))}
      </View>
    </View>
  );
}
