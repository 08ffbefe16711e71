import {LocalAsyncStorage} from '../storage/LocalAsyncStorage';
import {STORAGE_KEYS} from '../storage/storageKeys';

const {attributionUsers: PROCESSED_USERS} = STORAGE_KEYS;

const readUsers = async (): Promise<string[]> => JSON.parse((await LocalAsyncStorage.getItem(PROCESSED_USERS)) ?? '[]');

/** Knows whom this device has reported. A failing storage counts as an empty one. */
export const processingTracker = {
  isUserProcessed: (userId: string) =>
    readUsers().then(
      (users) => users.includes(userId),
      () => false,
    ),

  async markUserAsProcessed(userId: string) {
    const users = await readUsers().catch(() => []);
    await LocalAsyncStorage.setItem(PROCESSED_USERS, JSON.stringify([...users, userId])).catch(() => {});
  },
};
