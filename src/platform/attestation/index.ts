import {Platform} from 'react-native';
import {buildConfiguration} from '../buildConfiguration';
import {requestJson} from '../shared/requestJson';
import type {Attestation} from './types';

async function getToken() {
  const platform = Platform.OS;
  const {token} = await requestJson<{token: string}>(buildConfiguration.ATTESTATION_URL, {platform});
  return token;
}

export const attestation: Attestation = {
  async start() {
    await getToken();
  },
  getToken,
};
