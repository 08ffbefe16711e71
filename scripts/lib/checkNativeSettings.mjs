import assert from 'node:assert/strict';
import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {expo, projectRoot} from './run.mjs';

/** What the app asks for on Android. Google Play wants a reason for each, so a package may not add any unseen. */
const PERMISSIONS = [
  'android.permission.ACCESS_COARSE_LOCATION',
  'android.permission.ACCESS_FINE_LOCATION',
  'android.permission.CAMERA',
  'android.permission.INTERNET',
  'android.permission.READ_CONTACTS',
  'android.permission.READ_EXTERNAL_STORAGE',
  'android.permission.VIBRATE',
  'android.permission.WRITE_EXTERNAL_STORAGE',
  'com.google.android.gms.permission.AD_ID',
];

const REPORT_TYPES = ['application/pdf', 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet'];

/** Checks what the settings and all plugins together write into the native projects. */
export async function checkNativeSettings() {
  const googleServicesFile = './google-services.json';
  try {
    const [local, released] = await Promise.all([
      readSettings(),
      readSettings({ENVIRONMENT: 'production', GOOGLE_SERVICES_FILE: googleServicesFile}),
    ]);
    checkAndroid(local);
    checkIos(local);
    assert.equal(findApplication(local).$['android:usesCleartextTraffic'], 'true');
    assert.equal(findApplication(released).$['android:usesCleartextTraffic'], undefined);
    assert.equal(released.android.googleServicesFile, googleServicesFile);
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

function checkAndroid(settings) {
  const manifest = readManifest(settings);
  const asked = manifest['uses-permission'].filter(({$}) => $['tools:node'] !== 'remove');
  assert.deepEqual(asked.map(({$}) => $['android:name']).sort(), PERMISSIONS);

  const types = manifest.queries.flatMap(({intent}) => intent.map(({data}) => data[0].$['android:mimeType']));
  assert.deepEqual(types.filter(Boolean), REPORT_TYPES);

  const hints = findApplication(settings)['meta-data'].map(({$}) => $['android:name']);
  assert(hints.includes('com.google.firebase.messaging.default_notification_icon'), 'Notifications have no icon');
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
}
