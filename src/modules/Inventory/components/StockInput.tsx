import {useTranslation} from 'react-i18next';
import type {Control, FieldValues} from 'react-hook-form';
import type {FieldOf} from '@/modules/core/forms/useField';
import {DecimalField} from './DecimalField';

/** How much there is of a product or of one of its combinations. */
export function StockInput<Values extends FieldValues & {stock?: number}, Output>({
  control,
}: {
  control: Control<Values, unknown, Output>;
}) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createProduct.createForm'});

  return (
    <DecimalField
      control={control}
      name={'stock' as FieldOf<number | undefined, Values, Output>['name']}
      label={t('stock')}
      showCurrency={false}
      numberOfDecimals={2}
      testID="stock-input"
    />
  );
}
