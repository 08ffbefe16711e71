import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';
import type {PaymentMethodEntry} from '@/modules/Transactions/hooks/usePaymentMethods';
import {PaymentMethodCard} from './PaymentMethodCard';

interface PaymentMethodSelectorProps {
  title: string;
  items: PaymentMethodEntry[];
  /** The chosen method's id. */
  selectedItem?: number;
  onItemPress: (id: number) => void;
  isRequired?: boolean;
  testID?: string;
}

/** The ways to pay, three in a row. */
export function PaymentMethodSelector({
  title,
  items,
  selectedItem,
  onItemPress,
  isRequired = false,
  testID = 'payment-method-selector',
}: PaymentMethodSelectorProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View role="radiogroup" aria-label={title} style={style.container} testID={testID}>
      <Typography variant="s" fontWeight="800">
        {title}
        {isRequired && (
          <Typography variant="s" color={style.requiredMark.color}>
            {' *'}
          </Typography>
        )}
      </Typography>
      <View style={style.grid} testID="payment-selector-list">
        {items.map(({id, name, logo}) => (
          <View key={id} style={style.cell}>
            <PaymentMethodCard
              name={name}
              logo={logo}
              isSelected={id === selectedItem}
              onPress={() => onItemPress(id)}
              testID={`${testID}-item-${id}`}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    container: {gap: spacing.xs},
    requiredMark: {color: colors.semantic.danger.danger_500},
    // Each cell holds half the gap on either side, so that three of them fill a row of any width.
    grid: {flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.xs, marginHorizontal: -spacing.xs / 2},
    cell: {width: `${100 / 3}%`, paddingHorizontal: spacing.xs / 2},
  });
