import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Platform, StyleSheet, View} from 'react-native';

interface QuantityCircleProps {
  quantity: number;
  /** Says of what, for those who can't see where it stands. */
  label: string;
  /** Green for what the store gets, red for what it pays. */
  isIncome?: boolean;
}

/** How many debts or payments an amount is made of. */
export function QuantityCircle({quantity, label, isIncome = false}: QuantityCircleProps) {
  const {style} = useThemedStyleAdapter(createStyles, {isIncome});

  return (
    <View style={style.circle}>
      <Typography
        // A browser names only what has a role.
        role={Platform.OS === 'web' ? 'img' : undefined}
        aria-label={label}
        variant="xs"
        fontWeight="800"
        textStyle={style.quantity}
      >
        {quantity}
      </Typography>
    </View>
  );
}

function createStyles({colors, isIncome}: TallimoTheme & {isIncome: boolean}) {
  const {success, danger} = colors.semantic;

  return StyleSheet.create({
    circle: {
      minWidth: resPx(24),
      height: resPx(24),
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: resPx(4),
      borderRadius: resPx(12),
      backgroundColor: isIncome ? success.success_100 : danger.danger_100,
    },
    quantity: {color: isIncome ? success.success_500 : danger.danger_900},
  });
}
