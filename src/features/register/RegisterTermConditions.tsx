/*
 * Shows the documents of the registration one after another and sends the customer's answer to
 * each. Titles and paths come from the `termandcondition` state, and `DocumentPage` does the
 * display. The three numbered pages share `useAnswer`, which ties a group name to the scene that
 * follows: app terms, PromptPay, profile, then the PIN. The product page sends its answer by a
 * request of its own and joins that path at the profile terms.
 */
import {Image} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {getCurrentLocale, translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {type SceneKey, SceneKeys} from '@/navigation/sceneKeys';
import {DocumentPage} from '@/shared/document/DocumentPage';
import {answerTexts} from '@/shared/document/DocumentPager';
import {RegisterActions} from '@/state/register';
import type {RootState} from '@/state/root';
import {Metrics, s} from '@/theme/styles';
import {useRequest} from '@/workflow/useRequest';

/**
 * Indexed by step and then by the current locale, so a further locale needs a picture in every
 * step.
 */
const steps = {
  1: {TH: pictures.iconTermStep1Th, EN: pictures.iconTermStep1En},
  2: {TH: pictures.iconTermStep2Th, EN: pictures.iconTermStep2En},
  3: {TH: pictures.iconTermStep3Th, EN: pictures.iconTermStep3En},
};

/** Shows which of the documents the page is. */
function StepBar({step}: {step: keyof typeof steps}) {
  // Keeps the pictures at 300 to 64: a screen 360 wide gives a width of 300 and a height of 64.
  const width = Metrics.screen.width / 1.2;
  return (
    <Image
      source={steps[step][getCurrentLocale()]}
      style={[s.asc, s.mv2, s.rm_contain, {width, height: (width * 64) / 300}]}
    />
  );
}

/** Tells the server what the customer has answered; the next page comes when it has taken that, a refusal as well. */
const useAnswer = (groupName: string, next: SceneKey) => {
  const {ask} = useRequest(undefined, {stay: true});
  return (isAccepted: boolean | number) =>
    ask(RegisterActions.registerAcceptTermCondition(groupName, isAccepted), () => router.open(next));
};

/**
 * These are keys, not texts. They are translated during rendering, so the pages follow the locale
 * of that moment.
 */
const {btn} = LocaleKeys.containers.register.term_condition;
const {info} = LocaleKeys.containers.register;

/** The terms of the service. Without them there is no wallet. */
export function RegisterTermCondition() {
  const {titleTermApp, urlTermApp = ''} = useSelector((state: RootState) => state.termandcondition);
  // The page passes no `refuse`, so the answer sent for this group can only be true.
  const answer = useAnswer('APP', SceneKeys.register.registerTermConditionPromptpay);
  return (
    <DocumentPage
      withToken
      title={titleTermApp}
      path={urlTermApp}
      header={<StepBar step={1} />}
      agreement={[translate(info.msg_term_condition), translate(info.term_condition)]}
      accept={{text: translate(info.button.bottom), onPress: () => answer(true)}}
    />
  );
}

/**
 * Both answers lead to the profile terms; the refusal is sent as false and doesn't end the
 * registration.
 */
export function RegisterTermConditionPromptpay() {
  const {titleTermPromptpay, urlTermPromptpay = ''} = useSelector((state: RootState) => state.termandcondition);
  const answer = useAnswer('PROMPTPAY', SceneKeys.register.registerTermConditionProfile);
  return (
    <DocumentPage
      withToken
      title={titleTermPromptpay}
      path={urlTermPromptpay}
      header={<StepBar step={2} />}
      refuse={{text: translate(btn.deny), onPress: () => answer(false)}}
      accept={{text: translate(btn.accept), onPress: () => answer(true)}}
    />
  );
}

/**
 * The last document before the PIN, which follows a refusal too.
 */
export function RegisterTermConditionProfile() {
  const {titleTermProfile, urlTermProfile = ''} = useSelector((state: RootState) => state.termandcondition);
  const answer = useAnswer('USER', SceneKeys.register.createPin);
  return (
    <DocumentPage
      withToken
      title={titleTermProfile}
      path={urlTermProfile}
      header={<StepBar step={3} />}
      // The server takes numbers here.
      refuse={{text: translate(btn.deny), onPress: () => answer(0)}}
      accept={{text: translate(btn.accept), onPress: () => answer(1)}}
    />
  );
}

/** A consent to the use of data for new products. No page leads here. */
export function RegisterTermConditionProduct() {
  const dispatch = useDispatch();
  const terms = useSelector((state: RootState) => state.termandcondition);
  const {ask} = useRequest(undefined, {stay: true});
  // Takes 0 or 1. The `true` beside it is the same for both answers, so the second argument alone
  // tells them apart.
  const answer = (isAccepted: number) =>
    ask(RegisterActions.registerAcceptTermConditionProductDevelopment(true, isAccepted), () => {
      router.open(SceneKeys.register.registerTermConditionProfile);
      dispatch(RegisterActions.registerClearSuccess());
    });

  // The type of the document decides which buttons there are: a missing text leaves its button
  // out. The refusing button shows the text found here, while the accepting one takes its label
  // from the general key.
  const {refuse, accept} = answerTexts(terms.typeProductDevelopment ?? '');
  return (
    <DocumentPage
      withToken
      leftButton
      title={terms.titleTermProductDevelopment}
      path={terms.urlTermProductDevelopment ?? ''}
      header={<StepBar step={2} />}
      refuse={refuse ? {text: refuse, onPress: () => answer(0)} : undefined}
      accept={accept ? {text: translate(LocaleKeys.button.accept), onPress: () => answer(1)} : undefined}
    />
  );
}
