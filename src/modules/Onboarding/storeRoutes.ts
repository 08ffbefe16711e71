import {t} from 'i18next';
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {RouteRecord} from '@/modules/core/navigation/RouteRecord';
import type {Store} from '@/modules/core/stores/Store';

export type StoreParamList = {
  EditStore: {storeId: string; type?: string};
  NewStore: undefined;
};

export type StoreModalParamList = {
  DeleteStore: {store: Store};
  StoreSelectModal: undefined;
};

export const storeRoutes: RouteRecord<keyof StoreParamList>[] = [
  {
    name: 'EditStore',
    component: placeholderScreen('EditStore'),
    options: ({route}: {route: {params?: {type?: string}}}) =>
      titled(route.params?.type === 'Personal' ? 'stores.editStore.personalStore' : 'stores.editStore.title'),
  },
  {
    name: 'NewStore',
    component: placeholderScreen('NewStore'),
    options: () => titled('stores.createStoreScreen.title'),
  },
];

export const storeModalRoutes: RouteRecord<keyof StoreModalParamList>[] = [
  {name: 'DeleteStore', component: placeholderScreen('DeleteStore')},
  {name: 'StoreSelectModal', component: placeholderScreen('StoreSelectModal')},
];

function titled(title: string) {
  return {headerShown: true, title: t(title), globalHeaderProps: {isSimpleHeader: true, title}};
}
