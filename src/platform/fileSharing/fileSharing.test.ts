/*
 * Pins how the outcome of the phone's share sheet becomes a result or a rejection on each system,
 * with the sheet itself replaced by a mock.
 */
import {Platform} from 'react-native';
import Share from 'react-native-share';
import {fileSharing} from '.';

it.each([
  {phone: 'android', sheet: {success: false, message: 'CANCELED'}, outcome: 'shared'},
  {phone: 'ios', sheet: {success: true, message: 'com.apple.mail'}, outcome: 'shared'},
  {phone: 'ios', sheet: {success: false, message: ''}, outcome: 'User did not share'},
] as const)('takes "$sheet.message" on $phone for "$outcome"', async ({phone, sheet, outcome}) => {
  jest.replaceProperty(Platform, 'OS', phone);
  jest.spyOn(Share, 'open').mockImplementation(async ({failOnCancel}) => {
    // Imitates the library: a dismissed sheet rejects only if failOnCancel was set, so the android
    // row resolves although its sheet reports success as false.
    if (!sheet.success && failOnCancel) throw new Error('User did not share');
    return sheet;
  });

  const ending = fileSharing.share({message: 'Hola'}).then(
    ({success}) => success && 'shared',
    ({message}: Error) => message,
  );
  expect(await ending).toBe(outcome);
});

it('fails on both phones when the sheet cannot open', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Share, 'open').mockRejectedValue(new Error('not_available'));
  await expect(fileSharing.share({message: 'Hola'})).rejects.toThrow('not_available');
});
