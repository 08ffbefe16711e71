import {
  DocumentDirectoryPath,
  downloadFile,
  DownloadDirectoryPath,
  exists,
  mkdir,
  unlink,
} from '@dr.pogodin/react-native-fs';
import {Platform} from 'react-native';
import {open} from 'react-native-file-viewer-turbo';
import type {Files} from './types';

export const files: Files = {
  documentsFolder: DocumentDirectoryPath,
  downloadsFolder: Platform.OS === 'android' ? DownloadDirectoryPath : DocumentDirectoryPath,
  exists,
  makeFolder: (path) => mkdir(path),
  async download(address, path) {
    const {statusCode} = await downloadFile({fromUrl: address, toFile: path}).promise;
    return {status: statusCode};
  },
  remove: unlink,
  open: (path) => open(path, {showOpenWithDialog: true, showAppsSuggestions: true}),
};
