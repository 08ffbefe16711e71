import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';
import {SelectButton} from '@/modules/Inventory/components/SelectButton';
import type {ProductFilter} from '@/modules/Inventory/types';

type Select = (field: string, value: string) => void;

/** The fields to sort by, each with its orders. */
export const ProductSortingList = ({data, onSelect}: {data: ProductFilter[]; onSelect: Select}) =>
  data.map((field) => <ProductSortingCard key={field.field} data={field} onSelect={onSelect} />);

function ProductSortingCard({data: {field, label, options}, onSelect}: {data: ProductFilter; onSelect: Select}) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.field}>
      <Typography fontWeight="800">{label}</Typography>
      <View role="radiogroup" aria-label={label} style={style.options}>
        {options.map((option) => (
          <View key={option.value} style={style.option}>
            <SelectButton
              ctaText={option.label}
              isSelected={option.isSelected}
              onPress={() => onSelect(field, option.value)}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    field: {gap: spacing.s},
    options: {flexDirection: 'row', gap: spacing.xs},
    option: {flex: 1},
  });
