import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {MODULES, ROUTES} from '@/modules/core/navigation/moduleRoutes';

export {HELP_ROUTES} from './routes';

/** The whole help center, one screen to the app around it. */
export const HelpApp = {
  module: MODULES.MAIN,
  name: ROUTES.HELP.ROOT,
  component: lazyScreen(() => import('./HelpNavigator'), 'HelpNavigator'),
};
