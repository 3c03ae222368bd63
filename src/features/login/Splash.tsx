import {useEffect, useState} from 'react';
import {useSelector} from 'react-redux';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {system} from '@/platform/system';
import type {RootState} from '@/state/root';
import {DeviceInfo} from '@/util/device/deviceInfo';
import {PermissionsAndroid} from '@/util/device/permissionsAndroid';
import {SplashRender} from './SplashRender';

/** Asks the device where it is; `onEnd` is called whether or not it can tell. */
const locate = (onEnd: () => void) => {
  const read = () => DeviceInfo.getLocation(onEnd, onEnd);
  const switchOn = () => DeviceInfo.openLocation(isOn => (isOn ? read() : onEnd()), onEnd);
  if (system.os === 'android') PermissionsAndroid.requestLocation('get location', switchOn, onEnd);
  else read();
};

/** A splash that asks for the device's position. With `redirect` it then leads on by itself, past the landing's checks. */
export function Splash({redirect = false}: {redirect?: boolean}) {
  const started = useSelector((state: RootState) => state.startup.startup);
  const isActivated = useSelector((state: RootState) => state.authen.isActivated);
  const [isLocated, setLocated] = useState(false);
  useEffect(() => locate(() => setLocated(true)), []);
  useEffect(() => {
    if (redirect && started && isLocated) router.open(isActivated ? SceneKeys.loginPin : SceneKeys.tutorial);
  }, [redirect, started, isLocated, isActivated]);
  return <SplashRender />;
}
