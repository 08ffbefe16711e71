import type {FAQ_TALLIMO} from '@/data/tree/help/faqTallimo';
import type {PaymentsFaqCategory} from '@/data/tree/help/faqTypes';
import type {Locale} from '@/data/tree/translations';
import {FAQ_PAYMENTS_BY_ENV, FAQ_TALLIMO_BY_ENV} from '@/modules/core/config/constants';
import {remoteConfig} from '@/platform/remoteConfig';

function readRemoteValue<Value>(key: string): Value | undefined {
  try {
    return JSON.parse(remoteConfig.getText(key)) ?? undefined;
  } catch {
    return undefined;
  }
}

export const getFaq = (language: Locale) =>
  readRemoteValue<Partial<typeof FAQ_TALLIMO>>(FAQ_TALLIMO_BY_ENV)?.[language];

export function getPaymentsFAQ() {
  const faq = readRemoteValue<PaymentsFaqCategory[]>(FAQ_PAYMENTS_BY_ENV);
  return faq?.length ? faq : undefined;
}
