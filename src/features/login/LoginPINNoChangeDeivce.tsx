/*
 * Wraps `PINLoginPage` for a known device: the fingerprint button is shown only if the login state
 * holds a fingerprint token, and a successful login is routed on by the startup type.
 */
import {useSelector} from 'react-redux';
import {StartupRouting} from '@/navigation/StartupRouting';
import {hasFingerprintToken} from '@/state/authen';
import type {RootState} from '@/state/root';
import {getStartupType} from '@/state/startup';
import {PINLoginPage} from './PINLoginPage';

/** Logs in on the device that the account is bound to. */
export function LoginPINNoChangeDeivce() {
  const startupType = useSelector(getStartupType);
  const takesFinger = useSelector(({authen}: RootState) => hasFingerprintToken(authen));
  return <PINLoginPage showFingerprint={takesFinger} onDone={() => StartupRouting.redirect(startupType)} />;
}
