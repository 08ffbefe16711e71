// Keys and built-in values of the remote configuration, and the names under which things are reported and switched.

export {TALLIMO_COMMISSION} from '@/data/tree/commission';
export {FAQ_TALLIMO} from '@/data/tree/help/faqTallimo';
export {HELP_VIDEOS} from '@/data/tree/help/helpVideos';
export {LogTypes} from '@/data/tree/logTypes';
export {TRANSLATIONS} from '@/data/tree/translations';
export * from '@/modules/core/config/constants';
export {SplitIOTreatmentNames} from '@/modules/core/featureFlags/treatmentNames';
export {COUNTRIES_V2} from '@/modules/core/tables/countries';
export {SplitTofuEnum} from './featureFlags/SplitTofuEnum';
export {FAQ_PAYMENTS} from './texts/faqPayments';
