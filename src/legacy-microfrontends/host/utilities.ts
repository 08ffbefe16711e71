// Functions for screens: money, dates, events, reports.

export {eventSelectionWithOrigin} from '@/modules/core/analytics/eventSelectionWithOrigin';
export {
  NewAmplitudeEvent,
  NewAnalyticsEvent,
  NewBrazeEvent,
  NewGlobalEvent,
  NewSingularEvent,
} from '@/modules/core/analytics/NewGlobalEvent';
export {InfoLogger} from '@/modules/core/reporting/InfoLogger';
export {LoggerLocal} from '@/modules/core/reporting/LoggerLocal';
export {getIndexStoreWithMoreTransactions} from '@/modules/core/stores/getIndexStoreWithMoreTransactions';
export {CONTACT_TYPES} from '@/modules/core/tables/enumerations';
export {capitalize} from '@/modules/core/utils/capitalize';
export {verifyCameraPermission} from '@/modules/Inventory/screens/BarcodeScanner/verifyCameraPermission';
export {formatDate} from './format/formatDate';
export {formatterCurrency} from './format/formatterCurrency';
export {getDatesDifferenceCounter} from './format/getDatesDifferenceCounter';
export {getDaysDifference} from './format/getDaysDifference';
export {toDateOrNull} from './format/toDateOrNull';
export {STORE_TYPES} from './tables/storeTypes';
export {childrenOrDefault} from './utils/childrenOrDefault';
export {debouncePress} from './utils/debouncePress';
export {resetNavigation} from './utils/resetNavigation';
