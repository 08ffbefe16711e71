import {Platform} from 'react-native';
import {buildConfiguration} from '../buildConfiguration';
import {requestJson} from '../shared/requestJson';
import type {Attestation} from './types';

async function fetchToken() {
  const platform = Platform.OS;
  const {token} = await requestJson<{token: string}>(buildConfiguration.ATTESTATION_URL, {platform});
  return token;
}

/** Fetched at the start, so that the first request for a code needn't wait. Each request takes a new one. */
let spareToken: string | undefined;

export const attestation: Attestation = {
  async start() {
    spareToken = await fetchToken();
  },

  async getToken() {
    const token = spareToken;
    spareToken = undefined;
    return token ?? fetchToken();
  },
};
