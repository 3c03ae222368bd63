import {useEffect, useRef, useState} from 'react';
import {Image, View} from 'react-native';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {alert} from '@/platform/alert';
import {Camera} from '@/platform/camera';
import type {CameraHandle} from '@/platform/camera.types';
import {s} from '@/theme/styles';
import {AlertUtils} from '@/util/device/alertUtils';
import {PermissionResponses, Permissions, PermissionTypes} from '@/util/device/permissions';
import {Button} from './Button';
import {controlName} from './controlNames';
import {moves} from './moves';
import {Text} from './Text';

/** Photographs the identity card during registration. The picture is not kept. */
export function CameraView() {
  const [granted, setGranted] = useState(false);
  const camera = useRef<CameraHandle>(null);
  useEffect(() => {
    const {authorized, undetermined} = PermissionResponses;
    const request = async () => setGranted((await Permissions.request(PermissionTypes.camera)) === authorized);
    Permissions.check(PermissionTypes.camera).then(status => {
      if (status === authorized) return setGranted(true);
      alert.show('Can we access your camera?', 'We need access so you can scan qr code', [
        {text: 'No way', style: 'cancel'},
        status === undetermined
          ? {text: 'OK', onPress: request}
          : {text: 'Open Settings', onPress: () => Permissions.openSettings()},
      ]);
    });
  }, []);

  const takePicture = async () => {
    try {
      if (!camera.current) throw new Error('There is no preview');
      await camera.current.capture();
    } catch {
      return AlertUtils.alertWithoutCancel(translate(LocaleKeys.error.api.timeout));
    }
    moves.openRegisterDone();
  };
  return (
    <View style={[s.flx_i, s.jcsb, s.bg_black]}>
      {granted && <Camera ref={camera} />}
      <View style={[s.flx_i, s.aic, s.jcc]}>
        <Image source={pictures.cardFinder} style={[s.w5, s.h5, s.rm_contain]} />
        <Text style={[s.white, s.tc, s.mt3]}>Line up the your id card to scan it</Text>
        <Text style={[s.white, s.tc]}>with your device's camera</Text>
      </View>
      <View style={[s.h3, s.bg_gray, s.aic, s.jcfe]}>
        <Button aria-label={controlName('takePicture')} onPress={takePicture} style={[s.aic, s.jcc, s.mb2, shutter]}>
          <Image source={pictures.cameraIcon} />
        </Button>
      </View>
    </View>
  );
}

const shutter = {
  width: 80,
  height: 80,
  borderRadius: 40,
  borderWidth: 4,
  borderColor: '#D5DCE8',
  backgroundColor: 'white',
  boxShadow: '0 2px 8px rgba(8, 20, 48, 0.2)',
};
