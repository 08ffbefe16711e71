import {files} from '@/platform/files';
import {permissions} from '@/platform/permissions';
import {downloadFile} from './downloadFile';

const request = {fileUrl: 'https://files.test/a1b2', filename: 'comprobante-1700000000.pdf'};
const path = `${files.downloadsFolder}/tallimo/${request.filename}`;

it('saves files in the folder of the app, even without the permission to write', async () => {
  jest.spyOn(permissions, 'check').mockResolvedValue('denied');
  const ask = jest.spyOn(permissions, 'request').mockResolvedValue('blocked');

  for (let download = 0; download < 2; download++) expect(await downloadFile(request)).toEqual({localFilePath: path});
  expect(ask).toHaveBeenCalledWith('writeStorage');
  expect(await files.exists(path)).toBe(true);
});

it('leaves no file behind when it fails', async () => {
  jest.spyOn(files, 'download').mockRejectedValueOnce(new Error('lost'));
  await expect(downloadFile(request)).rejects.toThrow('lost');
  expect(await files.exists(path)).toBe(false);
});
