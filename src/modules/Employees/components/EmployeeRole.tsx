import {Tag, TagColor, TagType} from 'native-ui-kit';
import {ROLE} from '@/modules/core/tables/roles';
import {useRoleTranslation} from '@/modules/Employees/hooks/useRoleTranslation';
import {getRoleLabel} from '@/modules/Employees/utils/getRoleLabel';

export function EmployeeRole({role}: {role: number}) {
  const {getRoleTranslation} = useRoleTranslation();

  return (
    <Tag
      type={TagType.SECONDARY}
      variant="s"
      color={role === ROLE.ADMIN ? TagColor.SUCCESS : TagColor.INFO}
      label={getRoleTranslation(getRoleLabel(role))}
    />
  );
}
