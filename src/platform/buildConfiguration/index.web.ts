import {readConfiguration} from './readConfiguration';

export const buildConfiguration = readConfiguration(window.location.origin);
