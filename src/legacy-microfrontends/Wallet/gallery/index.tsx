/*
 * Registers the gallery, then mounts it in the page's root element; registration must come first.
 */
import {AppRegistry} from 'react-native';
import {Gallery} from './Gallery';

AppRegistry.registerComponent('Gallery', () => Gallery);
AppRegistry.runApplication('Gallery', {rootTag: document.getElementById('root')});
