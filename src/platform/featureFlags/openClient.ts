import {buildConfiguration} from '../buildConfiguration';
import {inTime} from '../shared/inTime';
import {isYoung} from '../shared/isYoung';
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

type LocalFlags = Record<string, string>;

const TIMEOUT = 30_000;
const LIFETIME = 10 * 60_000;

const answers = new Map<string, {flags: Promise<LocalFlags>; date: number}>();

/** Several clients of a key share an answer, and another try once it has failed. */
function askForFlags(trafficKey: string) {
  const known = answers.get(trafficKey);
  if (known && isYoung(known.date, LIFETIME)) return known.flags;

  const address = `${buildConfiguration.FEATURE_FLAGS_URL}?key=${encodeURIComponent(trafficKey)}`;
  const flags = inTime(requestJson<LocalFlags>(address), TIMEOUT);
  answers.set(trafficKey, {flags, date: Date.now()});
  flags.catch(() => answers.delete(trafficKey));
  return flags;
}

/** The local back end has evaluated the flags already, so the large library stays away. */
export const openLocalClient: OpenClient = async (trafficKey) => {
  const flags = await askForFlags(trafficKey);
  const read = (name: string) => flags[name] ?? 'control';

  return {
    getTreatment: read,
    getTreatments: (names) => Object.fromEntries(names.map((name) => [name, read(name)])),
    getTreatmentWithConfig: (name) => ({treatment: read(name), config: null}),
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
    factory ??= startFactory().catch((error) => {
      factory = undefined;
      throw error;
    });
    return whenLoaded((await factory).client(key));
  };
}

const whenLoaded = (client: SplitIO.IBrowserClient) =>
  new Promise<SplitIO.IBrowserClient>((resolve) => {
    client.once(client.Event.SDK_READY, () => resolve(client));
  });
