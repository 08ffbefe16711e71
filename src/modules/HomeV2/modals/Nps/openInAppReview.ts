import {storeReview} from '@/platform/storeReview';

/** Whether the app store has asked for a rating of its own. */
export async function openInAppReview() {
  try {
    return (await storeReview.isAvailable()) && (await storeReview.request());
  } catch {
    return false;
  }
}
