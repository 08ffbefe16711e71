import {Directory, File, Paths} from 'expo-file-system';
import {Platform} from 'react-native';
import {open} from 'react-native-file-viewer-turbo';
import type {Files} from './types';

const toAddress = (path: string) => `file://${path.split('/').map(encodeURIComponent).join('/')}`;

function splitPath(path: string) {
  const end = path.lastIndexOf('/');
  return {folder: new Directory(toAddress(path.slice(0, end))), name: path.slice(end + 1)};
}

const toPath = (address: string) => decodeURIComponent(address.replace(/^file:\/\/|\/$/g, ''));
const documentsFolder = toPath(Paths.document.uri);

export const files: Files = {
  documentsFolder,
  // Android leads each of the phone's users from here to their own folder.
  downloadsFolder: Platform.OS === 'android' ? '/sdcard/Download' : documentsFolder,
  exists: async (path) => Paths.info(toAddress(path)).exists,
  async makeFolder(path) {
    const {folder, name} = splitPath(path);
    folder.createDirectory(name);
  },
  async download(address, path) {
    const {folder, name} = splitPath(path);
    const file = new File(toAddress(path));
    // In a folder that all apps share, a new file may only be made through the folder.
    if (!file.exists) folder.createFile(name, null);
    // Without idempotent the download would fail on a file that exists, even on the empty one just
    // created above.
    await File.downloadFileAsync(address, file, {idempotent: true});
  },
  async copyToCache(path) {
    const copy = new File(Paths.cache, splitPath(path).name);
    if (!copy.exists) await new File(toAddress(path)).copy(copy);
    return toPath(copy.uri);
  },
  async remove(path) {
    new File(toAddress(path)).delete();
  },
  open: (path) => open(path, {showOpenWithDialog: true, showAppsSuggestions: true}),
};
