import {useTranslation} from 'react-i18next';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {readStatus} from '@/modules/core/http/readStatus';
import {useSession} from '@/modules/core/session/SessionContext';
import type {Edited} from '@/modules/core/writes/Edited';
import {useWrite} from '@/modules/core/writes/useWrite';
import {storeEmployeesRepository} from '@/modules/Employees/repositories/storeEmployeesRepository';
import {createStoreEmployee, deleteStoreEmployee, updateStoreEmployee} from '@/modules/Employees/repositories/useCases';
import type {StoreEmployee} from '@/modules/Employees/types';
import {getRoleLabel} from '@/modules/Employees/utils/getRoleLabel';

interface MutationOptions {
  onSuccess: () => void;
  onFailure: (error: unknown) => void;
}

const PHONE_TAKEN = 409;

/** Creates, changes and deletes employees of the store. */
export function useEmployeesMutations(options: MutationOptions) {
  const {t} = useTranslation('translation', {keyPrefix: 'employees.actions'});
  const {store} = useSession();
  const common = {refreshes: 'changeEmployees', failureToast: t('errorCreate'), ...options} as const;

  const create = useWrite({
    async run(employee: StoreEmployee, steps) {
      await steps.create('employee', (key) => createStoreEmployee(storeEmployeesRepository)(store.id, employee, key), {
        body: employee,
        change: ({id, phone}, key, was) =>
          phone === employee.phone &&
          updateStoreEmployee(storeEmployeesRepository)(store.id, {...employee, id, was}, key),
        // A number can't be changed, and a mistyped one would let a stranger in.
        remove: (stored, key) => deleteStoreEmployee(storeEmployeesRepository)(store.id, stored, key),
      });
      createAnalyticsEvent({eventName: 'app_employee_created', params: {employee_type: getRoleLabel(employee.role)}});
    },
    ...common,
    successToast: t('successCreate'),
    failureToast: (error) => t(readStatus(error) === PHONE_TAKEN ? 'errorPhoneTaken' : 'errorCreate'),
  });

  const update = useWrite({
    async run({before, after}: Edited<StoreEmployee>, steps) {
      await steps.change('employee', {before, after}, (employee, key) =>
        updateStoreEmployee(storeEmployeesRepository)(store.id, employee, key),
      );
    },
    ...common,
    successToast: t('successCreate'),
  });

  const remove = useWrite({
    run: (employee: StoreEmployee, steps) =>
      steps.remove('employee', (key) => deleteStoreEmployee(storeEmployeesRepository)(store.id, employee, key)),
    ...common,
    shows: (_answer, {id}) => ({id, record: null}),
    successToast: t('successDelete'),
  });

  return {create, update, delete: remove};
}
