import type {TFunction} from 'i18next';

export type OnboardingTexts = TFunction<'translation', 'onboarding'>;

// Phones write the apostrophe of "D’Angelo" as a curved one.
const NAME = /^[\p{L}\p{M}\d\s.'’]*$/u;
const STORE_TYPE = /^[\p{L}\p{M}\s]*$/u;

/** What is wrong with a person's name; nothing when it will do. */
export function nameValidation(name: string, t: OnboardingTexts, allowed = NAME) {
  if (!allowed.test(name)) return t('createStore.validation');
  if (name.length < 3) return t('createStore.minLengthMessage');
  if (name.length > 100) return t('createStore.maxLengthMessage');
  if (!name.trim()) return t('createStore.required');
}

export const storeNameValidation = (name: string, t: OnboardingTexts) =>
  NAME.test(name) ? nameValidation(name, t) : t('createStore.validationNumbers');

/** What is wrong with a store type in the user's own words. */
export const validateStoreTypeInput = (storeType: string, t: OnboardingTexts) =>
  storeType.trim() ? nameValidation(storeType, t, STORE_TYPE) : t('createStore.required');
