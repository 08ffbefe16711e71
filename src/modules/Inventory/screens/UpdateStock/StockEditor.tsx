import {useNavigation} from '@react-navigation/native';
import {PrimaryButton, resPx, useTheme} from 'native-ui-kit';
import {memo, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {FlatList, View} from 'react-native';
import {BottomActions} from '@/modules/core/design/BottomActions';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {StockItem} from '@/modules/Inventory/components/StockItem';
import {VariantFilterOptions} from '@/modules/Inventory/components/VariantFilterOptions';
import {useVariantOptionsFilters} from '@/modules/Inventory/hooks/useVariantOptionsFilters';
import type {Product, ProductVariant} from '@/modules/Inventory/types';
import {listOnSale} from '@/modules/Inventory/utils/listOnSale';
import {nameCombination} from '@/modules/Inventory/utils/variantOptions';
import {useUpdateStock} from './useUpdateStock';

interface StockEditorProps {
  product: Product;
  onClose: () => void;
}

/** The stock of a product or of each of its combinations, to be counted anew. */
export function StockEditor({product: latest, onClose}: StockEditorProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.updateStock'});
  const {spacing} = useTheme().theme;
  const navigation = useNavigation();
  const [product] = useState(latest);
  const {filterOptions, ...filter} = useVariantOptionsFilters(product);
  const stock = useUpdateStock({product, onSaved: onClose});
  const [listHeight, setListHeight] = useState(0);
  const variants = listOnSale(product);

  const editProduct = () => {
    onClose();
    navigation.navigate('EditProductPage', {productId: product.id, counted: stock.counted});
  };

  return (
    <>
      {variants.length > 0 ? (
        <View style={{flexShrink: 1, maxHeight: resPx(400)}}>
          <VariantFilterOptions options={filter.attributesUnique} {...filter} />
          <FlatList
            data={filterOptions(variants)}
            keyExtractor={({id}) => id}
            renderItem={({item}) => (
              <VariantStock variant={item} quantity={stock.getQuantity(item)} onQuantityChange={stock.setQuantity} />
            )}
            keyboardShouldPersistTaps="handled"
            // The options stay under the thumb when fewer combinations are listed.
            onLayout={({nativeEvent}) => setListHeight(Math.max(listHeight, nativeEvent.layout.height))}
            contentContainerStyle={{minHeight: listHeight}}
          />
        </View>
      ) : (
        <View style={{paddingHorizontal: spacing.m, paddingVertical: spacing.xs}}>
          <StockItem
            label={t('availableUnits')}
            quantity={stock.getQuantity(product)}
            onQuantityChange={(quantity) => stock.setQuantity(product.id, quantity)}
          />
        </View>
      )}
      <BottomActions>
        <View style={{gap: spacing.xs}}>
          <PrimaryButton
            text={t('ctaConfirmLabel')}
            state={stock.isUpdating ? 'LOADING' : 'DEFAULT'}
            disabled={!stock.hasQuantityChanged}
            onPress={stock.save}
          />
          <PrimaryButton colorScheme="SECONDARY" text={t('ctaEditLabel')} onPress={editProduct} />
        </View>
      </BottomActions>
    </>
  );
}

interface VariantStockProps {
  variant: ProductVariant;
  quantity: number;
  onQuantityChange: (id: string, quantity: number) => void;
}

const VariantStock = memo(function VariantStock({variant, quantity, onQuantityChange}: VariantStockProps) {
  const {spacing} = useTheme().theme;
  const {formatCurrency} = useFormatCurrency();

  return (
    <View style={{paddingHorizontal: spacing.m, paddingBottom: spacing.xs}}>
      <StockItem
        label={nameCombination(variant)}
        price={formatCurrency(variant.price)}
        quantity={quantity}
        onQuantityChange={(changed) => onQuantityChange(variant.id, changed)}
      />
    </View>
  );
});
