import {useNavigation, useRoute, type RouteProp} from '@react-navigation/native';
import type {Product, ProductVariant, SelectedOptions, VariantAttribute} from '@/modules/Inventory/types';
import {
  generateSelectedOptions,
  getUniqueOptionsByAttribute,
  hasSelectedOptions,
} from '@/modules/Inventory/utils/variantOptions';

const NONE: SelectedOptions = {};

/** Which of a product's combinations a screen lists. The choice lives in the screen's params, and ends with it. */
export function useVariantOptionsFilters(product: Pick<Product, 'id' | 'variants'>) {
  const navigation = useNavigation();
  const {params} = useRoute<RouteProp<Record<string, {selectedOptions?: SelectedOptions} | undefined>>>();
  const selectedOptions = params?.selectedOptions ?? NONE;

  return {
    selectedOptions,
    attributesUnique: getUniqueOptionsByAttribute(product).attributesUnique,
    filterOptions: <Variant extends ProductVariant>(variants: Variant[]) =>
      variants.filter((variant) => hasSelectedOptions(variant, selectedOptions)),
    onFilterConfig: () => navigation.navigate('VariantFilters', {productId: product.id, selectedOptions}),
    /** Without an option all combinations are listed. */
    onSelectOption: (option?: VariantAttribute) =>
      navigation.setParams({selectedOptions: option ? generateSelectedOptions(selectedOptions, option) : NONE}),
  };
}
