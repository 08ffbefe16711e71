import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {lazySheet} from '@/modules/core/navigation/lazySheet';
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
    component: lazyScreen(() => import('./screens/EditStore/EditStore'), 'EditStore'),
    options: ({route}) =>
      titled(route.params?.type === 'Personal' ? 'stores.editStore.personalStore' : 'stores.editStore.title'),
  },
  NewStore: {
    component: lazyScreen(() => import('./screens/CreateStore/CreateStore'), 'CreateStore'),
    options: titled('stores.createStoreScreen.title'),
  },
  DeleteStore: lazySheet(() => import('./screens/DeleteStore/DeleteStoreModal'), 'DeleteStoreModal'),
  StoreSelectModal: lazySheet(() => import('./screens/StoreSelect/StoreSelect'), 'StoreSelect'),
};
