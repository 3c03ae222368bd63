/*
 * Lists the accounts that can still be bound and keeps the chosen one by its place in the list.
 * Going on writes that account's number and reference to the loan state and opens the terms, so
 * the next scene depends on the store for the choice. No request is sent from here.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {Choices} from '@/components/Choices';
import {GradientNavBar} from '@/components/GradientNavBar';
import {ScrollBody} from '@/components/ScrollBody';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {LoanActions} from '@/state/loan';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {AlertUtils} from '@/util/device/alertUtils';
import {RadioBox} from './RadioBox';

const {label, button} = LocaleKeys.containers.loan.loan_select_account;

/** Asks which of the accounts at the bank is to be bound. */
export function LoanSelectBank() {
  const dispatch = useDispatch();
  const accounts = useSelector(({loan}: RootState) => loan.list_loan_account_new);
  // A place, not a reference, so the first account is chosen without a press. It is used both to
  // mark the box and to look the account up.
  const [chosen, choose] = useState(0);
  const goOn = () => {
    const account = accounts[chosen];
    // With an empty list `accounts[0]` is undefined, and the user gets an alert and stays here.
    // This also keeps an undefined account out of the dispatch below.
    if (!account) return AlertUtils.alertWithoutCancel(translate(label.no_account));
    // Has to come before the scene opens, because `open` is given no account and whatever follows
    // can learn of the choice only from the store.
    dispatch(LoanActions.loanSelectAccountStore(account.accountNo, account.accountRef));
    router.open(SceneKeys.loan.termandcondition, {type: 'push-or-pop'});
  };
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar textTitle={translate(label.title)} />
      <ScrollBody contentContainerStyle={[s.ph3, s.pv3, {gap: 16}]}>
        <Text style={s.f4}>{translate(label.sub_title)}</Text>
        <Choices role="radiogroup" aria-label={translate(label.sub_title)} style={{gap: 12}}>
          {accounts.map(({accountNo, accountRef}, place) => (
            <RadioBox
              key={accountRef}
              label={`${translate(label.account_no)} : ${accountNo}`}
              isChosen={place === chosen}
              onPress={() => choose(place)}
            />
          ))}
        </Choices>
      </ScrollBody>
      <BottomGradientButton text={translate(button.next)} onPress={goOn} style={[s.mh3, s.mt2, s.mb3]} />
    </View>
  );
}
