import {createHandOver} from './createHandOver';
import type {LaunchScreen} from './types';

// It is part of the page, so that it shows while the scripts are on their way.
const hide = () => document.getElementById('launch-screen')?.remove();

export const launchScreen: LaunchScreen = {keep() {}, hide, useHandOver: createHandOver(hide)};
