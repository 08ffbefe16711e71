import {keyValueStorage} from '../keyValueStorage';
import {random} from '../random';

const KEY = 'platform:installation';

let installationId: Promise<string> | undefined;

/** Names this installation of the app to outside services, whoever is signed in. */
export function getInstallationId() {
  installationId ??= readOrCreate();
  return installationId;
}

async function readOrCreate() {
  const stored = await keyValueStorage.getItem(KEY).catch(() => null);
  if (stored) return stored;
  const id = random.uuid();
  await keyValueStorage.setItem(KEY, id).catch(() => {});
  return id;
}
