import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {HELP_ROUTES} from './routes';

export {HELP_ROUTES};

/** What the main stack needs to mount the help center. */
export const HelpApp = {
  module: 'MAIN',
  name: 'NEW_HELP',
  component: lazyScreen(() => import('./HelpNavigator'), 'HelpNavigator'),
} as const;
