/*
 * Takes the list of documents from the store and leaves the paging through them to
 * `DocumentPager`. Each answer becomes one update for the server, with 1 for accepted and 0 for
 * refused.
 */
import {useDispatch, useSelector} from 'react-redux';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {DocumentPager} from '@/shared/document/DocumentPager';
import type {RootState} from '@/state/root';
import {TermandconditionActions} from '@/state/termandcondition';

/** Asks for an answer to each document on the server's list. No page leads here. */
export function ForceUpdateTermconOrDataconsentView() {
  const dispatch = useDispatch();
  const pages = useSelector((state: RootState) => state.termandcondition.force_term_cons);
  // Called when the pager is done. The stored terms are cleared before the main page opens, so
  // that page doesn't start with the old list.
  const finish = () => {
    dispatch(TermandconditionActions.termAndConClear());
    router.open(SceneKeys.main, {type: 'reset'});
  };
  return (
    <DocumentPager
      pages={pages}
      requests={({groupName = '', type, version}, isAccepted) => [
        TermandconditionActions.updateVersionTermAndConditionByType(groupName, type, version, isAccepted ? 1 : 0),
      ]}
      clear={TermandconditionActions.termAndConditionClearSuccess}
      onDone={finish}
    />
  );
}
