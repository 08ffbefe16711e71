/*
 * Keeps a single attribution as JSON under one storage key, so a newer link replaces an older one.
 * Both reads log a failure and answer as if nothing were pending, while writing and clearing leave
 * a rejection to the caller.
 */
import {LocalAsyncStorage} from '../storage/LocalAsyncStorage';
import {STORAGE_KEYS} from '../storage/storageKeys';
import {AttributionLogger} from './AttributionLogger';
import type {AttributionData} from './types';

const {attributionData: ATTRIBUTION_DATA} = STORAGE_KEYS;

/** The last campaign link, which waits here until somebody is signed in. */
export const localAttributionRepository = {
  setPendingAttributionData: (data: AttributionData) =>
    LocalAsyncStorage.setItem(ATTRIBUTION_DATA, JSON.stringify(data)),

  async getPendingAttributionData(): Promise<AttributionData | null> {
    try {
      // A missing entry is read as the text `null` and so parses to null; unreadable JSON ends in
      // the catch.
      return JSON.parse((await LocalAsyncStorage.getItem(ATTRIBUTION_DATA)) ?? 'null');
    } catch (error) {
      AttributionLogger.logError(error, {operation: 'storage_getPendingAttributionData'});
      return null;
    }
  },

  async hasPendingAttributionData() {
    try {
      return (await LocalAsyncStorage.getItem(ATTRIBUTION_DATA)) !== null;
    } catch (error) {
      AttributionLogger.logError(error, {operation: 'storage_hasPendingAttributionData'});
      return false;
    }
  },

  clearPendingAttributionData: () => LocalAsyncStorage.removeItem(ATTRIBUTION_DATA),
};
