/*
 * Holds the current step and the answers given at each step in a zustand store, which persist
 * writes as JSON under one storage key after a change. Reading back waits for an explicit
 * rehydrate. The end of a session returns the store to its first state.
 */
import {create} from 'zustand';
import {createJSONStorage, persist} from 'zustand/middleware';
import {onSessionEnd} from '@/modules/core/session/onSessionEnd';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import type {OnboardingData, OnboardingStatus} from '@/modules/Onboarding/types';
import {keyValueStorage} from '@/platform/keyValueStorage';

interface OnboardingState {
  onboardingStatus: OnboardingStatus;
  data: OnboardingData;
}

interface OnboardingStore extends OnboardingState {
  changeOnboardingStatus(status: OnboardingStatus): void;
  /**
   * The step decides the type of its value: 'macrocategory' takes an object with a macrocategories
   * list.
   */
  setOnboardingData<Status extends OnboardingStatus>(status: Status, value: OnboardingData[Status]): void;
  resetOnboarding(): void;
}

const START: OnboardingState = {
  onboardingStatus: 'not_started',
  data: {
    not_started: null,
    store_data: {store: {userName: '', storeName: '', storeType: ''}, countryId: 0},
    macrocategory: {macrocategories: []},
    store_type_selection: {},
    social_proof: null,
    milestone_selection: {milestones: []},
    activate_notifications: null,
    summary: null,
    welcome: null,
    finished: null,
  },
};

/** Where the user stands in the guided set-up and what was said there, kept on the device. */
export const useOnboardingStore = create<OnboardingStore>()(
  persist(
    (set) => ({
      ...START,
      changeOnboardingStatus: (onboardingStatus) => set({onboardingStatus}),
      // Replaces one step's whole answer and keeps the other steps; fields left out are not filled
      // in from the old answer.
      setOnboardingData: (status, value) => set(({data}) => ({data: {...data, [status]: value}})),
      resetOnboarding: () => set(START),
    }),
    {
      name: STORAGE_KEYS.onboarding,
      storage: createJSONStorage(() => keyValueStorage),
      // The actions are functions, which JSON can't hold, so just the state is written.
      partialize: ({onboardingStatus, data}) => ({onboardingStatus, data}),
      // The set-up stack brings it back before it opens.
      skipHydration: true,
    },
  ),
);

onSessionEnd(() => useOnboardingStore.getState().resetOnboarding());
