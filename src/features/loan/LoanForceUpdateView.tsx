/*
 * Walks the user through the loan documents listed in the store and then puts the loans' root
 * scene in place of this one. The pager asks this component which requests belong to an answer,
 * and calls back when it is done.
 */
import {useDispatch, useSelector} from 'react-redux';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {DocumentPager} from '@/shared/document/DocumentPager';
import type {RootState} from '@/state/root';
import {TermandconditionActions} from '@/state/termandcondition';

const {termAndConClear, termAndConditionClearSuccess, updateVersionTermAndConditionByType} = TermandconditionActions;

/** Asks to accept the changed documents of the loans. No page leads here. */
export function LoanForceUpdateView() {
  const dispatch = useDispatch();
  const pages = useSelector((state: RootState) => state.termandcondition.force_term_cons_loan);
  // Clears the documents before leaving; the replacing scene takes this one's place, so going back
  // does not return here.
  const finish = () => {
    dispatch(termAndConClear());
    router.open(SceneKeys.loan.root, {type: 'replace'});
  };
  // An accepted page yields one update request, a refused one an empty list.
  return (
    <DocumentPager
      pages={pages}
      requests={({groupName = '', type, version}, isAccepted) =>
        isAccepted ? [updateVersionTermAndConditionByType(groupName, type, version, 1)] : []
      }
      clear={termAndConditionClearSuccess}
      onDone={finish}
    />
  );
}
