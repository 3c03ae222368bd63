import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {AuthenActions} from '@/state/authen';
import {DeviceActions} from '@/state/device';
import {LoginActions} from '@/state/login';
import type {RootState} from '@/state/root';
import {LoginPINNormal} from './LoginPINNormal';
import {RememberedUserLogin} from './RememberedUserLogin';

/** The login: by PIN for whoever this device remembers, else by the mobile number first. */
export function LoginPIN() {
  const dispatch = useDispatch();
  const {isActivated, mobileNo, logoutPending} = useSelector((state: RootState) => state.authen);

  useEffect(() => {
    dispatch(LoginActions.loginPosition(true));
  }, [dispatch]);
  // A session can end while this page lies under others; it is cleared away at once.
  useEffect(() => {
    if (logoutPending) dispatch(AuthenActions.authenLogout());
  }, [dispatch, logoutPending]);

  const changeUser = () => {
    dispatch(AuthenActions.authenClear());
    dispatch(DeviceActions.deviceClear());
    router.open(SceneKeys.tutorial, {type: 'reset'});
  };

  return isActivated && mobileNo ? <RememberedUserLogin onChangeUser={changeUser} /> : <LoginPINNormal />;
}
