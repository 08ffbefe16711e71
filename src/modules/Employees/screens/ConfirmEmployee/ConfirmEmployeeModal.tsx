import {useTranslation} from 'react-i18next';
import {Confirm} from '@/modules/core/design/sheets/Confirm';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useOnePress} from '@/modules/core/writes/useOnePress';
import {EmployeeCard} from './EmployeeCard';
import {employeeToConfirm} from './employeeToConfirm';

/** Shows the employee's number once more before it is saved: nobody can sign in with a wrong one. */
export function ConfirmEmployeeModal({navigation, route}: ScreenProps<'confirmEmployee'>) {
  const {employee} = route.params;
  const {t} = useTranslation('translation', {keyPrefix: 'employees'});
  const {onePress, isBusy} = useOnePress();

  const confirm = () =>
    onePress(async () => {
      const {save} = employeeToConfirm.getState();
      // In a reloaded browser the form is gone.
      if (save) await save();
      else navigation.goBack();
    });

  return (
    <ModalBottomSheet onClose={navigation.goBack}>
      <Confirm
        image="modules.employees.phone"
        title={t('confirmModal.title')}
        subtitle={t('confirmModal.subtitle')}
        ctaConfirmLabel={t('actions.confirm')}
        ctaCancelLabel={t('actions.edit')}
        isBusy={isBusy}
        onConfirm={confirm}
        onCancel={navigation.goBack}
      >
        <EmployeeCard employee={employee} />
      </Confirm>
    </ModalBottomSheet>
  );
}
