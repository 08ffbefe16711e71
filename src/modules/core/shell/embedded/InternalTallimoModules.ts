import type {HostHooks} from '@/legacy-microfrontends/ShareContext';
import {useUnopenedAlerts} from '@/modules/Alerts/UnopenedAlertContext';
import {useSplitIO2} from '@/modules/core/featureFlags/useSplitIO2';
import {useFirstTimeUses} from '@/modules/core/user/useFirstTimeUses';

const hooks: HostHooks = {
  GET_FIRST_TIME_USES: useFirstTimeUses,
  GET_SPLIT_IO: useSplitIO2,
  GET_UNOPENED_ALERTS: useUnopenedAlerts,
};

/** What the app offers to the modules embedded in it. */
export const InternalTallimoModules = {hooks};
