import {useDispatch, useSelector} from 'react-redux';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {SceneProps} from '@/navigation/sceneProps';
import {DocumentPager} from '@/shared/document/DocumentPager';
import {RegisterMerchantActions, RegisterMerchantTypes} from '@/state/registerMerchant';
import type {RootState} from '@/state/root';
import {answerTo, termsAnswer} from './documents';

/** The documents that a user answers before registering a shop. Answers belong to a merchant, so that comes first. */
export function RegisterMerchantTermAndCon({listUrl}: SceneProps['registerMerchantTermAndCon']) {
  const dispatch = useDispatch();
  // Whoever began earlier is a merchant since the login, and need not become one again.
  const {register_success: isMerchant, isMerchantStatusMock: isNew} = useSelector(
    (state: RootState) => state.registerMerchant,
  );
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
        ...(isNew ? [] : [RegisterMerchantActions.registerMerchantUpdateProfile()]),
        answerTo(page, isAccepted),
      ]}
      mayFail={({type}) => isMerchant && type === RegisterMerchantTypes.REGISTER_MERCHANT_UPDATE_PROFILE}
      onDone={finish}
    />
  );
}
