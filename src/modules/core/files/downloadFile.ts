import {files} from '@/platform/files';
import {permissions} from '@/platform/permissions';

interface DownloadRequest {
  fileUrl: string;
  filename: string;
  folderName?: string;
}

/** Saves a file of the back end in the app's own folder on the device. */
export async function downloadFile({fileUrl, filename, folderName = 'tallimo'}: DownloadRequest) {
  // Newer phones let the app write without this permission, so a refusal decides nothing.
  if ((await permissions.check('writeStorage')) === 'denied') await permissions.request('writeStorage');

  const folder = `${files.downloadsFolder}/${folderName}`;
  if (!(await files.exists(folder))) await files.makeFolder(folder);

  const localFilePath = `${folder}/${filename}`;
  try {
    await files.download(fileUrl, localFilePath);
  } catch (error) {
    await files.remove(localFilePath).catch(() => {});
    throw error;
  }
  return {localFilePath};
}
