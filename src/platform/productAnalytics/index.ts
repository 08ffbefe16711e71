import {getAdvertisingId} from 'expo-tracking-transparency';
import {createProductAnalytics} from './createProductAnalytics';

const NO_ID = '00000000-0000-0000-0000-000000000000';

export const productAnalytics = createProductAnalytics(() => {
  try {
    const id = getAdvertisingId();
    // The phone answers with zeros when the user wants no tracking.
    return id === NO_ID ? null : id;
  } catch {
    // A phone without Google's services has no such id.
    return null;
  }
});
