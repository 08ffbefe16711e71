import {buildConfiguration} from '../buildConfiguration';
import {requestJson} from '../shared/requestJson';

/** Opens the client of a traffic key and resolves once its flags are loaded. */
export type OpenClient = (trafficKey: string) => Promise<SplitIO.IBrowserClient>;

type LocalFlags = Record<string, {treatment: string; config: string | null}>;

/** The library asks no service in its local mode, so it is handed the flags of the local back end. */
export const openLocalClient: OpenClient = async (trafficKey) => {
  const address = `${buildConfiguration.FEATURE_FLAGS_URL}?key=${encodeURIComponent(trafficKey)}`;
  const [{SplitFactory}, features] = await Promise.all([
    import('@splitsoftware/splitio/client'),
    requestJson<LocalFlags>(address),
  ]);
  const core = {authorizationKey: 'localhost', key: trafficKey};
  return whenLoaded(SplitFactory({core, features}).client());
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
