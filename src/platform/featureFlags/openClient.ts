import {buildConfiguration} from '../buildConfiguration';
import {requestJson} from '../shared/requestJson';

/** A client whose flags are loaded. */
export interface LoadedClient {
  getTreatment: SplitIO.IBrowserClient['getTreatment'];
  getTreatments: SplitIO.IBrowserClient['getTreatments'];
  getTreatmentWithConfig: SplitIO.IBrowserClient['getTreatmentWithConfig'];
  destroy(): void;
}

/** Opens the client of a traffic key and resolves once its flags are loaded. */
export type OpenClient = (trafficKey: string) => Promise<LoadedClient>;

type LocalFlags = Record<string, {treatment: string; config: string | null}>;

/** The local back end has evaluated the flags already, so the large library stays away. */
export const openLocalClient: OpenClient = async (trafficKey) => {
  const address = `${buildConfiguration.FEATURE_FLAGS_URL}?key=${encodeURIComponent(trafficKey)}`;
  const flags = await requestJson<LocalFlags>(address);
  const read = (name: string) => flags[name] ?? {treatment: 'control', config: null};

  return {
    getTreatment: (name) => read(name).treatment,
    getTreatments: (names) => Object.fromEntries(names.map((name) => [name, read(name).treatment])),
    getTreatmentWithConfig: read,
    destroy: () => {},
  };
};

export function openServiceClients(serviceKey: string, trafficKey: string): OpenClient {
  const core = {authorizationKey: serviceKey, key: trafficKey};
  const startFactory = async () => {
    const {SplitFactory} = await import('@splitsoftware/splitio/client');
    return SplitFactory({core});
  };
  let factory: ReturnType<typeof startFactory> | undefined;

  return async (key) => {
    factory ??= startFactory();
    return whenLoaded((await factory).client(key));
  };
}

const whenLoaded = (client: SplitIO.IBrowserClient) =>
  new Promise<SplitIO.IBrowserClient>((resolve) => {
    client.once(client.Event.SDK_READY, () => resolve(client));
  });
