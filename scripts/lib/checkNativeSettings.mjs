import assert from 'node:assert/strict';
import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {expo, projectRoot} from './run.mjs';

/** What the app asks for on Android. Google Play wants a reason for each, so a package may not add any unseen. */
const PERMISSIONS = [
  'android.permission.ACCESS_COARSE_LOCATION',
  'android.permission.CAMERA',
  'android.permission.INTERNET',
  'android.permission.READ_CONTACTS',
  'android.permission.READ_EXTERNAL_STORAGE',
  'android.permission.VIBRATE',
  'android.permission.WRITE_EXTERNAL_STORAGE',
  'com.google.android.gms.permission.AD_ID',
];

const REPORT_TYPES = ['application/pdf', 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet'];

const UNSIGNED_UPDATES = {
  UPDATES_URL: 'https://updates.example',
  UPDATES_CERTIFICATE: '',
  UPDATES_RUNTIME_VERSION: '1',
};

const RELEASE = {
  ...UNSIGNED_UPDATES,
  ENVIRONMENT: 'production',
  BUILD_NUMBER: '42',
  GOOGLE_SERVICES_FILE: './google-services.json',
  // Any file does, as nothing reads the certificate before a phone does.
  UPDATES_CERTIFICATE: 'package.json',
};

/** Checks what the settings and all plugins together write into the native projects. */
export async function checkNativeSettings() {
  try {
    const [local, released] = await Promise.all([readSettings(UNSIGNED_UPDATES), readSettings(RELEASE)]);
    checkAndroid(local);
    checkIos(local);
    assert.equal(findApplication(local).$['android:usesCleartextTraffic'], 'true');
    assert.equal(findApplication(released).$['android:usesCleartextTraffic'], undefined);
    assert.equal(released.android.googleServicesFile, RELEASE.GOOGLE_SERVICES_FILE);
    assert.equal(released.ios.infoPlist.CFBundleVersion, RELEASE.BUILD_NUMBER);
    assert(!takesUpdates(local), 'Downloaded scripts run unchecked');
    assert(takesUpdates(released), 'A release takes no new scripts');
    return {ok: true, output: ''};
  } catch (error) {
    return {ok: false, output: error.message};
  }
}

async function readSettings(env) {
  const {ok, output} = await expo(['config', '--type', 'introspect', '--json'], {env});
  assert(ok, output);
  return JSON.parse(output.slice(output.indexOf('{'), output.lastIndexOf('}') + 1));
}

const readManifest = (settings) => settings._internal.modResults.android.manifest.manifest;
const findApplication = (settings) => readManifest(settings).application[0];
const takesUpdates = (settings) => settings._internal.modResults.ios.expoPlist.EXUpdatesEnabled;

function checkAndroid(settings) {
  const manifest = readManifest(settings);
  const asked = manifest['uses-permission'].filter(({$}) => $['tools:node'] !== 'remove');
  assert.deepEqual(asked.map(({$}) => $['android:name']).sort(), PERMISSIONS);

  const types = manifest.queries.flatMap(({intent}) => intent.map(({data}) => data[0].$['android:mimeType']));
  assert.deepEqual(types.filter(Boolean), REPORT_TYPES);

  const hints = findApplication(settings)['meta-data'].map(({$}) => $['android:name']);
  assert(hints.includes('com.google.firebase.messaging.default_notification_icon'), 'Notifications have no icon');
  assert(hints.includes('com.google.firebase.messaging.default_notification_channel_id'), 'Messages have no channel');
}

function checkIos({ios, locales}) {
  const questions = Object.entries(ios.infoPlist).filter(([name]) => name.endsWith('UsageDescription'));
  const [spanish, portuguese] = [locales.es, locales.pt].map(
    (file) => JSON.parse(readFileSync(join(projectRoot, file), 'utf8')).ios,
  );
  assert.deepEqual(Object.fromEntries(questions), spanish);
  assert.deepEqual(Object.keys(portuguese).sort(), Object.keys(spanish).sort());

  const {UIFileSharingEnabled, LSSupportsOpeningDocumentsInPlace} = ios.infoPlist;
  assert(UIFileSharingEnabled && LSSupportsOpeningDocumentsInPlace, 'Downloaded reports are hidden from "Files"');
  assert(ios.infoPlist.UIApplicationSceneManifest, 'iOS 27 ends apps without scenes at launch');
  assert.equal(ios.infoPlist.ITSAppUsesNonExemptEncryption, false);
}
