export const AttributionType = {ATTRIBUTION: 'attribution', CAMPAIGN: 'campaign'} as const;

/** Where a campaign link says that somebody comes from. */
export interface AttributionData {
  attributionId: string;
  campaignId?: string;
  type: (typeof AttributionType)[keyof typeof AttributionType];
}

/** Names on `DeviceEventEmitter`. */
export const ATTRIBUTION_EVENTS = {
  /** A link was stored; carries its `AttributionData`. */
  DATA_SAVED: 'attribution:dataSaved',
  /** The back end has credited a user; carries `userId` and `attributionData`. */
  PROCESSING_COMPLETE: 'attribution:processingComplete',
} as const;
