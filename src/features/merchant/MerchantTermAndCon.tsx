/*
 * Leads a merchant through the given documents, sending the answers as the pager asks for them.
 * Terms and conditions get a text to agree to, other pages get no texts from here. An answer
 * becomes one request, except that a refused permission yields an empty list, so the server is
 * told nothing of it.
 */
import {useDispatch} from 'react-redux';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {SceneProps} from '@/navigation/sceneProps';
import {deferred} from '@/platform/deferred';
import {DocumentPager} from '@/shared/document/DocumentPager';
import {MerchantActions} from '@/state/merchant';
import {answerTo, termsAnswer} from './documents';

/** The documents that a merchant answers before the merchant tab opens. */
export function MerchantTermAndCon({listUrl}: SceneProps['merchantTermAndCon']) {
  const dispatch = useDispatch();
  // Records the consent first and closes the scene only after the running animations.
  const finish = () => {
    dispatch(MerchantActions.merchantSuccessDataConsent());
    deferred.afterAnimations(() => router.leave(SceneKeys.merchant.termAndCon));
  };
  return (
    <DocumentPager
      pages={listUrl}
      withToken
      leftButton
      answers={page => (page.type === 'TERM_CON' ? termsAnswer(page) : {})}
      // Whoever cancels a permission only leaves.
      requests={(page, isAccepted) => (page.type === 'PERMISSION' && !isAccepted ? [] : [answerTo(page, isAccepted)])}
      onDone={finish}
    />
  );
}
