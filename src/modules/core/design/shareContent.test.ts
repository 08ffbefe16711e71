/*
 * Checks which rejections `shareContent` turns into a result and which it passes on, with sharing
 * mocked.
 */
import {fileSharing} from '@/platform/fileSharing';
import {shareContent} from './shareContent';

jest.mock('@/platform/fileSharing');

const share = jest.mocked(fileSharing.share);

it('takes a closed share sheet for a result and leaves every other failure to the caller', async () => {
  // The phrase stands inside a longer message, so comparing whole messages would miss it.
  share.mockRejectedValueOnce(new Error('Error: User did not share'));
  await expect(shareContent({message: 'hi'})).resolves.toMatchObject({success: false, dismissedAction: true});

  // The last two have no message, and looking for one must not throw an error of its own.
  for (const failure of [new Error('No app takes this file'), {code: 7}, undefined]) {
    share.mockRejectedValueOnce(failure);
    await expect(shareContent({message: 'hi'})).rejects.toBe(failure);
  }
});
