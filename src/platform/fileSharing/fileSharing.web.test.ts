/** @jest-environment jsdom */
import {clipboard} from '../clipboard/index.web';
import {readFile, saveFile} from '../files/browserFiles';
import {fileSharing} from './index.web';

// Gives the code under test the same clipboard object that this test imports, so that the spy on
// setText sees its calls.
jest.mock('../clipboard', () => jest.requireActual('../clipboard/index.web'));
jest.mock('../files/browserFiles');
jest.mocked(readFile).mockResolvedValue(new Blob([], {type: 'image/png'}));
const copy = jest.spyOn(clipboard, 'setText');

const picture = Promise.resolve('data:image/png;base64,');
const refusal = new Error('Not allowed');

beforeEach(() => {
  // Clears recorded calls only; the blob that readFile resolves to is set once above and stays.
  jest.clearAllMocks();
  copy.mockResolvedValue();
  Object.assign(navigator, {canShare: undefined, share: undefined});
});

it('copies the text while the press lasts, and saves the picture once it is drawn', async () => {
  const sharing = fileSharing.share({message: 'Hola', url: picture, filename: 'Tienda Sol'});
  // Checked before any await, since the copy has to start in the synchronous part of share, ahead
  // of the wait for the picture.
  expect(copy).toHaveBeenCalledWith('Hola');

  expect(await sharing).toMatchObject({success: true, instead: 'savedAndCopied'});
  // The given name has no dot, so its ending comes from the blob's type, image/png.
  expect(saveFile).toHaveBeenCalledWith(expect.any(File), 'Tienda Sol.png');
});

it('tells what is left to do when nothing can be copied', async () => {
  copy.mockRejectedValue(refusal);
  expect(await fileSharing.share({message: 'Hola', url: picture})).toMatchObject({instead: 'saved'});
  await expect(fileSharing.share({message: 'Hola'})).rejects.toThrow();
});

it('leaves the clipboard alone when the share sheet opens, and copies when it refuses', async () => {
  // The second call rejects with an error not named AbortError, which counts as a refusal by the
  // browser and not as the user closing the sheet.
  const share = jest.fn().mockResolvedValueOnce(undefined).mockRejectedValueOnce(refusal);
  Object.assign(navigator, {canShare: () => true, share});
  expect(await fileSharing.share({message: 'Hola', url: picture})).toEqual({success: true, message: 'Shared'});
  expect(copy).not.toHaveBeenCalled();

  expect(await fileSharing.share({message: 'Hola', url: picture})).toMatchObject({instead: 'savedAndCopied'});
});
