/*
 * Sets up a `DecimalField` for stock, without currency and with two decimals, bound to the form's
 * `stock` unless `fieldName` names another field. The caller's props are spread last and so win
 * over these defaults.
 */
import {useTranslation} from 'react-i18next';
import type {FieldValues} from 'react-hook-form';
import type {FieldOf} from '@/modules/core/forms/useField';
import {DecimalField, type NumberInputProps} from './DecimalField';

/** How much there is of a product or of one of its combinations. */
export function StockInput<Values extends FieldValues & {stock?: number}, Output>({
  fieldName = 'stock' as FieldOf<number | undefined, Values, Output>['name'],
  ...fieldProps
}: NumberInputProps<Values, Output>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createProduct.createForm'});

  return (
    <DecimalField
      name={fieldName}
      label={t('stock')}
      showCurrency={false}
      numberOfDecimals={2}
      testID="stock-input"
      {...fieldProps}
    />
  );
}
