import {resPx, useTheme} from 'native-ui-kit';
import {FlatList, View} from 'react-native';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {StockItem} from '@/modules/Inventory/components/StockItem';
import {VariantFilterOptions} from '@/modules/Inventory/components/VariantFilterOptions';
import {useVariantOptionsFilters} from '@/modules/Inventory/hooks/useVariantOptionsFilters';
import type {CountedVariant} from './useVariantQuantities';

interface ListProductQuantityVariantsProps {
  productId: string;
  variants: CountedVariant[];
  isSale: boolean;
  onQuantityChange: (id: string, quantity: number) => void;
}

export function ListProductQuantityVariants({
  productId,
  variants,
  isSale,
  onQuantityChange,
}: ListProductQuantityVariantsProps) {
  const {spacing} = useTheme().theme;
  const {formatCurrency} = useFormatCurrency();
  const {filterOptions, attributesUnique, ...filter} = useVariantOptionsFilters({id: productId, variants});

  return (
    <View style={{flexShrink: 1, maxHeight: resPx(400)}}>
      <VariantFilterOptions options={attributesUnique} {...filter} />
      <FlatList
        data={filterOptions(variants)}
        keyExtractor={({id}) => id}
        renderItem={({item}) => (
          <View style={{paddingHorizontal: spacing.m, paddingBottom: spacing.xs}}>
            <StockItem
              label={item.name}
              price={formatCurrency((isSale ? item.price : item.cost) ?? 0)}
              quantity={item.quantity}
              availableStock={item.stock}
              noQuantityValidation
              onQuantityChange={(quantity) => onQuantityChange(item.id, quantity)}
            />
          </View>
        )}
        keyboardShouldPersistTaps="handled"
      />
    </View>
  );
}
