import {DeviceEventEmitter} from 'react-native';
import {apiAttributionRepository} from './apiAttributionRepository';
import {AttributionLogger} from './AttributionLogger';
import {localAttributionRepository} from './localAttributionRepository';
import {processingTracker} from './processingTracker';
import {ATTRIBUTION_EVENTS, type AttributionData} from './types';
import {createAttribution} from './useCases';

let lastRun = Promise.resolve();

export const processAttribution = {
  /**
   * Tells the back end, once for each user, which campaign brought them. Never throws.
   * Runs follow one another, so a link that is opened during one is neither sent twice nor forgotten.
   */
  execute(userId: string) {
    lastRun = lastRun.then(() => run(userId));
    return lastRun;
  },
};

async function run(userId: string) {
  if (await processingTracker.isUserProcessed(userId)) return;
  const attributionData = await localAttributionRepository.getPendingAttributionData();
  if (!attributionData) return;

  try {
    await createAttribution(apiAttributionRepository)({userId, ...attributionData});
    await processingTracker.markUserAsProcessed(userId);
    DeviceEventEmitter.emit(ATTRIBUTION_EVENTS.PROCESSING_COMPLETE, {userId, attributionData});
  } catch (error) {
    AttributionLogger.logError(error, {operation: 'processing_attribution', userId, ...attributionData});
  }
  await forget(attributionData).catch(() => {});
}

async function forget(sent: AttributionData) {
  const pending = await localAttributionRepository.getPendingAttributionData();
  if (JSON.stringify(pending) === JSON.stringify(sent)) await localAttributionRepository.clearPendingAttributionData();
}
