import {createHandOver} from './createHandOver';
import type {LaunchScreen} from './types';

// A browser shows no launch screen, so there is nothing to keep or hide.
const hide = () => {};

export const launchScreen: LaunchScreen = {keep: hide, hide, useHandOver: createHandOver(hide)};
