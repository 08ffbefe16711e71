import {getENV} from '@/modules/core/config/env';
import {productAnalytics} from '@/platform/productAnalytics';

/** The service's client is large, so the first screens go first. Events sent earlier wait for it. */
const START_DELAY = 5000;

let started: Promise<void> | undefined;

/** Starts the service once; resolves when its device id can be asked for. */
export function startProductAnalytics() {
  started ??= new Promise((resolve) => setTimeout(resolve, START_DELAY)).then(() => {
    const {API_KEY_AMPLITUDE} = getENV();
    if (API_KEY_AMPLITUDE) productAnalytics.start(API_KEY_AMPLITUDE, {useAdvertisingId: true});
  });
  return started;
}
