/*
 * Checks that the onboarding state survives a round trip through the device's storage, and that
 * the clears registered for the session's end bring back the first state.
 */
import {registeredClears} from '@/modules/core/session/onSessionEnd';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {useOnboardingStore} from './useOnboardingStore';

const KEY = 'onboarding-storage';

it('knows after a restart where the user stopped, and forgets it when the session ends', async () => {
  const start = useOnboardingStore.getState();
  start.changeOnboardingStatus('summary');
  start.setOnboardingData('macrocategory', {macrocategories: [2]});
  const stopped = useOnboardingStore.getState();
  // Copied before the clears run, because a reset also overwrites this key.
  const kept = (await keyValueStorage.getItem(KEY)) ?? '';

  await Promise.all(registeredClears().map((clear) => clear()));
  expect(useOnboardingStore.getState()).toEqual(start);

  await keyValueStorage.setItem(KEY, kept);
  await useOnboardingStore.persist.rehydrate();
  expect(useOnboardingStore.getState()).toEqual(stopped);
});
