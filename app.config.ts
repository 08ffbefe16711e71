import {readFileSync} from 'node:fs';
import type {ExpoConfig} from 'expo/config';

const settingNames = [...readFileSync('.env', 'utf8').matchAll(/^([A-Z_]+)=/gm)].map(([, name = '']) => name);
const buildConfiguration = Object.fromEntries(settingNames.map((name) => [name, process.env[name] ?? '']));
const linkHost = buildConfiguration.LINK_HOST;

const config: ExpoConfig = {
  name: 'Tallimo',
  slug: 'tallimo',
  // The second one is Google's way back into the app.
  scheme: ['tallimo', 'com.tallimo.app'],
  version: '3.0.0',
  orientation: 'portrait',
  icon: './assets/icon.png',
  platforms: ['android', 'ios', 'web'],
  android: {
    package: 'com.tallimo.app',
    // Packages ask for these, but the app never uses them.
    blockedPermissions: ['android.permission.WRITE_CONTACTS', 'android.permission.SYSTEM_ALERT_WINDOW'],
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
    bundleIdentifier: 'com.tallimo.app',
    supportsTablet: false,
    associatedDomains: [`applinks:${linkHost}`],
    usesAppleSignIn: true,
  },
  web: {bundler: 'metro', output: 'single', favicon: './assets/icon.png'},
  experiments: {reactCompiler: true},
  plugins: [
    ['./plugins/withMainComponentName', 'TallimoApp'],
    // The splash screen of the app takes over from this one, so both look the same.
    [
      'expo-splash-screen',
      {image: './assets/bootsplash/logo.png', imageWidth: 200, resizeMode: 'contain', backgroundColor: '#1A2732'},
    ],
    [
      'expo-camera',
      {
        cameraPermission: 'Tallimo usa la cámara para leer códigos de barras y tomar fotos de tus productos.',
        microphonePermission: false,
        recordAudioAndroid: false,
      },
    ],
    ['expo-contacts', {contactsPermission: 'Tallimo usa tus contactos para agregarlos como clientes o proveedores.'}],
    [
      'expo-location',
      {
        locationWhenInUsePermission: 'Tallimo usa tu ubicación para completar la dirección de tu negocio.',
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: 'Tallimo usa tus fotos para mostrar tus productos y tu negocio.',
        microphonePermission: false,
      },
    ],
    [
      'expo-media-library',
      {
        savePhotosPermission: 'Tallimo guarda en tus fotos los comprobantes que descargas.',
        granularPermissions: ['photo'],
      },
    ],
    [
      'expo-tracking-transparency',
      {userTrackingPermission: 'Tallimo usa este dato para mostrarte anuncios que te sirvan.'},
    ],
    'expo-notifications',
    ['expo-secure-store', {faceIDPermission: false}],
    'expo-apple-authentication',
  ],
  extra: {buildConfiguration},
};

export default config;
