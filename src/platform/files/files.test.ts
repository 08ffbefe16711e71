/*
 * Takes one path through its whole life: folder made, file downloaded twice, file removed.
 */
import {files} from '.';

it('writes a download over a file of the same name, and takes it away again', async () => {
  const folder = `${files.documentsFolder}/tallimo`;
  const path = `${folder}/reporte.pdf`;
  expect(await files.exists(folder)).toBe(false);
  await files.makeFolder(folder);
  expect(await files.exists(folder)).toBe(true);

  // The second address finds the file already there and has to replace it instead of failing.
  for (const address of ['https://files.test/a', 'https://files.test/b']) await files.download(address, path);
  expect(await files.exists(path)).toBe(true);
  await files.remove(path);
  expect(await files.exists(path)).toBe(false);
});
