import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';
import {EmployeeRole} from '@/modules/Employees/components/EmployeeRole';
import type {StoreEmployee} from '@/modules/Employees/types';

export function EmployeeCard({employee: {name, phone, role}}: {employee: StoreEmployee}) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.card}>
      <View style={style.texts}>
        <Typography fontWeight="800" numberOfLines={1}>
          {name}
        </Typography>
        <Typography variant="s">{phone}</Typography>
      </View>
      <EmployeeRole role={role} />
    </View>
  );
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    card: {
      width: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.m,
      marginVertical: spacing.m,
      padding: spacing.m,
      borderWidth: 2,
      borderRadius: corners.l,
      borderColor: colors.neutrals.gray_300,
    },
    texts: {flex: 1},
  });
