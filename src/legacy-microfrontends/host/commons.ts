// The members by which an embedded module reaches the app. Of two things with one name this entry has the older one.

// Configuration, identity and rights
export {Config} from '@/modules/core/config/env';
export {Auth} from '@/modules/core/session/Auth';
export {PERMISSIONS} from '@/modules/core/tables/permissions';
export {
  ADMINRESTRICTIONS,
  EMPLOYEELIMITEDRESTRICTIONS,
  EMPLOYEERESTRICTIONS,
  RESTRICTION,
  ROLE,
  ROLE_MAP,
} from '@/modules/core/tables/roles';
export {useCheckAllowedActions} from '@/modules/core/tables/useCheckAllowedActions';

// Contexts
export {GlobalContext, useGlobalContext} from '@/modules/core/country/GlobalContext';
export {LanguageContextProvider, useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
export {SessionContext as SessionContextProvider, useSession} from '@/modules/core/session/SessionContext';
export {ShareContext} from '../ShareContext';
export {addLaterTexts} from './texts/addLaterTexts';
export {useTranslation} from './texts/useTranslation';

// Requests
export {CommonsApiProvider as ApiProvider} from '@/modules/core/http/CommonsApiProvider';
export {GetServicesProvider} from './requests/GetServicesProvider';
export {useGetRewardsPoints} from './requests/useGetRewardsPoints';

// Reports and events
export {EventBuilder} from '@/modules/core/analytics/EventBuilder';
export {eventSelectionWithOrigin} from '@/modules/core/analytics/eventSelectionWithOrigin';
export {
  EventOperators,
  NewAmplitudeEvent,
  NewAnalyticsEvent,
  NewBrazeEvent,
  NewGlobalEvent,
  NewSingularEvent,
} from '@/modules/core/analytics/NewGlobalEvent';
export {Logger} from '@/modules/core/reporting/Logger';
export {EventNames} from '@/modules/core/tables/eventNames';

// Feature flags
export {AppFlagNames as SplitIOTreatmentNames} from '@/modules/core/featureFlags/commonsTreatmentNames';
export {SplitIOContextProvider, useAppFlags as useSplitIO} from '@/modules/core/featureFlags/SplitIOContextProvider';
export {createFeatureFlagger} from './featureFlags/createFeatureFlagger';
export * from './featureFlags/splitFeatures';

// Tables
export {MODULES, ROUTES} from '@/modules/core/navigation/moduleRoutes';
export {CONTACT_TYPE_ID, CONTACT_TYPES, ORIGIN_TYPE_ID} from '@/modules/core/tables/enumerations';
export {SPEND_CATEGORY_ID_TO_SPEND_CATEGORY_MAP, SPEND_CATEGORY_TYPES} from '@/modules/core/tables/spendCategories';
export * from './tables/documents';
export * from './tables/enumerations';
export {PersonalStoresIds, STORE_PERSONAL, StoreTypeKeys, storeTypesMap} from './tables/storeTypes';

// Small functions and hooks
export {useOSPlatform} from '@/modules/core/config/useOSPlatform';
export {useBackPress} from '@/modules/core/navigation/useBackPress';
export {getUUID} from '@/modules/core/utils/getUUID';
export {withLoading} from '@/modules/core/utils/withLoading';
export {useGetPOSUrl} from '@/modules/core/webView/useGetPOSUrl';

// Design
export {ContentHolder} from '@/modules/core/design/legacy/commons/ContentHolder';
export {GoBackArrow} from '@/modules/core/design/legacy/commons/GoBackArrow';
export {IconButton} from '@/modules/core/design/legacy/commons/IconButton';
export {theme} from '@/modules/core/design/legacy/commons/theme';
export {MaskedLoaderMovementsDetails} from '@/modules/core/design/states/maskedLoaders';
export * from './design/maskedLoaders';
export * from './design/styleSheets';
