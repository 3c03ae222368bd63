/*
 * Generates the Android and iOS projects once with Expo's prebuild, in a temporary folder, and
 * then reads the resulting files. This tests what app.json and the config plugins bring about
 * together, not the plugins one by one. The tests share that folder and just read from it, so
 * their order doesn't matter; it is removed at the end.
 */
import {execFile} from 'node:child_process';
import {cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join, resolve} from 'node:path';
import {promisify} from 'node:util';
import {XML} from 'expo/config-plugins';
import {afterAll, beforeAll, expect, test} from 'vitest';

type Attributes = {$: Record<string, string>};
/**
 * The XML reader puts attributes under $ and gives child elements as lists, even where there is a
 * single one.
 */
type Manifest = {application: [Attributes & Record<string, Attributes[]>]; 'uses-permission': Attributes[]};

const folder = mkdtempSync(join(tmpdir(), 'velune-'));
const read = (path: string) => readFileSync(join(folder, path), 'utf8');
const readManifest = async () =>
  (await XML.readXMLAsync({path: join(folder, 'android/app/src/main/AndroidManifest.xml')})).manifest as Manifest;

beforeAll(async () => {
  // Prebuild writes into its working folder, so it gets a copy of what the configuration needs and
  // the repository stays as it is.
  for (const part of ['app.json', 'package.json', 'src/platform']) cpSync(part, join(folder, part), {recursive: true});
  // A link spares copying the packages, yet lets the command and the plugins find them from inside
  // the folder.
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  // Stands for the operator's push file; its content matters just for the comparison with the copy
  // in the Android project.
  writeFileSync(join(folder, 'operator.json'), '{"project_info": {}}');
  const env = {
    ...process.env,
    CI: '1',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    GOOGLE_SERVICES_JSON: 'operator.json',
    GOOGLE_MAPS_ANDROID_KEY: 'maps-key',
  };
  const expo = ['node_modules/expo/bin/cli', 'prebuild', '--no-install'];
  await promisify(execFile)(process.execPath, expo, {cwd: folder, env});
  // Icons in all sizes take a minute where others need the processor, too.
}, 300_000);
afterAll(() => rmSync(folder, {recursive: true}));

test('the phone projects let no other app in and ask for no more than the client uses', async () => {
  const manifest = await readManifest();
  // Without its attributes, the application element is a set of lists by tag name; flattened,
  // activities, services, receivers and the like are examined alike.
  const [{$: _, ...parts}] = manifest.application;
  const components: (Attributes & {'intent-filter'?: unknown})[] = Object.values(parts).flat();
  // An intent filter counts as open even without the exported attribute, so a component can't slip
  // through by leaving that out.
  const open = components.filter(component => component.$['android:exported'] === 'true' || component['intent-filter']);
  const launcher = {
    action: [{$: {'android:name': 'android.intent.action.MAIN'}}],
    category: [{$: {'android:name': 'android.intent.category.LAUNCHER'}}],
  };
  expect(open).toEqual([{$: expect.objectContaining({'android:name': '.MainActivity'}), 'intent-filter': [launcher]}]);
  // The system's own way to name an app; nothing listens to addresses.
  const schemes = /<key>CFBundleURLSchemes<.key>\s*<array>(.*?)<.array>/gs;
  // Gathers the content of each scheme list in the file, so a second list or a second scheme in
  // the first would both fail the comparison.
  const addresses = [...read('ios/Velune/Info.plist').matchAll(schemes)].map(([, list = '']) => list.trim());
  expect(addresses).toEqual(['<string>com.velune.wallet</string>']);

  // An entry with tools:node="remove" makes Android's manifest merger drop that permission when a
  // library declares it. So the same element either asks for a permission or keeps it out, and the
  // two kinds are compared apart.
  const named = (isRemoved: boolean) =>
    manifest['uses-permission']
      .filter(({$}) => ($['tools:node'] === 'remove') === isRemoved)
      .map(({$}) => $['android:name']?.replace('android.permission.', ''))
      .sort();
  // The whole sorted list is compared: a new permission fails here until it is added on purpose.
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
  expect(named(true)).toEqual(
    expect.arrayContaining(['READ_MEDIA_IMAGES', 'RECEIVE_BOOT_COMPLETED', 'RECORD_AUDIO', 'SYSTEM_ALERT_WINDOW']),
  );
});

test("iPhones tell in both languages why they ask, also for what only a library's code could ask", () => {
  // Picks the keys in the order of the file, so the Thai strings must hold the same keys in the
  // same order as Info.plist.
  const reasons = (path: string) => read(path).match(/NS\w+UsageDescription/g);
  expect(reasons('ios/Velune/Info.plist')).toContain('NSMotionUsageDescription');
  expect(reasons('ios/Velune/Supporting/th.lproj/InfoPlist.strings')).toEqual(reasons('ios/Velune/Info.plist'));
});

test("phones begin with the client's own picture", () => {
  expect(read('android/app/src/main/res/values/colors.xml')).toContain('"splashscreen_background">#013CA6<');
  expect(read('android/app/src/main/java/com/velune/wallet/MainActivity.kt')).toContain('registerOnActivity(this)');
  expect(read('ios/Velune/SplashScreen.storyboard')).toContain('image="SplashScreenLogo"');
});

test("the customer's data stay on the phone, and no answer of the server is kept there", async () => {
  const [{$: application}] = (await readManifest()).application;
  expect(application).toMatchObject({
    'android:allowBackup': 'false',
    'android:dataExtractionRules': '@xml/data_extraction_rules',
  });
  const rules = read('android/app/src/main/res/xml/data_extraction_rules.xml');
  // The matches come in the order of the file: each section's opening tag must be followed by its
  // own three domains, so rules for one section can't pass for both.
  expect(rules.match(/<(cloud-backup|device-transfer)>|"(file|database|sharedpref)"/g)).toEqual(
    ['<cloud-backup>', '<device-transfer>'].flatMap(way => [way, '"file"', '"database"', '"sharedpref"']),
  );
  const start = read('android/app/src/main/java/com/velune/wallet/MainApplication.kt');
  // Checks the generated source text, as this test doesn't build or start the app.
  expect(start).toContain('createClientBuilder().retryOnConnectionFailure(false)');
  expect(read('ios/Velune/AppDelegate.swift')).toContain('diskCapacity: 0');
});

test("Android's project takes the operator's key for maps and the file for the push service", async () => {
  const [application] = (await readManifest()).application;
  // The value is the key handed to prebuild through the environment above.
  expect(application['meta-data']).toContainEqual({
    $: {'android:name': 'com.google.android.geo.API_KEY', 'android:value': 'maps-key'},
  });
  expect(read('android/app/google-services.json')).toBe(read('operator.json'));
  expect(read('android/app/build.gradle')).toContain("apply plugin: 'com.google.gms.google-services'");
});
