/*
 * Draws one loan account: its number, the amounts and dates in pairs, and the buttons to draw and
 * repay. It holds no state and asks for nothing itself; figures, bill and handlers come from the
 * parent. Without figures it shows either a loading text or an offer to try again. The weekly bill
 * arrives separately, so the page can be drawn before it is there.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {BottomButtonWhiteBackground} from '@/components/BottomButtonWhiteBackground';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import type {ButtonProps} from '@/components/Button';
import {FittedText} from '@/components/FittedText';
import {bankGradient, disabledColours} from '@/components/gradients';
import {NotLoaded} from '@/components/NotLoaded';
import {RefreshControl} from '@/components/RefreshControl';
import {ScrollBody} from '@/components/ScrollBody';
import {Text} from '@/components/Text';
import {getCurrentLocale, translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import type {LoanAccountSummary} from '@/state/loan';
import {s} from '@/theme/styles';
import {convertLanguageDate, convertLanguageDateWeeklyDueDate} from '@/util/dates';
import {baht} from './baht';

const {label, button} = LocaleKeys.containers.loan.loan_main;

/**
 * Joins the addition directly in Thai and puts it in brackets after a space in other languages.
 * Being a function, it reads the language at each render; a constant would keep the one from when
 * the module was loaded.
 */
const weeklyDueDate = () => {
  const addition = translate(label.weekly_due_date_add_on);
  return translate(label.weekly_due_date) + (getCurrentLocale() === 'TH' ? addition : ` (${addition})`);
};

/** What is due on an account each week. */
export interface WeeklyBill {
  /**
   * Text, like the status values below; it is formatted only when drawn.
   */
  weekly_amount: string;
  weekly_payment_due_date: string;
}

interface AccountPageProps {
  accountNo: string;
  /** Missing until the bank has told them. */
  figures?: Partial<LoanAccountSummary>;
  /** Missing until it has been asked for. */
  bill?: WeeklyBill;
  /**
   * Matters only while the figures are missing: once they are there, a refresh leaves them on the
   * page instead of going back to the loading text.
   */
  isLoading: boolean;
  onRefresh: () => void;
  onDraw: () => void;
  onRepay: () => void;
  /**
   * Goes to both buttons, so the parent learns when a press on either begins and ends.
   */
  touch: Pick<ButtonProps, 'onPressIn' | 'onPressOut'>;
}

/** A bound account: what is owed, what is due, and what can still be drawn. */
export function AccountPage(props: AccountPageProps) {
  const {accountNo, figures, bill, isLoading, onRefresh, onDraw, onRepay, touch} = props;
  // Made before the branches because both show it: the user can tell which account is loading or
  // has failed.
  const number = (
    <Text role="heading" style={[s.f4, s.fw6, s.tc]}>
      {`${translate(label.account_no)} ${accountNo}`}
    </Text>
  );
  // Tests for the object, not for its fields. Figures with some fields missing pass on to the full
  // page, where a value that comes out empty is drawn as '-'.
  if (!figures) {
    return (
      <View style={[s.flx_i, s.pt2]}>
        {number}
        {isLoading ? (
          <View style={[s.flx_i, s.jcc]}>
            <Text role="status" style={s.tc}>
              {translate(label.loading)}
            </Text>
          </View>
        ) : (
          <NotLoaded reason="" onTryAgain={onRefresh} />
        )}
      </View>
    );
  }
  // The flags are text, so only '1' allows drawing; '0', a missing field or the number 1 would
  // leave the button disabled. Repaying follows its own flag in the same way, so one can be open
  // while the other is shut.
  const canDraw = figures.release_status === '1';
  const canRepay = figures.payment_status === '1';
  // The pull control is told that nothing is refreshing, so it shows no lasting spinner of its
  // own. The bill is read with a fallback because it may still be missing when the figures are
  // drawn. The draw button changes colour when disabled, whereas the repay button fades, and both
  // are also disabled so that the look and the behaviour agree.
  return (
    <ScrollBody
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
      contentContainerStyle={[s.ph3, s.pv2, {gap: 12}]}
    >
      {number}
      <Pair>
        <Figure caption={translate(label.debt)} value={baht(figures.credit_usage)} />
        <Figure caption={translate(label.credit_loan_limit)} value={baht(figures.credit_limit)} />
      </Pair>
      <Pair>
        <Figure
          caption={weeklyDueDate()}
          value={convertLanguageDateWeeklyDueDate(getCurrentLocale(), bill?.weekly_payment_due_date ?? '')}
        />
        <Figure caption={translate(label.payment)} value={baht(bill?.weekly_amount)} />
      </Pair>
      <Pair>
        <Figure
          caption={translate(label.due_date)}
          value={convertLanguageDate(getCurrentLocale(), figures.payment_due_date)}
        />
        <Figure caption={translate(label.payment)} value={baht(figures.min_payment)} />
      </Pair>
      <View>
        <Text style={[s.tc, s.black_60]}>{translate(label.available_limit)}</Text>
        <FittedText style={[s.f2, s.b, s.tc, s.accent]}>{baht(figures.available_limit)}</FittedText>
      </View>
      <BottomGradientButton
        {...touch}
        text={translate(button.use_loan_limit)}
        color={canDraw ? bankGradient.color : disabledColours}
        disabled={!canDraw}
        onPress={onDraw}
      />
      <BottomButtonWhiteBackground
        {...touch}
        text={translate(button.repayment)}
        disabled={!canRepay}
        onPress={onRepay}
        style={!canRepay && s.o_40}
      />
    </ScrollBody>
  );
}

/**
 * The children stretch equally, so two figures get half the row each, less the gap: in a row of
 * 312 that is 150 each.
 */
const Pair = ({children}: {children: ReactNode}) => <View style={[s.flx_row, {gap: 12}]}>{children}</View>;

/** A figure that is not known leaves its place empty. */
const Figure = ({caption, value}: {caption: string; value?: string}) => (
  <View style={[s.flx_i, s.jcsb]}>
    <Text style={[s.f6, s.black_60]}>{caption}</Text>
    <FittedText style={[s.f5, s.fw6]}>{value || '-'}</FittedText>
  </View>
);
