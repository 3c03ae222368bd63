/*
 * Pages through the bound loan accounts, with a last page for binding one more. Opening the scene
 * or turning to an account asks for its figures, which land in the store and are found again by
 * account number. Bills are asked for separately and copied into local state by account reference,
 * because the store has room for one. From a page the user goes on to draw money, to repay or to
 * the history.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Image, View} from 'react-native';
import {useDispatch, useSelector, useStore} from 'react-redux';
import {Button} from '@/components/Button';
import {GradientNavBar} from '@/components/GradientNavBar';
import {Text} from '@/components/Text';
import {ViewPager} from '@/components/ViewPager';
import {ViewPagerIndicator} from '@/components/ViewPagerIndicator';
import {getCurrentLocale, translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {once, router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {SceneProps} from '@/navigation/sceneProps';
import {useFront} from '@/navigation/useFront';
import {backKey} from '@/platform/backKey';
import {type LoanAccountEntry, LoanActions} from '@/state/loan';
import {pick} from '@/state/pick';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {convertLanguageDate} from '@/util/dates';
import {useRequest} from '@/workflow/useRequest';
import {AccountPage, type WeeklyBill} from './AccountPage';
import {AddAccountPage} from './AddAccountPage';
import {BankLogo} from './BankLogo';
import {baht} from './baht';
import {tellRefusal, toMain} from './refusals';

const {label} = LocaleKeys.containers.loan.loan_main;

/** Stands for the account that is yet to be bound. */
const another: LoanAccountEntry = {accountNo: '', accountRef: '', status: 'NEW'};

/** The home of the loans: a page for each bound account, and one for binding another. */
export function LoanMain({account_ref}: SceneProps['LoanMain']) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const loan = useSelector((state: RootState) => state.loan);
  const {sending, ask} = useRequest(LoanActions.loanClearSuccess, {fills: true});
  // Kept apart from the request above, whose `sending` locks the pager and marks the pages as
  // loading. The progress of this one is not read here.
  const repayment = useRequest(LoanActions.loanClearSuccess);
  // Fixed at the first render, so a place goes on meaning the same account when the store's list
  // changes. The entry for binding stands last, hence the list is never empty.
  const [pages] = useState([...loan.list_loan_account_approved, another]);
  // With `isSet` the scene opens on the last page. Otherwise it looks for the asked reference, and
  // the -1 of a failed search becomes 0. With two bound accounts, `isSet` gives 2, the second
  // account's reference gives 1 and an unknown one gives 0.
  const [initialPage] = useState(() => {
    const asked = loan.list_loan_account_approved.findIndex(({accountRef}) => accountRef === account_ref);
    return loan.isSet ? pages.length - 1 : Math.max(0, asked);
  });
  const [place, setPlace] = useState(initialPage);
  const [isTouched, setTouched] = useState(false);
  /** What is due each week, by the account's reference: the store holds the bill of one account alone. */
  const [bills, setBills] = useState<Partial<Record<string, WeeklyBill>>>({});
  // A ref, since changing it needs no new drawing and has to be seen at once by callbacks made in
  // earlier renders.
  const isFirstBillAsked = useRef(false);

  // Copies the bill out of the store when the answer arrives. It reads through `getState`, because
  // `loan` in this closure still belongs to the render that sent the request. The functional
  // update keeps the bills of the other accounts, and `onDone` runs only after a success, once the
  // bill is filed.
  const askBill = (accountRef: string, request = ask, onDone?: () => void) =>
    request(
      LoanActions.loanRequestRepaymentEbill(accountRef),
      () => {
        const bill = pick(store.getState().loan, 'weekly_amount', 'weekly_payment_due_date');
        setBills(known => ({...known, [accountRef]: bill}));
        onDone?.();
      },
      tellRefusal(),
    );
  // The first in the list, which need not be the page opened: a start on place 1 asks for the
  // figures of place 1 and then the bill of place 0. With no bound account this is `another`,
  // whose figures are not asked for, so no bill is requested with its empty reference.
  const first = pages[0] ?? another;
  const askFigures = ({accountRef, status}: LoanAccountEntry) => {
    // The page for binding is told by its status, here and in `renderPage`, so an entry with that
    // status is not asked about.
    if (status === another.status) return;
    const goOn = () => {
      // The first account's bill comes with the first figures; that of another when the user wants to pay it.
      if (isFirstBillAsked.current) return;
      // Set before the request goes out, so that figures arriving in the meantime do not ask for
      // the same bill again.
      isFirstBillAsked.current = true;
      askBill(first.accountRef);
    };
    ask(LoanActions.requestInquiryAccount(accountRef), goOn, tellRefusal());
  };
  // An effect event sees the values of the latest render without being a dependency, which lets
  // the effect below run on mount alone.
  const begin = useEffectEvent(() => {
    askFigures(pages[initialPage] ?? another);
    dispatch(LoanActions.loanSetSceneOtp(false));
  });
  useEffect(() => begin(), []);

  // Wherever it was opened from, as the bar's arrow does.
  const isInFront = useFront();
  useEffect(
    () =>
      backKey.subscribe(() => {
        // Asked at the time of the press, for this scene can stay mounted beneath another one, and
        // the press is then not its own to answer.
        if (!isInFront()) return false;
        toMain();
        return true;
      }),
    [isInFront],
  );

  // Figures go by account number, whereas bills go by reference. The empty number is ruled out so
  // that the page for binding can match no record.
  const figuresOf = ({accountNo}: LoanAccountEntry) =>
    loan.account_loan_data.find(({account_no}) => accountNo !== '' && account_no === accountNo);
  // Undefined on the page for binding and until the account's figures have come, which keeps the
  // history button hidden.
  const shown = pages[place] && figuresOf(pages[place]);
  // A press on a button must not turn the page.
  const touch = {onPressIn: () => setTouched(true), onPressOut: () => setTouched(false)};

  const draw = (account: LoanAccountEntry) =>
    router.open(SceneKeys.loan.use_credit, {
      account_no: account.accountNo,
      account_ref: account.accountRef,
      credit: figuresOf(account)?.available_limit ?? '',
      ...once,
    });
  return (
    <View style={[s.flx_i, s.bg_gray]}>
      <GradientNavBar textTitle={translate(label.title)} />
      <View style={s.pv2}>
        <BankLogo />
      </View>
      <ViewPager
        dataSource={pages}
        initialPage={initialPage}
        locked={sending || isTouched}
        onChangePage={next => {
          // Turning to a bound account asks for its figures afresh, even if they were shown
          // before; turning to the last page asks for nothing.
          setPlace(next);
          askFigures(pages[next] ?? another);
        }}
        renderPage={account => (
          // As high as the pager, not as its content, which scrolls.
          <View style={[s.absolute_fill, s.bg_white, s.mh3, {borderRadius: 16, overflow: 'hidden'}]}>
            {account.status === another.status ? (
              <AddAccountPage touch={touch} />
            ) : (
              <AccountPage
                accountNo={account.accountNo}
                figures={figuresOf(account)}
                bill={bills[account.accountRef]}
                isLoading={sending || account !== pages[place]}
                onRefresh={() => askFigures(account)}
                onDraw={() => draw(account)}
                onRepay={() =>
                  askBill(account.accountRef, repayment.ask, () => router.open(SceneKeys.loan.loanRepayment, once))
                }
                touch={touch}
              />
            )}
          </View>
        )}
        renderPageIndicator={state => <ViewPagerIndicator {...state} dotPlus />}
        style={s.flx_i}
      />
      {shown && (
        <Button onPress={() => router.open(SceneKeys.loan.loanHistory, once)} style={[s.aic, s.ph3, s.pb2]}>
          {shown.last_loan_payment_date && (
            <Text style={[s.f6, s.tc]}>
              {`${translate(label.last_payment_loan)} ${baht(shown.last_loan_payment_amount)} ${convertLanguageDate(getCurrentLocale(), shown.last_loan_payment_date)}`}
            </Text>
          )}
          <View style={[s.flx_row, s.aic, {gap: 8}]}>
            <Image source={pictures.timeIcon} style={[s.rm_contain, {width: 20, height: 20}]} />
            <Text style={[s.fw6, s.accent]}>{translate(label.history_credit_loan)}</Text>
          </View>
        </Button>
      )}
    </View>
  );
}
