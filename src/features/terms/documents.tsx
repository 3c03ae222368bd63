/*
 * Four pages for reading that differ only in their title and in the slice field holding their
 * document's address. Each export passes both to one shared component, which reads the address
 * from the store and hands it to the page.
 */
import {useSelector} from 'react-redux';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {DocumentPage} from '@/shared/document/DocumentPage';
import type {RootState} from '@/state/root';

// The wallet's documents, to be read without an answer.

type Address = 'urlTermApp' | 'urlTermProfile' | 'urlTermPromptpay' | 'urlTermCashCard';

function Document({title, address}: {title: string; address: Address}) {
  // The field is looked up by name, so the page is drawn again once its address reaches the store;
  // until then the path is an empty string.
  const path = useSelector(({termandcondition}: RootState) => termandcondition[address]);
  return <DocumentPage leftButton title={title} titleLines={2} path={path ?? ''} />;
}

const {orvane, user, promptPay} = LocaleKeys.containers.me.termCondition;

export const TermConditionOrvane = () => <Document title={translate(orvane.headerTitle)} address="urlTermApp" />;
export const TermConditionUser = () => <Document title={translate(user.headerTitle)} address="urlTermProfile" />;
export const TermConditionPromptPay = () => (
  <Document title={translate(promptPay.headerTitle)} address="urlTermPromptpay" />
);
export const TermConditionCashCard = () => <Document title="Term Cash Card" address="urlTermCashCard" />;
