import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {touchTarget} from 'native-ui-kit/theme/touchTarget';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {EmployeeRole} from '@/modules/Employees/components/EmployeeRole';
import type {StoreEmployee} from '@/modules/Employees/types';
import {EmployeeStatus} from './EmployeeStatus';

interface EmployeeItemProps {
  employee: StoreEmployee;
  /** Missing where the employee can't be changed. */
  onEdit?: () => void;
}

export function EmployeeItem({employee, onEdit}: EmployeeItemProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'employees.actions'});
  const {style, gray} = useThemedStyleAdapter(createStyles).style;
  const {name, phone, role, status, statusLabel} = employee;

  return (
    <View style={style.card}>
      <View style={style.heading}>
        <Typography fontWeight="800" textStyle={style.name}>
          {name}
        </Typography>
        {onEdit && (
          <Pressable
            role="button"
            accessibilityLabel={`${t('edit')} ${name}`}
            style={({pressed}) => [style.edit, pressed && style.pressed]}
            onPress={onEdit}
          >
            <AppIcon name="edit" size={resPx(18)} color={gray} />
            <Typography numberOfLines={1} textStyle={style.editText}>
              {t('edit')}
            </Typography>
          </Pressable>
        )}
      </View>
      <View style={style.phone}>
        <AppIcon name="phone" size={resPx(18)} />
        <Typography>{phone}</Typography>
      </View>
      <View style={style.marks}>
        <EmployeeRole role={role} />
        <EmployeeStatus status={status} statusLabel={statusLabel} />
      </View>
    </View>
  );
}

function createStyles({colors, corners, spacing}: TallimoTheme) {
  const {white, gray_300, gray_600} = colors.neutrals;

  return {
    gray: gray_600,
    style: StyleSheet.create({
      card: {
        padding: spacing.m,
        borderWidth: 2,
        borderRadius: corners.l,
        borderColor: gray_300,
        backgroundColor: white,
      },
      heading: {flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: spacing.m},
      name: {flexShrink: 1},
      edit: {...touchTarget(resPx(66), resPx(24)), flexDirection: 'row', alignItems: 'center', gap: spacing.xxxs},
      pressed: {opacity: 0.5},
      editText: {color: gray_600, textDecorationLine: 'underline'},
      phone: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs, marginTop: spacing.xs},
      marks: {alignItems: 'flex-start', gap: spacing.m, marginTop: spacing.m},
    }),
  };
}
