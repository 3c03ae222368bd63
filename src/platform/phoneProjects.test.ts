import {execFileSync} from 'node:child_process';
import {expect, test} from 'vitest';

type Attributes = {$: Record<string, string>};

test('the phone projects let no other app in and ask for no more than the client uses', () => {
  const expo = ['node_modules/expo/bin/cli', 'config', '--type', 'introspect', '--json'];
  const env = {...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1'};
  const {android, ios} = JSON.parse(execFileSync(process.execPath, expo, {env, encoding: 'utf8'}))._internal.modResults;
  const {manifest} = android.manifest;
  const [{$: application, ...parts}] = manifest.application;
  expect(application['android:allowBackup']).toBe('false');

  const components: (Attributes & {'intent-filter'?: unknown})[] = Object.values<Attributes[]>(parts).flat();
  const open = components.filter(component => component.$['android:exported'] === 'true' || component['intent-filter']);
  const launcher = {
    action: [{$: {'android:name': 'android.intent.action.MAIN'}}],
    category: [{$: {'android:name': 'android.intent.category.LAUNCHER'}}],
  };
  expect(open).toEqual([{$: expect.objectContaining({'android:name': '.MainActivity'}), 'intent-filter': [launcher]}]);
  // The system's own way to name an app; nothing listens to addresses.
  expect(ios.infoPlist.CFBundleURLTypes).toEqual([{CFBundleURLSchemes: ['com.velune.wallet']}]);

  const permissions: Attributes[] = manifest['uses-permission'];
  const named = (isRemoved: boolean) =>
    permissions
      .filter(({$}) => ($['tools:node'] === 'remove') === isRemoved)
      .map(({$}) => $['android:name']?.replace('android.permission.', ''))
      .sort();
  expect(named(false)).toEqual([
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'CAMERA',
    'INTERNET',
    'READ_EXTERNAL_STORAGE',
    'USE_BIOMETRIC',
    'USE_FINGERPRINT',
    'VIBRATE',
    'WRITE_EXTERNAL_STORAGE',
  ]);
  // Libraries would add these.
  expect(named(true)).toEqual(expect.arrayContaining(['READ_MEDIA_IMAGES', 'RECORD_AUDIO', 'SYSTEM_ALERT_WINDOW']));
});
