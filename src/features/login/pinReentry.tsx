import {useSelector} from 'react-redux';
import type {PINLayoutProps} from '@/components/PINLayout';
import {openScene} from '@/navigation/router';
import {StartupRouting} from '@/navigation/StartupRouting';
import {type SceneKey, SceneKeys} from '@/navigation/sceneKeys';
import {getStartupType} from '@/state/startup';
import {PINLoginPage} from './PINLoginPage';

const before = (slip: SceneKey, layout?: PINLayoutProps) => () => {
  const startupType = useSelector(getStartupType);
  return <PINLoginPage {...layout} onDone={() => openScene(slip) || StartupRouting.redirect(startupType)} />;
};

const {slip, ewalletslip, promptpayslip} = SceneKeys.payToMerchant;

// Pages that ask for the PIN once more before a slip. Where there is no such slip, the login leads on as usual.
export const LoginPINPay = before(slip);
export const LoginPINewallet = before(ewalletslip, {hideNavBar: true});
export const LoginPINpromptpay = before(promptpayslip, {hideNavBar: true});
