/*
 * Offers a single button that turns fingerprint login to the opposite of what it is. Whether the
 * store has a fingerprint token decides the icon, the spoken label and the direction of the
 * change. A press doesn't dispatch by itself but hands `change` to the finger scan, whose prompt
 * is rendered along with the page.
 */
import {Image, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {Button} from '@/components/Button';
import {Icon} from '@/components/Icon';
import {ImageBackground} from '@/components/ImageBackground';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {useFingerScan} from '@/shared/pin/useFingerScan';
import {AuthenActions, hasFingerprintToken} from '@/state/authen';
import {LoginActions} from '@/state/login';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';

const {header} = LocaleKeys.containers.settings.fingerprint;

/**
 * Switches fingerprint login on, and off for this device alone: the server keeps honouring the token. Before anything
 * leads here, switching off has to ask the server too.
 */
export function ProfileSettingsFingerprint() {
  const dispatch = useDispatch();
  // There is no local switch beside the token, so the icon can't run ahead of the store: it turns
  // when the token does.
  const isOn = useSelector(({authen}: RootState) => hasFingerprintToken(authen));
  const scan = useFingerScan(isOn);

  // The directions differ in kind. Switching off is a plain write to the store, while switching on
  // starts a request, and the button keeps its look until a token has been stored.
  const change = () =>
    dispatch(isOn ? AuthenActions.authenStoreFingerprintToken('') : LoginActions.loginFingerprintAuthenRequest());

  return (
    <ImageBackground style={[s.flx_i, s.pt_navbar]}>
      <View style={[s.flx_i, s.aic, s.jcsb, s.pv4]}>
        <Image source={pictures.fingerprintMedium} style={[s.h4, s.w4, s.rm_contain]} />
        <Button
          aria-label={
            isOn ? translate(header.disabled.text) + translate(header.disabled.mark) : translate(header.enabled)
          }
          onPress={() => scan.start(change)}
          style={s.pa2}
        >
          <Icon name={isOn ? 'times-circle' : 'check-circle'} style={[s.f1, isOn ? s.primary_red : s.black_50]} />
        </Button>
      </View>
      {scan.prompt}
    </ImageBackground>
  );
}
