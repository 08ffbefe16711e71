import {userTypes} from '@/modules/core/design/topBar/userRoles';
import {useSession} from '@/modules/core/session/SessionContext';
import {ROLE} from '@/modules/core/tables/roles';
import {useStoreEmployees} from '@/modules/Employees/hooks/useStoreEmployees';
import {productAnalytics} from '@/platform/productAnalytics';

/** Tells product analytics what kind of people change between stores. */
export function useStoreAnalytics() {
  const {user} = useSession();
  const {data: employees} = useStoreEmployees({queryParams: {onlyEmployees: false}});

  return {
    trackStoreSelection(storeType: string) {
      const self = employees.find(({userId}) => userId === user.id);
      const role = userTypes.find(({id}) => id === self?.role);
      productAnalytics.identify({
        set: {
          ...(role && {user_type: role.name.toLowerCase()}),
          number_store_employees: employees.filter(({role, enabled}) => enabled && role === ROLE.EMPLOYEE).length,
          store_type: storeType,
        },
      });
    },
    trackTotalStores: (count: number) => productAnalytics.identify({setOnce: {total_stores: count}}),
  };
}
