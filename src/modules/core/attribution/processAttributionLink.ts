/*
 * Reads the attribution id and campaign out of a link, stores them as the pending attribution and
 * then emits `DATA_SAVED`. Failures to store are logged with the link's data.
 */
import {DeviceEventEmitter} from 'react-native';
import {AttributionLogger} from './AttributionLogger';
import {localAttributionRepository} from './localAttributionRepository';
import {ATTRIBUTION_EVENTS, AttributionType, type AttributionData} from './types';

const ATTRIBUTION_ID_PATTERN = /\/home\/attributions\/([^/?]+)/;
const CAMPAIGN_ID_PATTERN = /[?&]campaignId=([^&]+)/;

/**
 * Gives null for a link without an id or with a malformed escape.
 * `/home/attributions/a1?campaignId=summer` gives the id `a1`, the campaign `summer` and the type
 * `campaign`; without the parameter the type is `attribution`.
 */
export function extractAttributionDataFromUrl(link: string): AttributionData | null {
  const id = ATTRIBUTION_ID_PATTERN.exec(link)?.[1];
  const campaign = CAMPAIGN_ID_PATTERN.exec(link)?.[1];
  if (!id) return null;

  try {
    const attributionId = decodeURIComponent(id);
    if (!campaign) return {attributionId, type: AttributionType.ATTRIBUTION};
    return {attributionId, campaignId: decodeURIComponent(campaign), type: AttributionType.CAMPAIGN};
  } catch {
    return null;
  }
}

/** Remembers where a campaign link comes from; any other link passes. Never throws. */
export async function processAttributionLink(link: string) {
  const data = extractAttributionDataFromUrl(link);
  if (!data) return;

  try {
    // Must finish before the event, whose listeners read the stored link.
    await localAttributionRepository.setPendingAttributionData(data);
    DeviceEventEmitter.emit(ATTRIBUTION_EVENTS.DATA_SAVED, data);
  } catch (error) {
    AttributionLogger.logError(error, {operation: 'deep_link_processing', ...data});
  }
}
