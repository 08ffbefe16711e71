import {readFile, saveFile} from '../files/browserFiles';
import {notices} from '../notices';
import type {FileSharing, ShareRequest} from './types';

async function toShareData({message, url, title, filename}: ShareRequest): Promise<ShareData> {
  if (!url) return {title, text: message};
  const content = await readFile(url);
  const name = filename?.includes('.') ? filename : `${filename ?? 'tallimo'}.${content.type.split('/').at(-1)}`;
  return {title, text: message, files: [new File([content], name, {type: content.type})]};
}

export const fileSharing: FileSharing = {
  async share(request) {
    const data = await toShareData(request);
    if (navigator.canShare?.(data)) {
      await navigator.share(data).catch((error) => {
        throw error.name === 'AbortError' ? new Error('User did not share') : error;
      });
      return {success: true, message: 'Shared'};
    }

    // Not every browser can share, but all of them can save a file and copy a text.
    const [file] = data.files ?? [];
    if (file) saveFile(file, file.name);
    if (data.text) {
      await navigator.clipboard.writeText(data.text);
      notices.show('Copiado');
    }
    return {success: true, message: file ? 'Saved' : 'Copied'};
  },
};
