import type {apiPaymentMethodRepository} from './apiPaymentMethodRepository';

export const getPaymentMethods =
  (repository: typeof apiPaymentMethodRepository) => (countryId: number, locale: string) =>
    repository.getPaymentMethods(countryId, locale);
