import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';

export {useSplitIO} from '@/modules/core/featureFlags/useSplitIO';
export {useSplitIO2} from '@/modules/core/featureFlags/useSplitIO2';
export {useBackPress} from '@/modules/core/navigation/useBackPress';
export {useAsyncStorage} from '@/modules/core/storage/useAsyncStorage';
export {usePermissionsToast} from '@/modules/core/toast/usePermissionsToast';
export {useToastAdapter} from '@/modules/core/toast/useToastAdapter';
export {useFirstTimeUses} from '@/modules/core/user/useFirstTimeUses';
export {useIsNavbarExperiment} from './featureFlags/useIsNavbarExperiment';
export {useSplitIOV3} from './featureFlags/useSplitIOV3';
export {useGetEmployeesInfo} from './requests/useGetEmployeesInfo';
export {useTranslation} from './texts/useTranslation';
export {useGoBackActionByParams} from './utils/useGoBackActionByParams';
export {useObservable} from './utils/useObservable';
export {useSearch} from './utils/useSearch';

export const FIRST_TIMES_KEY = STORAGE_KEYS.firstTimes;
