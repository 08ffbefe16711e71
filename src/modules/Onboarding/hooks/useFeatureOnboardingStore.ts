/*
 * Keeps the progress of each user in a persisted zustand store, next to two parts that live only
 * in memory: the hints and the mode of product creation. Changes to a user's data go through
 * `change`, which starts from the defaults if there is no record, so the first write creates one
 * and reading never needs one. The end of a session resets the whole store.
 */
import {create} from 'zustand';
import {createJSONStorage, persist} from 'zustand/middleware';
import {onSessionEnd} from '@/modules/core/session/onSessionEnd';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import type {TaskType} from '@/modules/Onboarding/types';
import {keyValueStorage} from '@/platform/keyValueStorage';

interface FeatureOnboardingUserData {
  completedTasks: Record<TaskType, boolean>;
  isFeatureOnboardingWidgetOpen: boolean;
  /** Whether the guided set-up has led them to their first store. */
  isNewOnboardingUser: boolean;
}

interface FeatureOnboardingStore {
  /** By user id; the only part that is kept on the device. */
  userData: Record<string, FeatureOnboardingUserData>;
  /**
   * Never returns undefined: a missing id or an unknown user gets the defaults.
   */
  getUserData(userId?: string): FeatureOnboardingUserData;
  setFeatureOnboardingWidgetOpen(userId: string, isOpen: boolean): void;
  markTaskAsCompleted(userId: string, taskType: TaskType): void;
  resetTaskCompletion(userId: string, taskType: TaskType): void;
  resetAllTasks(userId: string): void;
  setNewOnboardingUser(userId: string, isNew: boolean): void;
  /** The first tasks after which a hint shows where to go on. */
  auxiliaryTooltips: Record<TaskType, boolean>;
  setAuxiliaryTooltip(taskType: TaskType, isShown: boolean): void;
  /** Whether the first product is being created on the full page instead of in the short drawer. */
  isAdvancedProductCreation: boolean;
  setAdvancedProductCreation(isAdvanced: boolean): void;
}

/**
 * Shared by the defaults, the reset and the hints, so it must not be mutated; updates spread it
 * into a new object.
 */
const noTasks: Record<TaskType, boolean> = {create_product: false, create_sale: false, create_expense: false};

const defaultUserData: FeatureOnboardingUserData = {
  completedTasks: noTasks,
  isFeatureOnboardingWidgetOpen: true,
  isNewOnboardingUser: false,
};

/** How far each user has come with the first tasks. */
export const useFeatureOnboardingStore = create<FeatureOnboardingStore>()(
  persist(
    (set, get) => {
      // Merges into the user's record and leaves those of other users as they are. For a new user,
      // `{isNewOnboardingUser: true}` stores that along with an open widget and no tasks done.
      const change = (userId: string, changes: Partial<FeatureOnboardingUserData>) =>
        set(({userData, getUserData}) => ({userData: {...userData, [userId]: {...getUserData(userId), ...changes}}}));
      // `change` replaces `completedTasks` as a whole, so the other tasks have to be copied in;
      // otherwise marking a sale would drop a finished product.
      const setTask = (userId: string, taskType: TaskType, isDone: boolean) =>
        change(userId, {completedTasks: {...get().getUserData(userId).completedTasks, [taskType]: isDone}});

      return {
        userData: {},
        // Returns the same default object each time, so a selector on it stays stable for users
        // without a record.
        getUserData: (userId = '') => get().userData[userId] ?? defaultUserData,
        setFeatureOnboardingWidgetOpen: (userId, isOpen) => change(userId, {isFeatureOnboardingWidgetOpen: isOpen}),
        markTaskAsCompleted: (userId, taskType) => setTask(userId, taskType, true),
        resetTaskCompletion: (userId, taskType) => setTask(userId, taskType, false),
        resetAllTasks: (userId) => change(userId, {completedTasks: noTasks}),
        setNewOnboardingUser: (userId, isNew) => change(userId, {isNewOnboardingUser: isNew}),

        auxiliaryTooltips: noTasks,
        setAuxiliaryTooltip: (taskType, isShown) =>
          set(({auxiliaryTooltips}) => ({auxiliaryTooltips: {...auxiliaryTooltips, [taskType]: isShown}})),

        isAdvancedProductCreation: false,
        setAdvancedProductCreation: (isAdvanced) => set({isAdvancedProductCreation: isAdvanced}),
      };
    },
    {
      name: STORAGE_KEYS.featureOnboarding,
      storage: createJSONStorage(() => keyValueStorage),
      // Leaves the hints and the creation mode out of storage, so a restart begins with their
      // initial values.
      partialize: ({userData}) => ({userData}),
    },
  ),
);

// The initial state holds every key, so merging it in resets the hints and the mode too, and
// `persist` writes the emptied `userData` over the stored one. This drops the progress of all
// users on the device, not only that of the one whose session ends.
onSessionEnd(() => {
  useFeatureOnboardingStore.setState(useFeatureOnboardingStore.getInitialState());
});
