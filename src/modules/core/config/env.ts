import {buildConfiguration} from '@/platform/buildConfiguration';
import type {BuildConfiguration} from '@/platform/buildConfiguration/types';

/** What this build was told about its surroundings: addresses, service keys, name of the environment. */
export const getENV = () => buildConfiguration;

let configuration!: BuildConfiguration;

/** The same record for the help center and the wallet. */
export const Config = {
  init({env}: {env: BuildConfiguration}) {
    configuration = env;
  },
  getEnv: () => configuration,
};
