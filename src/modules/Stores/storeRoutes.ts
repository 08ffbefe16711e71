import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import {titled, type FeatureRoutes} from '@/modules/core/navigation/routes';
import type {Store} from '@/modules/core/stores/Store';

export type StoreParamList = {
  EditStore: {storeId?: string; type?: string} | undefined;
  NewStore: undefined;
  DeleteStore: {store: Store};
  StoreSelectModal: undefined;
};

export const storeRoutes: FeatureRoutes<StoreParamList> = {
  EditStore: {
    component: placeholderScreen('EditStore'),
    options: ({route}) =>
      titled(route.params?.type === 'Personal' ? 'stores.editStore.personalStore' : 'stores.editStore.title'),
  },
  NewStore: {component: placeholderScreen('NewStore'), options: titled('stores.createStoreScreen.title')},
  DeleteStore: {component: placeholderScreen('DeleteStore'), isSheet: true},
  StoreSelectModal: {
    component: lazyScreen(() => import('./screens/StoreSelect/StoreSelect'), 'StoreSelect', null),
    isSheet: true,
  },
};
