import {getENV} from '@/modules/core/config/env';
import {featureFlags} from '@/platform/featureFlags';

const factory = featureFlags.createFactory({serviceKey: getENV().API_KEY_SPLIT_IO, trafficKey: 'anonymous'});

/** The feature flags as they stand for one user, or for nobody in particular. */
export const getSplitClient = (userId?: string) => factory.client(userId);
