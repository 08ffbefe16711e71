import {AppRegistry, Platform} from 'react-native';
import {App} from './App';

AppRegistry.registerComponent('TallimoApp', () => App);

if (Platform.OS === 'web') {
  AppRegistry.runApplication('TallimoApp', {rootTag: document.getElementById('root')});
}
