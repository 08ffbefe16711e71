import {createSignature} from '@/legacy-microfrontends/Wallet/services/createSignature';
import type {ViewName} from '@/legacy-microfrontends/Wallet/views/viewLanguage';
import type {startTestBackend} from '../testClient';

type Server = ReturnType<typeof startTestBackend>;

/** Asks as the wallet does, with signed requests. */
export async function openTestWallet(server: Server, phone: string, storeName?: string) {
  const user = await server.signIn(phone);
  const storeId = (user.stores.find(({name}) => name === storeName) ?? user.stores[0]).id as string;

  const send = (method: string, path: string, body?: object, headers?: Record<string, string>) => {
    const signature = createSignature({path, body, key: server.backend.settings.HMAC_SECRET_KEY});
    return server.send(method, path, body, {token: user.token, headers: {'X-Hash-Signature': signature, ...headers}});
  };
  return {
    ...user,
    storeId,
    send,
    see: (view: ViewName, params = {}, timezone = 'America/Bogota') =>
      user.post('/orchestrator/wallet-rewards-sdui', {view, params, storeId, timezone}),
    readSummary: async () =>
      (await send('GET', `/orchestrator/wallet/transaction-by-store-id/${storeId}`)).body.payload,
  };
}
