import {Config} from '@/modules/core/config/env';
import {featureFlags} from '@/platform/featureFlags';

export class SplitIOSingleton {
  private static instance?: SplitIOSingleton;

  static getInstance() {
    return (SplitIOSingleton.instance ??= new SplitIOSingleton());
  }

  initFactory = (trafficKey: string) =>
    featureFlags.createFactory({serviceKey: Config.getEnv().API_KEY_SPLIT_IO, trafficKey});
}
