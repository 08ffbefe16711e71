import {clipboard} from '../clipboard';
import {readFile, saveFile} from '../files/browserFiles';
import type {FileSharing} from './types';

async function toFile(address: string, filename = 'tallimo') {
  const content = await readFile(address);
  const name = filename.includes('.') ? filename : `${filename}.${content.type.split('/').at(-1)}`;
  return new File([content], name, {type: content.type});
}

const sharesPictures = () => navigator.canShare?.({files: [new File([], 'a.png', {type: 'image/png'})]}) ?? false;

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

async function copy(text: string | undefined) {
  if (!text) return false;
  try {
    await clipboard.setText(text);
    return true;
  } catch {
    return false;
  }
}

export const fileSharing: FileSharing = {
  async share({url, message, title, filename}) {
    // Safari copies only in the press itself, which is over once the picture is there.
    const copying = url && !sharesPictures() ? copy(message) : undefined;
    const file = url && (await toFile(await url, filename));
    if (await openShareSheet({title, text: message, ...(file && {files: [file]})})) {
      return {success: true, message: 'Shared'};
    }

    // Every browser can save a file, and nearly all can copy a text.
    if (file) saveFile(file, file.name);
    const isCopied = await (copying ?? copy(message));
    if (!file && !isCopied) throw new Error('This browser can neither share nor copy');
    const instead = !file ? 'copied' : isCopied ? 'savedAndCopied' : 'saved';
    return {success: true, message: instead, instead};
  },
};
