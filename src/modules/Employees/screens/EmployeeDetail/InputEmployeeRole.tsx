import {InputV2} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {useRoleTranslation} from '@/modules/Employees/hooks/useRoleTranslation';
import {getRoleLabel} from '@/modules/Employees/utils/getRoleLabel';

interface InputEmployeeRoleProps {
  role?: number;
  error?: string;
  openSelection: () => void;
}

export function InputEmployeeRole({role, error, openSelection}: InputEmployeeRoleProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'employees.form'});
  const {getRoleTranslation} = useRoleTranslation();

  return (
    <InputV2
      required
      isDropDown
      editable={false}
      icon="ChevronDownIcon"
      label={t('roleLabel')}
      placeholder={t('rolePlaceholder')}
      value={role ? getRoleTranslation(getRoleLabel(role)) : ''}
      error={error}
      onPressAction={openSelection}
    />
  );
}
