import {getENV} from '@/modules/core/config/env';
import {productAnalytics} from '@/platform/productAnalytics';

let isStarted = false;

export function startProductAnalytics() {
  const {API_KEY_AMPLITUDE} = getENV();
  if (isStarted || !API_KEY_AMPLITUDE) return;
  isStarted = true;
  productAnalytics.start(API_KEY_AMPLITUDE, {useAdvertisingId: true});
}
