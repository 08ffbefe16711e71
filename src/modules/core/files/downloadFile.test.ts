import {files} from '@/platform/files';
import {permissions} from '@/platform/permissions';
import {downloadFile} from './downloadFile';

jest.mock('@/platform/permissions', () => ({permissions: {check: jest.fn(), request: jest.fn()}}));
jest.mock('@/platform/files', () => ({
  files: {
    downloadsFolder: '/downloads',
    exists: async () => false,
    makeFolder: jest.fn(async () => {}),
    download: jest.fn(),
    remove: jest.fn(async () => {}),
  },
}));

const request = {fileUrl: 'https://files.test/a1b2', filename: 'comprobante-1700000000.pdf'};
const path = '/downloads/tallimo/comprobante-1700000000.pdf';

beforeEach(() => jest.clearAllMocks());

it('saves the file in the folder of the app, even without the permission to write', async () => {
  jest.mocked(permissions.check).mockResolvedValue('denied');
  jest.mocked(permissions.request).mockResolvedValue('blocked');
  jest.mocked(files.download).mockResolvedValue({status: 200});

  expect(await downloadFile(request)).toEqual({localFilePath: path});
  expect(permissions.request).toHaveBeenCalledWith('writeStorage');
  expect(files.makeFolder).toHaveBeenCalledWith('/downloads/tallimo');
  expect(files.download).toHaveBeenCalledWith(request.fileUrl, path);
  expect(files.remove).not.toHaveBeenCalled();
});

it.each([
  {failure: 'an error page', fail: () => jest.mocked(files.download).mockResolvedValue({status: 404})},
  {failure: 'a lost connection', fail: () => jest.mocked(files.download).mockRejectedValue(new Error('lost'))},
])('fails and leaves no file behind after $failure', async ({fail}) => {
  fail();

  await expect(downloadFile(request)).rejects.toThrow();
  expect(files.remove).toHaveBeenCalledWith(path);
});
