/*
 * Hands the shared DocumentPage the path of the card's terms from the store, the texts of the
 * agreement and the way on to the scan page. The selector is called inside the JSX but
 * unconditionally, so the order of hooks stays the same on each render.
 */
import {useSelector} from 'react-redux';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {DocumentPage} from '@/shared/document/DocumentPage';
import type {RootState} from '@/state/root';

const {info} = LocaleKeys.containers.register;

/** The terms of the card, which are agreed to by going on. */
export const CashCardTermCondition = () => (
  <DocumentPage
    leftButton
    title={translate(LocaleKeys.containers.term_condition)}
    path={useSelector((state: RootState) => state.termandcondition.urlTermCashCard) ?? ''}
    agreement={[translate(info.msg_term_condition), translate(info.term_condition)]}
    tickFirst="please accept terms and conditions"
    accept={{text: translate(info.button.next), onPress: () => router.open(SceneKeys.cashcard.scan)}}
  />
);
