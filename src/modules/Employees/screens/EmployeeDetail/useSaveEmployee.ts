import {isRefused} from '@/modules/core/http/readStatus';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useEmployeesMutations} from '@/modules/Employees/hooks/useEmployeesMutations';

/** Saves what was confirmed. It leads to the list, or after a refusal back to the form. */
export function useSaveEmployee(navigation: ScreenProps<'employeeDetail'>['navigation']) {
  const {create, update} = useEmployeesMutations({
    onSuccess: () => navigation.navigate('employees', undefined, {pop: true}),
    onFailure(error) {
      if (isRefused(error)) navigation.navigate('employeeDetail', undefined, {pop: true, merge: true});
    },
  });
  return {create: create.write, change: update.write, isSaving: create.isWriting || update.isWriting};
}
