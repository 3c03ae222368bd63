/*
 * Asks for the owner's finger, first by releasing the secret in the secure storage, and with a
 * plain system prompt only when nothing was released there.
 */
import {applicationName} from 'expo-application';
import * as LocalAuthentication from 'expo-local-authentication';
import {Platform} from 'react-native';
import type {Fingerprint} from './fingerprint.types';
import {releaseSecret} from './secureStorage';

export const fingerprint: Fingerprint = {
  hasHardware: LocalAuthentication.hasHardwareAsync,
  // Both systems grant it when the client is installed.
  hasPermission: async () => true,
  // A passcode alone or a weak kind of biometrics doesn't count, which matches the strong level
  // that the prompt below demands.
  hasEnrolled: async () =>
    (await LocalAuthentication.getEnrolledLevelAsync()) === LocalAuthentication.SecurityLevel.BIOMETRIC_STRONG,
  // The prompts tell of failed attempts themselves.
  authenticate: async () => {
    if (await releaseSecret('fingerprintToken')) return;
    const result = await LocalAuthentication.authenticateAsync({
      promptMessage: applicationName ?? 'Velune',
      disableDeviceFallback: true,
      biometricsSecurityLevel: 'strong',
      fallbackLabel: '',
    });
    if (!result.success) throw new Error(result.error);
  },
  cancel: () => {
    // Expo offers this call for Android alone. A rejection is swallowed, since `cancel` returns
    // nothing that could carry it.
    if (Platform.OS === 'android') LocalAuthentication.cancelAuthenticate().catch(() => {});
  },
};
