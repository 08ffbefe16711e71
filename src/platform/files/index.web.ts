/*
 * Keeps files in memory in the browserFiles map, with the plain path as key; opening one saves it
 * through the browser.
 */
import {browserFiles, readFile, saveFile} from './browserFiles';
import type {Files} from './types';

export const files: Files = {
  documentsFolder: '/documents',
  downloadsFolder: '/documents',
  exists: async (path) => browserFiles.has(path),
  async makeFolder() {
    // Paths are only names here.
  },
  async download(address, path) {
    const answer = await fetch(address);
    // fetch resolves for a 404 too, so the status is checked before anything is stored.
    if (!answer.ok) throw new Error(`The file could not be had: status ${answer.status}`);
    browserFiles.set(path, await answer.blob());
  },
  copyToCache: async (path) => path,
  async remove(path) {
    browserFiles.delete(path);
  },
  async open(path) {
    saveFile(await readFile(path), path.split('/').at(-1) ?? '');
  },
};
