import {Tag, TagColor, TagType} from 'native-ui-kit';
import {ROLE} from '@/modules/core/tables/roles';
import {useRoleTranslation} from '@/modules/Employees/hooks/useRoleTranslation';
import type {RoleLabel} from '@/modules/Employees/utils/getRoleLabel';

export function EmployeeRole({role, roleLabel}: {role: number; roleLabel?: RoleLabel}) {
  const {getRoleTranslation} = useRoleTranslation();

  return (
    <Tag
      type={TagType.SECONDARY}
      variant="s"
      color={role === ROLE.ADMIN ? TagColor.SUCCESS : TagColor.INFO}
      label={roleLabel && getRoleTranslation(roleLabel)}
    />
  );
}
