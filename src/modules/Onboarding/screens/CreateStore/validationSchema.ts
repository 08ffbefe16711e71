import type {FirstStore} from '@/modules/Onboarding/types';
import {nameValidation, storeNameValidation, type OnboardingTexts} from '@/modules/Onboarding/utils/nameValidation';

type Errors = Partial<Record<keyof FirstStore, string>>;

/** What the guided set-up wants of the form; the store type is chosen later there. */
export const validationSchemaV2 = ({userName, storeName}: FirstStore, t: OnboardingTexts): Errors => ({
  userName: nameValidation(userName, t),
  storeName: storeNameValidation(storeName, t),
});

export const validationSchema = (values: FirstStore, t: OnboardingTexts): Errors => ({
  ...validationSchemaV2(values, t),
  storeType: values.storeType ? undefined : t('createStore.required'),
});
