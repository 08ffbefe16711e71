import {jsonStorage} from '@/modules/core/storage/jsonStorage';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import {openWork} from '@/platform/openWork';

const endings = new Map<string, () => void>();

const read = async () => (await jsonStorage.getItem<string[]>(STORAGE_KEYS.openWrites).catch(() => null)) ?? [];

// One change after the other, or the second would undo the first.
let lastChange: Promise<void> = Promise.resolve();
function change(update: (keys: string[]) => string[]) {
  lastChange = lastChange
    .then(async () => jsonStorage.setItem(STORAGE_KEYS.openWrites, update(await read())))
    // A full storage must not stand in the way of a sale.
    .catch(() => {});
}

/** The keys of the writes without an answer. They outlive the app, which may be closed or reloaded meanwhile. */
export const openWrites = {
  add(key: string) {
    if (endings.has(key)) return;
    endings.set(key, openWork.begin(key));
    change((keys) => [...keys, key]);
  },

  remove(key: string) {
    endings.get(key)?.();
    endings.delete(key);
    change((keys) => keys.filter((other) => other !== key));
  },

  /** Those that an earlier run of the app has left behind. */
  async findLost() {
    const keys = (await read()).filter((key) => !endings.has(key));
    const areRunning = await Promise.all(keys.map((key) => openWork.isRunningElsewhere(key)));
    return keys.filter((_, index) => !areRunning[index]);
  },
};
