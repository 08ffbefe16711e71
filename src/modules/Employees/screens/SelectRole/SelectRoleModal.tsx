import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet} from 'react-native';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {LoadStatus} from '@/modules/core/design/states/LoadStatus';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {ROLE} from '@/modules/core/tables/roles';
import {useRoleTranslation} from '@/modules/Employees/hooks/useRoleTranslation';
import {useEmployeeRoles} from './useEmployeeRoles';

const GRANTABLE_ROLES = [ROLE.ADMIN, ROLE.EMPLOYEE_LIMITED];

/** Gives the employee a role, and then shows the rights that come with it. */
export function SelectRoleModal({navigation, route}: ScreenProps<'selectRole'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'employees'});
  const {getRoleTranslation} = useRoleTranslation();
  const {style} = useThemedStyleAdapter(createStyles);
  const {data: defaults, isError, refetch} = useEmployeeRoles();
  const {selectRole, selectPermissions} = route.params;

  const choose = (role: number, defaultPermissions: string[]) => {
    // The role that the employee has already keeps the rights that were chosen for it.
    const permissions = role === selectRole ? selectPermissions : defaultPermissions;
    const choice = {selectRole: role, selectPermissions: permissions};
    navigation.navigate('employeeDetail', choice, {pop: true, merge: true});
    if (defaultPermissions.length > 0) {
      navigation.navigate('selectPermissions', {initialPermissions: permissions, role});
    }
  };

  const renderRole = (role: number) => {
    const {name, permissions} = defaults?.[role] ?? {};
    if (!name || !permissions) return null;

    return (
      <Pressable
        key={role}
        role="button"
        style={({pressed}) => [style.row, pressed && style.pressed]}
        onPress={() => choose(role, permissions)}
      >
        <Typography>{getRoleTranslation(name)}</Typography>
        {permissions.length > 0 && (
          <Typography fontWeight="800" textStyle={style.link}>
            {t('actions.viewPermissions')}
          </Typography>
        )}
      </Pressable>
    );
  };

  return (
    <ModalBottomSheet title={t('form.rolePlaceholder')} onClose={navigation.goBack}>
      {defaults ? GRANTABLE_ROLES.map(renderRole) : <LoadStatus isError={isError} refetch={refetch} />}
    </ModalBottomSheet>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', justifyContent: 'space-between', gap: spacing.m, paddingVertical: spacing.s},
    pressed: {opacity: 0.5},
    link: {textDecorationLine: 'underline'},
  });
