import {useEffect, useEffectEvent, useState} from 'react';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import type {Action} from '@/state/defineSlice';
import type {ConsentPage} from '@/state/records';
import {useRequest} from '@/workflow/useRequest';
import {DocumentPage, type DocumentPageProps} from './DocumentPage';

/** What the buttons under a document of each type say; under any other type there are none. */
export const answerTexts = (type: string): {refuse?: string; accept?: string} => {
  const {accept, confirm, not_accept} = LocaleKeys.button;
  switch (type) {
    case 'TERM_CON':
      return {accept: translate(confirm)};
    case 'PERMISSION':
      return {
        refuse: translate(LocaleKeys.containers.home.wallet.transfer.modal.btn_cancel),
        accept: translate(accept),
      };
    case 'DATA_CONSENT':
      return {refuse: translate(not_accept), accept: translate(accept)};
    default:
      return {};
  }
};

interface DocumentPagerProps extends Pick<DocumentPageProps, 'withToken' | 'leftButton' | 'onLeave'> {
  pages: readonly ConsentPage[];
  /** The requests that tell the server an answer, one after the other. Without any, the answer leaves the scene. */
  requests: (page: ConsentPage, isAccepted: boolean) => readonly Action[];
  /** Whether the next request follows also when this one is refused. */
  mayFail?: (request: Action) => boolean;
  /** Empties the result fields of the requests' slice. */
  clear?: () => Action;
  /** The buttons' texts where they are not the usual ones, and what is to be ticked. */
  answers?: (page: ConsentPage) => {refuse?: string; accept?: string; agreement?: readonly string[]};
  /** The last page is answered, or there was none. */
  onDone: () => void;
}

/** Documents to be answered one after the other; the next one comes when the server has taken the answer. */
export function DocumentPager({pages, requests, mayFail, clear, answers, onDone, ...rest}: DocumentPagerProps) {
  // As they were at first: the answers may empty the list that they came from.
  const [list] = useState(pages);
  const [place, setPlace] = useState(0);
  const {ask} = useRequest(clear, {stay: true});
  const page = list[place];

  const finish = useEffectEvent(onDone);
  const isEmpty = list.length === 0;
  useEffect(() => {
    if (isEmpty) finish();
  }, [isEmpty]);
  if (!page) return null;

  const turn = () => (place + 1 < list.length ? setPlace(place + 1) : onDone());
  const send = ([first, ...others]: readonly Action[]) => {
    if (!first) return;
    const goOn = () => (others.length > 0 ? send(others) : turn());
    ask(first, goOn, mayFail?.(first) ? goOn : undefined);
  };
  const answer = (text: string | undefined, isAccepted: boolean) => {
    const actions = requests(page, isAccepted);
    const leaves = actions.length === 0;
    return text === undefined ? undefined : {text, leaves, onPress: () => (leaves ? router.back() : send(actions))};
  };
  const {refuse, accept, agreement} = {...answerTexts(page.type), ...answers?.(page)};
  return (
    <DocumentPage
      key={place}
      {...rest}
      title={page.title}
      path={page.url}
      agreement={agreement}
      refuse={answer(refuse, false)}
      accept={answer(accept, true)}
    />
  );
}
