/*
 * Turns an opened link into attribution data, stores it as pending and announces it with
 * `DATA_SAVED`. Links without an attribution id are left alone, and a failing storage is logged
 * rather than passed on to the caller.
 */
import {DeviceEventEmitter} from 'react-native';
import {AttributionLogger} from './AttributionLogger';
import {localAttributionRepository} from './localAttributionRepository';
import {ATTRIBUTION_EVENTS, AttributionType, type AttributionData} from './types';

/**
 * The id runs up to the next slash or question mark: `/home/attributions/abc/more` gives `abc`.
 */
const ATTRIBUTION_ID_PATTERN = /\/home\/attributions\/([^/?]+)/;
const CAMPAIGN_ID_PATTERN = /[?&]campaignId=([^&]+)/;

/** Where an attribution link says that somebody comes from; null for any other link. */
function extractAttributionDataFromUrl(link: string): AttributionData | null {
  const id = ATTRIBUTION_ID_PATTERN.exec(link)?.[1];
  const campaign = CAMPAIGN_ID_PATTERN.exec(link)?.[1];
  if (!id) return null;

  try {
    // A malformed escape makes this throw, and the whole link then counts as no attribution link.
    const attributionId = decodeURIComponent(id);
    if (!campaign) return {attributionId, type: AttributionType.ATTRIBUTION};
    return {attributionId, campaignId: decodeURIComponent(campaign), type: AttributionType.CAMPAIGN};
  } catch {
    return null;
  }
}

/** Remembers the campaign of a link; any other link passes. Never throws. */
async function execute(link: string) {
  const data = extractAttributionDataFromUrl(link);
  if (!data) return;

  try {
    await localAttributionRepository.setPendingAttributionData(data);
    // Sent only after the data is stored, because listeners start a run that reads it from there.
    DeviceEventEmitter.emit(ATTRIBUTION_EVENTS.DATA_SAVED, data);
  } catch (error) {
    AttributionLogger.logError(error, {operation: 'deep_link_processing', ...data});
  }
}

export const handleAttributionDeepLink = {
  extractAttributionDataFromUrl,
  isAttributionDeepLink: (link: string) => extractAttributionDataFromUrl(link) !== null,
  execute,
};
