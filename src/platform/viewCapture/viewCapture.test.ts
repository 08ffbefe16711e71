import {Platform} from 'react-native';
import {files} from '../files';
import {viewCapture} from '.';

const mockPicture = `${files.documentsFolder}/ReactNative-snapshot-image1.png`;
jest.mock('react-native-view-shot', () => ({captureRef: async () => `file://${mockPicture}`}));

it('brings a picture to where it can be shared from, and leaves one that is there', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await files.download('https://files.test/a', mockPicture);

  const address = await viewCapture.capture({current: null});
  const path = address.replace('file://', '');
  expect(path).not.toBe(mockPicture);
  expect(await files.exists(path)).toBe(true);
  expect(await files.copyToCache(path)).toBe(path);
});
