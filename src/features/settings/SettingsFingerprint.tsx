/*
 * Asks for a finger as soon as the page opens, then switches fingerprint login to the opposite of
 * what it is. The token in the store decides picture, texts and which of the two requests is sent.
 * The whole page is one button, so a scan can be started again by touching it anywhere.
 */
import {useEffect, useEffectEvent} from 'react';
import {Image, View} from 'react-native';
import {useSelector} from 'react-redux';
import {BackgroundView} from '@/components/BackgroundView';
import {Button} from '@/components/Button';
import {NormalText} from '@/components/NormalText';
import {SmallText} from '@/components/SmallText';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {useFingerScan} from '@/shared/pin/useFingerScan';
import {hasFingerprintToken} from '@/state/authen';
import {LoginActions} from '@/state/login';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {tellInTitle, useRequest} from '@/workflow/useRequest';

const {header, subheader} = LocaleKeys.containers.settings.fingerprint;

/** Switches fingerprint login on or off by a touch of the finger. */
export function SettingsFingerprint() {
  const isOn = useSelector(({authen}: RootState) => hasFingerprintToken(authen));
  const {ask} = useRequest(undefined, {stay: true});
  const scan = useFingerScan(isOn);

  // Both directions ask the server here, whereas `ProfileSettingsFingerprint` switches off in the
  // store alone. There is no callback for success: the page changes by itself once the token in
  // the store does.
  const change = () =>
    ask(
      isOn ? LoginActions.loginFingerprintDeleteRequest() : LoginActions.loginFingerprintAuthenRequest(),
      undefined,
      tellInTitle,
    );
  const waitForFinger = () => scan.start(change);
  // Lets the effect below call the latest `waitForFinger` with an empty dependency list. The
  // function is made anew at each render, so as a dependency it would start a scan after each one.
  const begin = useEffectEvent(waitForFinger);
  // Starts the first scan on mounting; a later one takes a press.
  useEffect(() => begin(), []);

  return (
    <>
      <Button onPress={waitForFinger} style={[s.flx_i, s.bg_accent]}>
        <BackgroundView style={s.bg_black_20}>
          <View style={[s.flx_i, s.aic, s.jcfe]}>
            <Image
              source={isOn ? pictures.fingerprintDisable : pictures.fingerprintEnable}
              style={[s.h4, s.w4, s.mb3, s.rm_contain]}
            />
          </View>
          <View style={[s.flx_i, s.aic, s.jcc, s.ph3]}>
            <NormalText style={[s.black, s.tc]}>
              {translate(isOn ? header.disabled.text : header.enabled)}
              {isOn && <Text style={s.primary_red}>{translate(header.disabled.mark)}</Text>}
            </NormalText>
            <SmallText style={s.tc}>{translate(isOn ? subheader.disabled : subheader.enabled)}</SmallText>
          </View>
        </BackgroundView>
      </Button>
      {scan.prompt}
    </>
  );
}
