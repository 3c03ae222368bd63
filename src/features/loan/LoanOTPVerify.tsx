/*
 * Fills the shared password page for drawing an amount on the credit line: it shows the amount and
 * the account, and builds the request that sends them along with the password. Once accepted, it
 * closes itself and raises a flag in the store for the sheet that continues.
 */
import {useDispatch} from 'react-redux';
import {isThirdPartyError, isThirdPartyForceBackMain} from '@/api/responseCodes';
import {FittedText} from '@/components/FittedText';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import type {SceneProps} from '@/navigation/sceneProps';
import {LoanActions} from '@/state/loan';
import {s} from '@/theme/styles';
import {CurrencyType} from '@/util/constants';
import {baht} from './baht';
import {LoanOTPPage} from './LoanOTPPage';
import {tellRefusal, toLoanMain} from './refusals';

const {label} = LocaleKeys.containers.loan.loan_otp;

/**
 * Built once for the module, as it needs nothing from the props. Both groups of codes lead back to
 * the loans' main page.
 */
const tell = tellRefusal(
  {codes: isThirdPartyError, leave: toLoanMain},
  {codes: isThirdPartyForceBackMain, leave: toLoanMain},
);

/** Asks for the password that lets an amount be drawn on the credit line. The sheet on the page below shows the price. */
export function LoanOTPVerify({account_no, account_ref, amount}: SceneProps['otp_verify']) {
  const dispatch = useDispatch();
  // Leaves first, since the sheet belongs to the page below and would otherwise open while this
  // scene still covers it.
  const confirm = () => {
    router.back();
    dispatch(LoanActions.loanShowModalTopup(true));
  };
  return (
    <LoanOTPPage
      account_no={account_no}
      account_ref={account_ref}
      verify={(pac_code, otp) =>
        LoanActions.requestTopupInfo(pac_code, otp, amount, CurrencyType.thb, account_no, account_ref)
      }
      onAccepted={confirm}
      tell={tell}
    >
      <Text style={[s.tc, s.black_60]}>{translate(label.credit_limit)}</Text>
      <FittedText style={[s.f2, s.b, s.tc, s.accent]}>{baht(amount)}</FittedText>
      <Text style={s.tc}>{`${translate(label.from_loan_account)} : ${account_no}`}</Text>
    </LoanOTPPage>
  );
}
