/*
 * Hands out one flag client per traffic key within a factory, and picks how clients are opened,
 * local or service, once when the factory is made.
 */
import {createClient} from './createClient';
import {openLocalClient, openServiceClients} from './openClient';
import type {FeatureFlags, FlagClient} from './types';

export const featureFlags: FeatureFlags = {
  createFactory({serviceKey, trafficKey}) {
    const clients = new Map<string, FlagClient>();
    const open = serviceKey === 'localhost' ? openLocalClient : openServiceClients(serviceKey, trafficKey);

    return {
      client(key = trafficKey) {
        const client = clients.get(key) ?? createClient(() => open(key));
        clients.set(key, client);
        return client;
      },
    };
  },
};
