import {readFileSync} from 'node:fs';
import {parseEnv} from 'node:util';
import type {ExpoConfig} from 'expo/config';

const settingNames = Object.keys(parseEnv(readFileSync('.env', 'utf8')));
const settings = Object.fromEntries(settingNames.map((name) => [name, process.env[name] ?? '']));
const {
  BUILD_NUMBER,
  GOOGLE_SERVICES_FILE,
  SENTRY_ORG,
  SENTRY_PROJECT,
  UPDATES_CERTIFICATE,
  UPDATES_RUNTIME_VERSION,
  UPDATES_URL,
  // The others travel inside the app.
  ...buildConfiguration
} = settings;
const {ANDROID_PACKAGE: appId = '', LINK_HOST: linkHost} = buildConfiguration;

// With these a crash report names the lines of our sources.
const sourceMaps: ExpoConfig['plugins'] = SENTRY_PROJECT
  ? [['@sentry/react-native/expo', {organization: SENTRY_ORG, project: SENTRY_PROJECT}]]
  : [];

// What an iPhone says when it asks for a permission. Apple wants a text for motion too, which the app never asks for.
const {ios: questions} = JSON.parse(readFileSync('assets/permissions/es.json', 'utf8'));

const config: ExpoConfig = {
  name: 'Tallimo',
  slug: 'tallimo',
  // The second one is Google's way back into the app.
  scheme: ['tallimo', appId],
  runtimeVersion: UPDATES_RUNTIME_VERSION || undefined,
  updates: {
    // A downloaded script can do all that the app can, so none may run without a certificate to check it by.
    enabled: Boolean(UPDATES_URL && UPDATES_CERTIFICATE && UPDATES_RUNTIME_VERSION),
    url: UPDATES_URL,
    codeSigningCertificate: UPDATES_CERTIFICATE,
    codeSigningMetadata: {keyid: 'main', alg: 'rsa-v1_5-sha256'},
  },
  orientation: 'portrait',
  icon: './assets/icon.png',
  platforms: ['android', 'ios', 'web'],
  android: {
    package: appId,
    versionCode: Number(BUILD_NUMBER),
    ...(GOOGLE_SERVICES_FILE && {googleServicesFile: GOOGLE_SERVICES_FILE}),
    // Packages ask for these, but the app never uses them: the system's own picker hands over single pictures,
    // and an address needs no exact position.
    blockedPermissions: [
      'android.permission.ACCESS_FINE_LOCATION',
      'android.permission.WRITE_CONTACTS',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
    ],
    adaptiveIcon: {foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#FED74D'},
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: [{scheme: 'https', host: linkHost}],
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
  },
  ios: {
    bundleIdentifier: appId,
    buildNumber: BUILD_NUMBER,
    // The app encrypts nothing but its connections, so Apple needn't ask at each upload.
    config: {usesNonExemptEncryption: false},
    supportsTablet: false,
    associatedDomains: [`applinks:${linkHost}`],
    usesAppleSignIn: true,
    infoPlist: {
      ...questions,
      // Phones in a third language take the texts in this one.
      CFBundleDevelopmentRegion: 'es',
      // Both together show downloaded reports in the app "Files".
      UIFileSharingEnabled: true,
      LSSupportsOpeningDocumentsInPlace: true,
    },
  },
  locales: {es: './assets/permissions/es.json', pt: './assets/permissions/pt.json'},
  web: {bundler: 'metro', output: 'single', favicon: './assets/icon.png'},
  experiments: {reactCompiler: true},
  plugins: [
    ['./plugins/withMainComponentName', 'TallimoApp'],
    './plugins/withLightScreens',
    './plugins/withNewestIntent',
    ['expo-build-properties', {ios: {enableSceneSupport: true}}],
    ...(buildConfiguration.ENVIRONMENT === 'local' ? ['./plugins/withPlainHttp'] : []),
    ...sourceMaps,
    // The splash screen of the app takes over from this one, so both look the same.
    [
      'expo-splash-screen',
      {image: './assets/bootsplash/logo.png', imageWidth: 200, resizeMode: 'contain', backgroundColor: '#1A2732'},
    ],
    ['expo-camera', {microphonePermission: false, recordAudioAndroid: false}],
    'expo-contacts',
    ['expo-location', {locationAlwaysAndWhenInUsePermission: false, locationAlwaysPermission: false}],
    ['expo-image-picker', {microphonePermission: false}],
    ['expo-media-library', {granularPermissions: []}],
    'expo-tracking-transparency',
    ['expo-notifications', {icon: './assets/notification-icon.png', defaultChannel: 'messages'}],
    // Android tells an app only of those others that can open what is named here.
    [
      'react-native-file-viewer-turbo',
      {mimeTypes: ['application/pdf', 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet']},
    ],
    ['expo-secure-store', {faceIDPermission: false}],
    'expo-apple-authentication',
  ],
  extra: {buildConfiguration},
};

export default config;
