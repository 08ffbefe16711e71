import {useNavigation} from '@react-navigation/native';
import {InputV2} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import type {Control, FieldValues} from 'react-hook-form';
import {useField, type FieldOf} from '@/modules/core/forms/useField';
import {FieldWithButton} from './FieldWithButton';

/** A bar code, typed or scanned. The page takes what the scanner brings by `useScannedSku`. */
export function SkuInput<Values extends FieldValues & {sku?: string}, Output>({
  control,
}: {
  control: Control<Values, unknown, Output>;
}) {
  const {t} = useTranslation();
  const {navigate} = useNavigation();
  const name = 'sku' as FieldOf<string | undefined, Values, Output>['name'];
  const {value, error, onChange, onBlur, ref} = useField({control, name});

  return (
    <FieldWithButton
      icon="scanner"
      buttonLabel={t('commons.barcode.scan')}
      onPress={() => navigate('BarcodeScanner')}
      testID="barcode-scanner-button"
    >
      <InputV2
        ref={ref}
        label={t('inventory.createProduct.createForm.sku')}
        placeholder={t('inventory.createProduct.createForm.skuPlaceholder')}
        clearTextOnFocus={false}
        autoComplete="off"
        value={value}
        error={error?.message}
        onChangeText={onChange}
        onBlur={onBlur}
        testID="sku-input"
      />
    </FieldWithButton>
  );
}
