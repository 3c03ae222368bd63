/*
 * Shows the user documents to be answered, with title, address and version taken from the
 * `termandcondition` state. The pages for APP, PROMPTPAY and USER send their answer through
 * `useAnswer`, which clears that document's flag and opens the next one or the main page. The page
 * for the cash card stands apart: it sends another request, clears no flag and goes straight to
 * the main page.
 */
import {useDispatch, useSelector, useStore} from 'react-redux';
import {askToLogOut} from '@/components/LogoutAlert';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {alert} from '@/platform/alert';
import {forcedTerms} from '@/shared/account/forcedTerms';
import {useSignOut} from '@/shared/account/useSignOut';
import {DocumentPage} from '@/shared/document/DocumentPage';
import type {RootState} from '@/state/root';
import {TermandconditionActions} from '@/state/termandcondition';
import type {Failure} from '@/workflow/outcomes';
import {tellInTitle, useRequest} from '@/workflow/useRequest';

// Documents that have changed since the user accepted them. Each must be answered before the wallet can be used; a
// refusal counts as an answer, too.

const {info, term_condition} = LocaleKeys.containers.register;
const {button} = LocaleKeys.components.alert;

/**
 * `group` names the document to the server and `force` is its flag in the store. The two must
 * belong together, or an answer would clear the flag of another document and leave its own set.
 */
interface Document {
  group: 'APP' | 'PROMPTPAY' | 'USER';
  force: 'forceTermApp' | 'forceTermPromptpay' | 'forceTermProfile';
}

/**
 * The server's message stands as the title, with no text below. The flag is not cleared after a
 * failure, so the document still waits for its answer.
 */
const tellRefusal = ({message}: Failure) => alert.show(message, '', [{text: translate(button.ok)}]);

/** Tells the server the answer to a version of a document, and leads to the next document that waits for one. */
const useAnswer = ({group, force}: Document, version = '') => {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const {ask} = useRequest(TermandconditionActions.termAndConditionClearSuccess, {stay: true});

  const goOn = () => {
    // Read when the answer has gone through, not when the page was drawn, so changes made in
    // between are kept. After an answer for APP, `forceTermApp` is false in this copy and the
    // other two flags stand as they were.
    const terms = {...store.getState().termandcondition, [force]: false};
    dispatch(TermandconditionActions.termAndConditionForceUpdate.from(terms));
    // Works on the same copy that was dispatched, so the document just answered no longer counts
    // as waiting.
    const next = forcedTerms(terms);
    if (next) router.open(next, {type: 'replace'});
    else router.open(SceneKeys.main, {type: 'reset'});
  };
  // 1 accepts and 0 refuses. Both lead on through `goOn`; only a failed request ends in
  // `tellRefusal`.
  return (answer: number) =>
    ask(TermandconditionActions.updateVersionTermAndConditionByType(group, '', version, answer), goOn, tellRefusal);
};

/** Whoever can't or won't answer can only sign out. */
const useLeave = () => {
  const signOut = useSignOut();
  // Returns a function for the press, but `useLeave` itself calls a hook, so pages must call it on
  // each render and not inside a handler.
  return () => askToLogOut(signOut);
};

/**
 * Offers no refusal, unlike the other two: the user accepts, with 1, or leaves by way of signing
 * out.
 */
export function TermandConditionApplication() {
  const {labelTermApp, urlTermApp = '', versionTermApp} = useSelector((state: RootState) => state.termandcondition);
  const answer = useAnswer({group: 'APP', force: 'forceTermApp'}, versionTermApp);
  return (
    <DocumentPage
      withToken
      title={labelTermApp}
      titleLines={2}
      path={urlTermApp}
      onLeave={useLeave()}
      agreement={[translate(info.msg_term_condition), translate(info.term_condition)]}
      accept={{text: translate(button.accept), onPress: () => answer(1)}}
    />
  );
}

export function TermandConditionPromptpay() {
  const terms = useSelector((state: RootState) => state.termandcondition);
  const answer = useAnswer({group: 'PROMPTPAY', force: 'forceTermPromptpay'}, terms.versionTermPromptpay);
  return <Choice title={terms.labelTermPromptpay} path={terms.urlTermPromptpay} answer={answer} />;
}

export function TermandConditionProfile() {
  const terms = useSelector((state: RootState) => state.termandcondition);
  const answer = useAnswer({group: 'USER', force: 'forceTermProfile'}, terms.versionTermProfile);
  return <Choice title={terms.labelTermProfile} path={terms.urlTermProfile} answer={answer} />;
}

interface ChoiceProps {
  title?: string;
  path?: string;
  answer: (answer: number) => void;
}

/**
 * The shared page of the documents that may be refused. A missing address becomes an empty text,
 * so `DocumentPage` always gets a string.
 */
function Choice({title, path = '', answer}: ChoiceProps) {
  return (
    <DocumentPage
      withToken
      title={title}
      titleLines={2}
      path={path}
      onLeave={useLeave()}
      refuse={{text: translate(term_condition.btn.deny), onPress: () => answer(0)}}
      accept={{text: translate(term_condition.btn.accept), onPress: () => answer(1)}}
    />
  );
}

/** The terms of the cash card. No page leads here. */
export function TermandConditionCashcard() {
  const {labelTermCashCard, urlTermCashCard = ''} = useSelector((state: RootState) => state.termandcondition);
  const {ask} = useRequest(TermandconditionActions.termAndConditionClearSuccess, {stay: true});
  // Moves on only when the request has succeeded; a failure goes to `tellInTitle` and the page
  // stays.
  const agree = () =>
    ask(
      TermandconditionActions.updateVersionTermAndCondition(false, false, false, true),
      () => router.open(SceneKeys.main, {type: 'push'}),
      tellInTitle,
    );
  return (
    <DocumentPage
      withToken
      title={labelTermCashCard}
      titleLines={2}
      path={urlTermCashCard}
      agreement={[translate(info.msg_term_condition), translate(info.term_condition)]}
      tickFirst="please accept terms and conditions"
      accept={{text: translate(info.button.next), onPress: agree}}
    />
  );
}
