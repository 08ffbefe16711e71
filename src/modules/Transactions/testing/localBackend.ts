import axios, {AxiosError, type InternalAxiosRequestConfig} from 'axios';
import {startTestBackend} from '../../../../local-backend/testClient';

export const server = startTestBackend('empty');

// Clients copy this when they are made, so a test imports this file first.
axios.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
  const response = await server.app.request(axios.getUri(config), {
    method: config.method?.toUpperCase(),
    headers: config.headers.toJSON() as Record<string, string>,
    body: config.data,
  });
  const {status, statusText} = response;
  const answer = {config, status, statusText, headers: {}, data: await response.text()};
  if (response.ok) return answer;
  throw new AxiosError(answer.data, undefined, config, undefined, answer);
};

/** Somebody new with a store of their own, where two products can be sold and nothing is recorded. */
export async function openStore() {
  const owner = await server.signUp('+573005550000');
  const {body} = await owner.post('/core/stores/stores/create-store', {name: 'Nueva', countryId: 1, originId: 1});
  const [storeId, now] = [body.store.id, Date.now()];
  for (const id of ['rice', 'shirt']) {
    server.backend.db.insert('products', {id, storeId, name: id, createdAt: now, updatedAt: now});
  }
  return {...owner, store: body.store};
}
