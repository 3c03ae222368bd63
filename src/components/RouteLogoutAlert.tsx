import {useEffect, useEffectEvent, useRef} from 'react';
import {useDispatch} from 'react-redux';
import {backKey} from '@/platform/backKey';
import {AuthenActions} from '@/state/authen';
import {LogoutAlert, type LogoutAlertHandle} from './LogoutAlert';
import {moves} from './moves';

interface RouteLogoutAlertProps {
  /** In place of the question; says whether it has handled the press. */
  onBackPress?: () => boolean;
  onAccept?: () => void;
  onCancel?: () => void;
}

/** On the home screen the hardware back key asks whether to log out. */
export function RouteLogoutAlert({onBackPress, onAccept, onCancel}: RouteLogoutAlertProps) {
  const dispatch = useDispatch();
  const question = useRef<LogoutAlertHandle>(null);
  const isAsking = useRef(false);

  const ask = () => {
    if (isAsking.current || !moves.canLogout()) return false;
    isAsking.current = true;
    question.current?.alert();
    return true;
  };
  const press = useEffectEvent(() => (onBackPress ?? ask)());
  useEffect(() => backKey.subscribe(() => press()), []);

  const logOut = () => {
    dispatch(AuthenActions.authenPendingLogout());
    moves.resetToLoginPin();
  };
  const stay = () => {
    isAsking.current = false;
  };
  return <LogoutAlert ref={question} onAccept={onAccept ?? logOut} onCancel={onCancel ?? stay} />;
}
