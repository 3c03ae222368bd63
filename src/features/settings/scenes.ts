/*
 * Maps the scenes of the settings to loaders that import a page's module when it is called for.
 */
import type {Screens} from '@/navigation/sceneTable';

/**
 * Serves both `settingsFingerprintHome` and `profileSettingsTouchPIN`, so a change to that page
 * shows in two scenes.
 */
const settingsFingerprint = async () => (await import('./SettingsFingerprint')).SettingsFingerprint;

export const screens = {
  profileSettingsHome: async () => (await import('./ProfileSettingsHome')).ProfileSettingsHome,
  settingsFingerprintHome: settingsFingerprint,
  profileSettingsTouchPIN: settingsFingerprint,
  profileSettingsFingerprint: async () => (await import('./ProfileSettingsFingerprint')).ProfileSettingsFingerprint,
  profileSettingsLanguage: async () => (await import('./ProfileSettingsLanguage')).ProfileSettingsLanguage,
  profileSettingsProfile: async () => (await import('./ProfileSettingsProfile')).ProfileSettingsProfile,
  settingLinkAccount: async () => (await import('./ProfileSettingsCurrency')).ProfileSettingsCurrency,
} satisfies Screens;
