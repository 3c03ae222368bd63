import {useDispatch, useSelector} from 'react-redux';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {SceneProps} from '@/navigation/sceneProps';
import {DocumentPager} from '@/shared/document/DocumentPager';
import {RegisterMerchantActions} from '@/state/registerMerchant';
import type {RootState} from '@/state/root';
import {answerTo, termsAnswer} from './documents';

/** The documents that a user answers before registering a shop. Answers belong to a merchant, so that comes first. */
export function RegisterMerchantTermAndCon({listUrl}: SceneProps['registerMerchantTermAndCon']) {
  const dispatch = useDispatch();
  const isMerchant = useSelector((state: RootState) => state.registerMerchant.register_success);
  const finish = () => {
    dispatch(RegisterMerchantActions.registerMerchantSuccessDataConsent());
    router.open(SceneKeys.registerMerchant.profile, {action: 'redirect_uri=/?tab=2'});
  };
  return (
    <DocumentPager
      pages={listUrl}
      leftButton
      answers={page => (page.type === 'TERM_CON' ? termsAnswer(page) : {accept: undefined, refuse: undefined})}
      requests={(page, isAccepted) => [
        ...(isMerchant ? [] : [RegisterMerchantActions.registerMerchantUpdateProfile()]),
        answerTo(page, isAccepted),
      ]}
      onDone={finish}
    />
  );
}
