import type {Control, FieldValues} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import type {FieldOf} from '@/modules/core/forms/useField';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import {DecimalField} from './DecimalField';

interface PriceInputProps<Values extends FieldValues, Output> {
  control: Control<Values, unknown, Output>;
  /** Combinations made next begin with this price. */
  storeValue?: boolean;
}

/** The price in the form of a product or a combination. */
export function PriceInput<Values extends FieldValues & {price?: number}, Output>({
  control,
  storeValue = true,
}: PriceInputProps<Values, Output>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createProduct.createForm'});

  return (
    <DecimalField
      control={control}
      name={'price' as FieldOf<number | undefined, Values, Output>['name']}
      label={t('price')}
      required
      testID="product-price-input"
      onLeave={(price) => storeValue && price && useNewVariantStore.getState().setProductPrice(price)}
    />
  );
}
