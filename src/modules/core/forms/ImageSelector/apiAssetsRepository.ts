import {Platform} from 'react-native';
import {coreApi} from '@/modules/core/http/apiClients';
import type {Picture} from './useImagePicker';

const SAVE_ASSET_PATH = '/assets/upload';

async function toFormData({uri, type = '', fileName}: Picture) {
  const name = fileName || `${Date.now()}.png`;
  const form = new FormData();
  form.append('fileName', name);
  if (Platform.OS === 'web') {
    form.append('file', await (await fetch(uri)).blob(), name);
  } else {
    // Phones read the file themselves, from this description of it.
    const file = {uri: Platform.OS === 'ios' ? uri.replace('file://', '') : uri, type, name};
    form.append('file', file as unknown as Blob);
  }
  return form;
}

export const apiAssetsRepository = {
  /** Gives the address under which the picture is stored. */
  async saveAsset(picture: Picture, key: string) {
    const form = await toFormData(picture);
    const headers = {'Content-Type': 'multipart/form-data'};
    const {data} = await coreApi.post<{url?: string}>(SAVE_ASSET_PATH, form, {key, headers});
    return data.url;
  },
};

export const saveImage = (repository: typeof apiAssetsRepository) => repository.saveAsset;
