import type {FieldValues} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import type {FieldOf} from '@/modules/core/forms/useField';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import {DecimalField, type NumberInputProps} from './DecimalField';

export interface PriceInputProps<Values extends FieldValues, Output> extends NumberInputProps<Values, Output> {
  /** Combinations made next begin with this price. */
  storeValue?: boolean;
}

/** The price in the form of a product or a combination. */
export function PriceInput<Values extends FieldValues & {price?: number}, Output>({
  fieldName = 'price' as FieldOf<number | undefined, Values, Output>['name'],
  storeValue = true,
  ...fieldProps
}: PriceInputProps<Values, Output>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createProduct.createForm'});

  return (
    <DecimalField
      name={fieldName}
      label={t('price')}
      required
      testID="product-price-input"
      onLeave={(price) => storeValue && price && useNewVariantStore.getState().setProductPrice(price)}
      {...fieldProps}
    />
  );
}
