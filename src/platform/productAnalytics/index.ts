import {getAdvertisingId} from 'expo-tracking-transparency';
import {createProductAnalytics} from './createProductAnalytics';

const NO_ID = '00000000-0000-0000-0000-000000000000';

export const productAnalytics = createProductAnalytics(() => {
  // The phone answers with zeros when the user wants no tracking.
  const id = getAdvertisingId();
  return id === NO_ID ? null : id;
});
