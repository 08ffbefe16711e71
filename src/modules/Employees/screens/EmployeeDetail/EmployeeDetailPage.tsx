import {PrimaryButton} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {Layout} from '@/modules/core/design/Layout';
import {TextField} from '@/modules/core/forms/TextField';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {InputEmployeePhone} from './InputEmployeePhone';
import {InputEmployeeRole} from './InputEmployeeRole';
import {useEmployeeForm} from './useEmployeeForm';

/** The form of a new employee, or of the one in the params. */
export function EmployeeDetailPage(props: ScreenProps<'employeeDetail'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'employees'});
  const {form, isEditing, isSubmitting, phoneCode, role, roleError, handlers} = useEmployeeForm(props);

  return (
    <Layout
      footer={
        <>
          <PrimaryButton
            text={t(isEditing ? 'actions.confirm' : 'actions.create')}
            state={isSubmitting ? 'LOADING' : 'DEFAULT'}
            onPress={handlers.submitForm}
          />
          {isEditing && (
            <PrimaryButton
              type="LINK"
              colorScheme="DANGER"
              icon="TrashCanIcon"
              withLinkIcon={false}
              text={t('actions.delete')}
              onPress={handlers.deleteEmployee}
            />
          )}
        </>
      }
    >
      <TextField
        control={form}
        name="name"
        required
        label={t('form.nameLabel')}
        placeholder={t('form.namePlaceholder')}
        autoComplete="off"
        autoCapitalize="words"
      />
      <InputEmployeePhone
        control={form}
        phoneCode={phoneCode}
        disabled={isEditing}
        openSelection={handlers.openCountries}
        onPhoneCode={handlers.changePhoneCode}
      />
      <InputEmployeeRole role={role} error={roleError} openSelection={handlers.openRoles} />
    </Layout>
  );
}
