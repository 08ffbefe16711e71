import {PrimaryButton, useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {BottomActions} from '@/modules/core/design/BottomActions';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {ModalMessage} from '@/modules/Employees/components/ModalMessage';
import {useEmployeesMutations} from '@/modules/Employees/hooks/useEmployeesMutations';
import {EmployeeCard} from './EmployeeCard';

/** Shows the employee's number once more before it is saved: nobody can sign in with a wrong one. */
export function ConfirmEmployeeModal({navigation, route}: ScreenProps<'confirmEmployee'>) {
  const {employee} = route.params;
  const {t} = useTranslation('translation', {keyPrefix: 'employees'});
  const {spacing} = useTheme().theme;
  const {create, update} = useEmployeesMutations({
    onSuccess: () => navigation.navigate('employees', undefined, {pop: true}),
    onFailure: navigation.goBack,
  });
  const {write, isWriting} = employee.id ? update : create;

  return (
    <ModalBottomSheet
      modalContentStyle={{paddingTop: 0}}
      modalScrollContentStyle={{paddingBottom: 0}}
      onClose={navigation.goBack}
      footer={
        <BottomActions>
          <PrimaryButton
            text={t('actions.confirm')}
            state={isWriting ? 'LOADING' : 'DEFAULT'}
            onPress={() => write(employee)}
          />
          <PrimaryButton
            colorScheme="SECONDARY"
            text={t('actions.edit')}
            containerStyle={{marginTop: spacing.xs}}
            onPress={navigation.goBack}
          />
        </BottomActions>
      }
    >
      <ModalMessage
        img="modules.employees.phone"
        title={t('confirmModal.title')}
        subtitle={t('confirmModal.subtitle')}
      />
      <EmployeeCard employee={employee} />
    </ModalBottomSheet>
  );
}
