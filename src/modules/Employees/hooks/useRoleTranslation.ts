import {useTranslation} from 'react-i18next';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import type {RoleLabel} from '@/modules/Employees/utils/getRoleLabel';

/** Writes roles as the store's kind calls them; some have no name there. */
export function useRoleTranslation() {
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const names = isRestaurant ? 'permissionRolesRestaurant' : 'permissionRoles';
  const {t} = useTranslation('translation', {keyPrefix: `employees.${names}`});

  return {getRoleTranslation: (label: RoleLabel) => t(label, {defaultValue: ''})};
}
