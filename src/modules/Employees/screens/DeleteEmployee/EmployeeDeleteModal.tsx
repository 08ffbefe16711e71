import {useTranslation} from 'react-i18next';
import {ConfirmDeletion} from '@/modules/core/design/sheets/ConfirmDeletion';
import {programmaticNavigation} from '@/modules/core/navigation/programmaticNavigation';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useEmployeesMutations} from '@/modules/Employees/hooks/useEmployeesMutations';

/** Asks before an employee loses the store. */
export function EmployeeDeleteModal({navigation, route}: ScreenProps<'deleteEmployee'>) {
  const {employee} = route.params;
  const {t} = useTranslation('translation', {keyPrefix: 'employees'});
  // The list tells who is still there, also when the answer was lost.
  const showEmployees = () =>
    programmaticNavigation.run(() => navigation.navigate('employees', undefined, {pop: true}));
  const {write, isWriting} = useEmployeesMutations({onSuccess: showEmployees, onFailure: showEmployees}).delete;

  return (
    <ConfirmDeletion
      image="core.alert"
      title={t('deleteModal.title', {name: employee.name})}
      subtitle={t('deleteModal.subtitle')}
      confirmLabel={t('actions.confirmDelete')}
      cancelLabel={t('actions.cancel')}
      isDeleting={isWriting}
      onConfirm={() => write(employee)}
      onCancel={navigation.goBack}
    />
  );
}
