import {coreApi} from '@/modules/core/http/apiClients';

interface PaymentMethodsAnswer {
  paymentTypes?: {paymentTypeId: number; name: string; typeKey: string}[];
}

export const apiPaymentMethodRepository = {
  /** The payment methods of a country, named in the language of the locale. */
  async getPaymentMethods(countryId: number, locale: string) {
    const {data} = await coreApi.get<PaymentMethodsAnswer>('/payment-methods-by-country', {
      params: {locale, countryId},
    });
    return data;
  },
};
