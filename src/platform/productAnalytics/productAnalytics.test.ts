/*
 * Checks that an advertising id that can't be read doesn't keep analytics from starting. The
 * mocked Expo function throws, and `init` only records its call.
 */
import {init} from '@amplitude/analytics-react-native';
import {waitFor} from '@testing-library/react-native';
import {productAnalytics} from '.';

jest.mock('@amplitude/analytics-react-native', () => ({init: jest.fn(() => ({promise: Promise.resolve()}))}));
jest.mock('expo-tracking-transparency', () => ({
  getAdvertisingId() {
    throw new Error('Google Play services not available');
  },
}));

it('starts without the advertising id on a phone that has no Google services', async () => {
  productAnalytics.start('key', {useAdvertisingId: true});
  // `init` comes after a dynamic import, some time after `start` has returned.
  await waitFor(() => expect(init).toHaveBeenCalledWith('key', undefined, expect.anything()));
});
