/** The first tasks of a new owner. */
export const TaskType = {
  CREATE_PRODUCT: 'create_product',
  CREATE_SALE: 'create_sale',
  CREATE_EXPENSE: 'create_expense',
} as const;
export type TaskType = (typeof TaskType)[keyof typeof TaskType];

/** Where a first task was begun, in the words of the reports. No screen says "legacy". */
export const FeatureOnboardingOrigin = {WIDGET: 'widget', DRAWER: 'bottom_sheet', LEGACY: 'legacy'} as const;
export type FeatureOnboardingOrigin = (typeof FeatureOnboardingOrigin)[keyof typeof FeatureOnboardingOrigin];

/** What a new owner sells first. */
export const SUGGESTED_SALE_TYPE = {FREE_SALE: 'free_sale', SALE_WITH_PRODUCT: 'sale_with_product'} as const;

/** What a finished first task tells the drawer that congratulates on it. */
export interface TaskMetadata {
  totalAmount?: number;
  productName?: string;
  previousQuantity?: number;
  newQuantity?: number;
  withProducts?: boolean;
}

/** What a business sells. */
export const MacrocategoryId = {PRODUCTS: 1, SERVICES: 2, FOOD: 3, NONE: 4} as const;

/** How far somebody has come in the guided set-up: the step at which it opens next time. */
export const OnboardingStatus = {
  NOT_STARTED: 'not_started',
  STORE_DATA: 'store_data',
  MACROCATEGORY: 'macrocategory',
  STORE_TYPE_SELECTION: 'store_type_selection',
  SOCIAL_PROOF: 'social_proof',
  MILESTONE_SELECTION: 'milestone_selection',
  ACTIVATE_NOTIFICATIONS: 'activate_notifications',
  SUMMARY: 'summary',
  WELCOME: 'welcome',
  FINISHED: 'finished',
} as const;
export type OnboardingStatus = (typeof OnboardingStatus)[keyof typeof OnboardingStatus];

/** What the user says about the first store. */
export interface FirstStore {
  userName: string;
  storeName: string;
  /** Name of the store type. */
  storeType: string;
}

/** What each step of the guided set-up leaves for the later ones; null where a step collects nothing. */
export interface OnboardingData extends Record<OnboardingStatus, object | null> {
  store_data: {store: FirstStore; countryId: number};
  macrocategory: {macrocategories: number[]};
  store_type_selection: {storeTypeKey?: string; storeTypeName?: string};
  milestone_selection: {milestones: number[]; customMilestoneText?: string};
}
