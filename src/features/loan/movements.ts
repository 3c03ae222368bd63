/*
 * Describes the two ways money moves on a credit line, as data for the shared payment code: what
 * the sheet shows, which request pays, how refusals are told and what the slip prints. Both read
 * the loan state, which the workers fill when a movement is prepared and again when it is paid.
 * They differ in the proof: draw has had its one-time password before the sheet, while repay has a
 * PIN scene of its own.
 */
import {isWrongPin} from '@/api/responseCodes';
import {TransactionSubTypeId, TransactionTypes} from '@/api/transactionKinds';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {Movement} from '@/shared/payment/movement';
import {checkFirst} from '@/shared/payment/tryAgain';
import {slipHead, slipTime} from '@/slips/slipDetail';
import {LoanActions} from '@/state/loan';
import {pick} from '@/state/pick';
import type {RootState} from '@/state/root';
import {showAmount} from '@/util/money';
import {closed, toAccount} from './refusals';

/**
 * Copies the names and wallets unchanged and passes fee and amount through showAmount; amount
 * takes the name total here.
 */
const checked = ({loan}: RootState) => ({
  ...pick(loan, 'payer_name', 'payer_wallet', 'payee_name', 'payee_wallet'),
  fee: showAmount(loan.fee),
  total: showAmount(loan.amount),
});

/** How many wrong PINs a repayment forgives. */
const TRIES = 3;

const clear = [LoanActions.loanClearSuccess()];

/** From the credit line into the wallet. A one-time password has opened the sheet, so its button pays. */
export const draw: Movement<{account_ref: string}> = {
  sheet: state => ({type: 'TOPUP_LOAN', ...checked(state)}),
  pay: {
    // The reference comes from the state, the account from what LoanUseCredit gives the sheet. No
    // PIN is used, so the first argument is ignored.
    request: (_, {loan}, {account_ref}) => LoanActions.requestTopupConfirm(loan.reference, account_ref),
    clear: LoanActions.loanClearSuccess,
    refusals: [closed, checkFirst('checkCreditLine', toAccount)],
  },
  slip: {
    scene: SceneKeys.loan.use_credit_slip,
    // Reads slip_data, which requestTopupConfirm stores once the payment is answered.
    show: ({loan: {slip_data}}) => ({
      slip: {
        type: TransactionSubTypeId.TOP_UP_LOAN_DISBUTSEMENT_BRAVIK,
        ...slipTime(slip_data.transaction_datetime),
        referenceNo: slip_data.reference,
        payerName: slip_data.payer_name,
        payerWallet: slip_data.payer_wallet,
        payeeWallet: slip_data.payee_wallet,
        fee: slip_data.fee,
        total: showAmount(slip_data.amount),
      },
      clear,
      next: 'loan',
    }),
  },
};

/** From the wallet back to the credit line. */
export const repay: Movement = {
  sheet: state => ({type: 'REPAYMENT', ...checked(state), ...pick(state.loan, 'ref_no1', 'ref_no2')}),
  pin: {scene: SceneKeys.loan.loanRepaymentConfirm, texts: 'bill'},
  pay: {
    request: pin => LoanActions.loanRequestRepaymentConfirm(pin),
    clear: LoanActions.loanClearSuccess,
    refusals: [
      closed,
      {
        codes: isWrongPin,
        after: TRIES,
        // A function, so the text is translated when it is needed and not while the module loads.
        text: () => translate(LocaleKeys.containers.loan.loan_repayment.worning.over_wrong_pin),
        leave: router.back,
      },
      {codes: isWrongPin},
      {...checkFirst('checkDebt', toAccount), alert: 'too'},
      {alert: 'too', leave: toAccount},
    ],
  },
  slip: {
    scene: SceneKeys.loan.loanRepaymentSlip,
    show: ({loan}) => ({
      slip: {
        type: TransactionTypes.LOAN_REPAYMENT,
        ...slipHead(loan),
        ...pick(loan, 'ref_no1', 'ref_no2', 'fee', 'note'),
        total: loan.amount,
      },
      clear,
      next: 'loan',
    }),
  },
};
