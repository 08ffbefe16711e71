/** All that the app keeps on the device. Phones hold data under these names, so they stay as they are. */
export const STORAGE_KEYS = {
  attributionData: 'attribution-data-storage',
  attributionUsers: 'attribution-processed-users',
  /** The country that the user has chosen. */
  country: '@country',
  featureOnboarding: 'feature-onboarding-storage',
  firstTimes: 'firstTimes',
  newCreditSaleRequest: 'newSaleModal',
  newSaleRequest: 'balanceModal',
  /** "on" while a survey is waiting to be shown. */
  npsFlag: 'npsFlag',
  npsId: 'npsId',
  onboarding: 'onboarding-storage',
  /** The keys of writes that still wait for their answer. */
  openWrites: 'open-writes',
  /** The hint on where to find the reports of the card terminal was closed. */
  posReportsHint: 'hidePOSAlert',
  posTooltipShowings: 'movementsRendersCount',
  productOrder: 'productOrder',
  productSortName: 'productSortName',
  queryCache: 'REACT_QUERY_OFFLINE_CACHE',
  /** The week in which the notice of who sees what was last closed. */
  roleNotice: 'dateWeek',
  /** The store's id as plain text. */
  selectedStore: '@SelectedStore',
  /** Whose data the device holds, as plain text; it goes with that data when the session ends. */
  sessionOwner: 'session-owner',
  unconfirmedAccount: 'unconfirmed-account',
  variantsHint: 'variants_tooltip_shown',
  walkthroughShown: 'movementsWalkthroughShown',
} as const;

export type StorageKey = (typeof STORAGE_KEYS)[keyof typeof STORAGE_KEYS];
