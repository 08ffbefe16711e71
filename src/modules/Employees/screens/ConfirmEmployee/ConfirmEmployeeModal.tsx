import {useTranslation} from 'react-i18next';
import {Confirm} from '@/modules/core/design/sheets/Confirm';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {isRefused} from '@/modules/core/http/readStatus';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useEmployeesMutations} from '@/modules/Employees/hooks/useEmployeesMutations';
import {EmployeeCard} from './EmployeeCard';

/** Shows the employee's number once more before it is saved: nobody can sign in with a wrong one. */
export function ConfirmEmployeeModal({navigation, route}: ScreenProps<'confirmEmployee'>) {
  const {employee} = route.params;
  const {t} = useTranslation('translation', {keyPrefix: 'employees'});
  const {create, update} = useEmployeesMutations({
    onSuccess: () => navigation.navigate('employees', undefined, {pop: true}),
    // Without a clear answer the next press has to come from here, where it is known what the last one sent.
    onFailure: (error) => isRefused(error) && navigation.goBack(),
  });
  const {write, isWriting} = employee.id ? update : create;

  return (
    <ModalBottomSheet onClose={navigation.goBack}>
      <Confirm
        image="modules.employees.phone"
        title={t('confirmModal.title')}
        subtitle={t('confirmModal.subtitle')}
        ctaConfirmLabel={t('actions.confirm')}
        ctaCancelLabel={t('actions.edit')}
        isBusy={isWriting}
        onConfirm={() => write(employee)}
        onCancel={navigation.goBack}
      >
        <EmployeeCard employee={employee} />
      </Confirm>
    </ModalBottomSheet>
  );
}
