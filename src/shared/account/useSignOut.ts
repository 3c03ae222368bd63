import {useDispatch} from 'react-redux';
import {networkError, timeoutError} from '@/api/responseCodes';
import {application} from '@/platform/application';
import {deferred} from '@/platform/deferred';
import {AuthenActions} from '@/state/authen';
import {LoginActions} from '@/state/login';
import {AlertUtils} from '@/util/device/alertUtils';
import {useRequest} from '@/workflow/useRequest';

/**
 * Gives the function that signs the user out, on the server and here, and ends the client. Whoever cannot reach the
 * server may leave all the same; a refusal keeps them signed in, and they may try again.
 */
export const useSignOut = () => {
  const dispatch = useDispatch();
  const {send} = useRequest(LoginActions.logOutClear, {stay: true});
  return () =>
    send(LoginActions.logOut(), result => {
      const unreached = result.kind === 'failed' && (networkError(result.code) || timeoutError(result.code));
      if (result.kind === 'done' || unreached) {
        dispatch(AuthenActions.authenLogout());
        deferred.afterAnimations(() => application.exit());
      } else if (result.kind === 'failed') {
        AlertUtils.alertWithoutCancel(result.message);
      }
    });
};
