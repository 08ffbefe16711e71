import {readConfiguration} from './readConfiguration';

// Where a simulator finds the machine it runs on, and an Android device after `adb reverse tcp:8080 tcp:8080`.
export const buildConfiguration = readConfiguration('http://localhost:8080');
