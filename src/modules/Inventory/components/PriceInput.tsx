import type {Control, FieldValues} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import type {FieldOf} from '@/modules/core/forms/useField';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import {DecimalField} from './DecimalField';

/** The price in the form of a product or a combination; combinations made next begin with it. */
export function PriceInput<Values extends FieldValues & {price?: number}, Output>({
  control,
}: {
  control: Control<Values, unknown, Output>;
}) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createProduct.createForm'});

  return (
    <DecimalField
      control={control}
      name={'price' as FieldOf<number | undefined, Values, Output>['name']}
      label={t('price')}
      placeholder="$ 0"
      required
      testID="product-price-input"
      onLeave={(price) => price && useNewVariantStore.getState().setProductPrice(price)}
    />
  );
}
