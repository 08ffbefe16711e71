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
import {VariantOptionStatus, type Product, type ProductVariant} from '@/modules/Inventory/types';
import {nameCombination} from '@/modules/Inventory/utils/variantOptions';
import {useUpdateStock} from './useUpdateStock';

const MOST_HEIGHT = resPx(400);

interface StockEditorProps {
  product: Product;
  onClose: () => void;
}

/** The stock of a product or of each of its combinations, to be counted anew. */
export function StockEditor({product, onClose}: StockEditorProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.updateStock'});
  const {spacing} = useTheme().theme;
  const navigation = useNavigation();
  const {filterOptions, ...filter} = useVariantOptionsFilters(product);
  const stock = useUpdateStock({product, onSaved: onClose});
  const [listHeight, setListHeight] = useState(0);
  const {variants = []} = product;
  const variantList = variants.filter(({status}) => status === VariantOptionStatus.ENABLED);

  const editProduct = () => {
    onClose();
    navigation.navigate('EditProductPage', {productId: product.id, counted: stock.changed});
  };

  return (
    <>
      {variants.length > 0 ? (
        <FlatList
          data={filterOptions(variantList)}
          keyExtractor={({id}) => id}
          renderItem={({item}) => (
            <VariantStock variant={item} quantity={stock.getQuantity(item)} onQuantityChange={stock.setQuantity} />
          )}
          stickyHeaderIndices={[0]}
          ListHeaderComponent={<VariantFilterOptions options={filter.attributesUnique} {...filter} />}
          keyboardShouldPersistTaps="handled"
          style={{maxHeight: MOST_HEIGHT}}
          // The options stay under the thumb when fewer combinations are listed.
          onContentSizeChange={(_, height) => setListHeight(Math.max(listHeight, Math.min(height, MOST_HEIGHT)))}
          contentContainerStyle={{minHeight: listHeight}}
        />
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
