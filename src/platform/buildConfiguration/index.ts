import Constants from 'expo-constants';
import {readConfiguration} from './readConfiguration';

// A phone reaches the local back end on the machine that serves its scripts.
const developmentHost = Constants.expoConfig?.hostUri?.split(':')[0] ?? 'localhost';

export const buildConfiguration = readConfiguration(`http://${developmentHost}:8080`);
