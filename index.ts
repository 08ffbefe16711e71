import '@/platform/missingFunctions';
import 'expo';
import '@/modules/core/config/initConfig';
import {AppRegistry, Platform} from 'react-native';
import {initSentry} from '@/modules/core/reporting/initSentry';
import {Logger} from '@/modules/core/reporting/Logger';
import {LoggerLocal} from '@/modules/core/reporting/LoggerLocal';
import {identity} from '@/platform/identity';
import {launchScreen} from '@/platform/launchScreen';
import {App} from './App';

// Builds for other systems leave out what is required here, but not what is imported.
// eslint-disable-next-line @typescript-eslint/no-require-imports
if (Platform.OS === 'ios') require('@/platform/intl/completeIntl').completeIntl();

// Finding out who is signed in goes on while the app gets ready.
identity.ready().catch(() => {});
launchScreen.keep();
Logger.init(new LoggerLocal());
initSentry().catch(() => {});

AppRegistry.registerComponent('TallimoApp', () => App);

if (Platform.OS === 'web') {
  AppRegistry.runApplication('TallimoApp', {rootTag: document.getElementById('root')});
}
