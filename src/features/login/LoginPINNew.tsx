import {useSelector} from 'react-redux';
import {StartupRouting} from '@/navigation/StartupRouting';
import {getStartupType} from '@/state/startup';
import {PINLoginPage} from './PINLoginPage';

/** Logs in on a device that has just been bound to the account. */
export function LoginPINNew() {
  const startupType = useSelector(getStartupType);
  return <PINLoginPage onDone={() => StartupRouting.redirect(startupType)} />;
}
