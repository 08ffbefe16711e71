import {Config, getENV} from './env';

// The entry loads this file first, since some modules read `Config` while they load.
Config.init({env: getENV()});
