/*
 * Wraps LoanOTPPage for the binding: it shows the account and the wallet, and sends the typed
 * password with the account from the loan state as requestBindingLoan. The worker of that name
 * puts the account among the bound ones, and the success page opens. Mounting sets loanSetSceneOtp
 * to true; a failure here or the mounting of LoanSuccess takes it back.
 */
import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {isAccountError, isRequestOverLimit, isWorngEntryOTP} from '@/api/responseCodes';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {LoanActions} from '@/state/loan';
import {getWalletId} from '@/state/profile';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {formatNumberWallet} from '@/util/formatter';
import {LoanOTPPage} from './LoanOTPPage';
import {tellRefusal, toLoanMain, toMain} from './refusals';

const {label} = LocaleKeys.containers.loan.loan_otp;

/**
 * The first fitting way wins, and tellRefusal puts closed before these three. A code that fits
 * none of them is told without a function for leaving.
 */
const tell = tellRefusal(
  {codes: isRequestOverLimit, leave: toMain},
  {codes: isWorngEntryOTP, leave: toLoanMain},
  {codes: isAccountError, leave: toLoanMain},
);

/** Asks for the password that binds the chosen account to the wallet. */
export function LoanVerifyOTPBinding() {
  const dispatch = useDispatch();
  const {account_no, account_ref} = useSelector(({loan}: RootState) => loan);
  const walletId = useSelector(getWalletId);
  // Whoever leaves by the arrow finds the home of the loans where the binding began.
  useEffect(() => void dispatch(LoanActions.loanSetSceneOtp(true)), [dispatch]);

  return (
    <LoanOTPPage
      account_no={account_no}
      account_ref={account_ref}
      verify={(pac_code, otp) => LoanActions.requestBindingLoan(pac_code, otp, account_no, account_ref)}
      onAccepted={() => router.open(SceneKeys.loan.success)}
      tell={failure => {
        // Comes before the alert, so that the home of the loans finds the flag already false when
        // the OK leads there.
        dispatch(LoanActions.loanSetSceneOtp(false));
        tell(failure);
      }}
      empties={() => true}
    >
      <Text style={[s.tc, s.black_60]}>{translate(label.from_loan_account)}</Text>
      <Text style={[s.f4, s.fw6, s.tc]}>{account_no}</Text>
      <Text style={[s.tc, s.black_60, s.mt2]}>{`${translate(label.binding)} ${translate(label.account_orvane)}`}</Text>
      <Text style={[s.f4, s.fw6, s.tc]}>{formatNumberWallet(walletId)}</Text>
    </LoanOTPPage>
  );
}
