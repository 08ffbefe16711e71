import {clipboard} from '../clipboard';
import {readFile, saveFile} from '../files/browserFiles';
import {notices} from '../notices';
import type {FileSharing, ShareRequest} from './types';

async function toShareData({message, url, title, filename}: ShareRequest): Promise<ShareData> {
  if (!url) return {title, text: message};
  const content = await readFile(url);
  const name = filename?.includes('.') ? filename : `${filename ?? 'tallimo'}.${content.type.split('/').at(-1)}`;
  return {title, text: message, files: [new File([content], name, {type: content.type})]};
}

/** False when the browser has no share sheet for this, or no longer takes the user's press as the reason for it. */
async function openShareSheet(data: ShareData) {
  if (!navigator.canShare?.(data)) return false;
  try {
    await navigator.share(data);
    return true;
  } catch (error) {
    if ((error as DOMException).name === 'AbortError') throw new Error('User did not share');
    return false;
  }
}

export const fileSharing: FileSharing = {
  async share(request) {
    const data = await toShareData(request);
    if (await openShareSheet(data)) return {success: true, message: 'Shared'};

    // Every browser can save a file and copy a text.
    const [file] = data.files ?? [];
    if (file) saveFile(file, file.name);
    if (data.text) {
      await clipboard.setText(data.text);
      notices.show('Copiado', {length: 'LONG'});
    }
    return {success: true, message: file ? 'Saved' : 'Copied', isCopied: Boolean(data.text)};
  },
};
