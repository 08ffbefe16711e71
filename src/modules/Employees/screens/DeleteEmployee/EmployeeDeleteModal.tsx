import {PrimaryButton, useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {BottomActions} from '@/modules/core/design/BottomActions';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {ModalMessage} from '@/modules/Employees/components/ModalMessage';
import {useEmployeesMutations} from '@/modules/Employees/hooks/useEmployeesMutations';

/** Asks before an employee loses the store. */
export function EmployeeDeleteModal({navigation, route}: ScreenProps<'deleteEmployee'>) {
  const {employee} = route.params;
  const {t} = useTranslation('translation', {keyPrefix: 'employees'});
  const {spacing} = useTheme().theme;
  const {write, isWriting} = useEmployeesMutations({
    onSuccess: () => navigation.navigate('employees', undefined, {pop: true}),
    onFailure: navigation.goBack,
  }).delete;

  return (
    <ModalBottomSheet
      onClose={navigation.goBack}
      footer={
        <BottomActions>
          <PrimaryButton
            colorScheme="DANGER"
            text={t('actions.confirmDelete')}
            state={isWriting ? 'LOADING' : 'DEFAULT'}
            containerStyle={{marginVertical: spacing.m}}
            onPress={() => write(employee)}
          />
          <PrimaryButton text={t('actions.cancel')} onPress={navigation.goBack} />
        </BottomActions>
      }
    >
      <ModalMessage
        img="core.alert"
        title={`¿${t('deleteModal.title')} ${employee.name}?`}
        subtitle={t('deleteModal.subtitle')}
      />
    </ModalBottomSheet>
  );
}
