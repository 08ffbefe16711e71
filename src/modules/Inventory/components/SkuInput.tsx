/*
 * Puts a text field for a code beside a button that opens the scanner. Typed text goes to the form
 * through `control`, while the button only navigates and gets no result back here.
 */
import {useNavigation} from '@react-navigation/native';
import type {InputV2Props} from 'native-ui-kit/fields/InputV2';
import {useTranslation} from 'react-i18next';
import type {Control, FieldValues} from 'react-hook-form';
import {TextField} from '@/modules/core/forms/TextField';
import type {FieldOf} from '@/modules/core/forms/useField';
import {FieldWithButton} from './FieldWithButton';

/**
 * These go to the text field after its defaults and replace them, even when passed as an explicit
 * undefined. The scanner button has a test ID of its own.
 */
interface SkuInputProps<Values extends FieldValues, Output> extends Pick<
  InputV2Props,
  'label' | 'placeholder' | 'testID'
> {
  control: Control<Values, unknown, Output>;
  /**
   * Falls back to `sku`; a form that keeps the code under another path names it here.
   */
  fieldName?: FieldOf<string | undefined, Values, Output>['name'];
  /** Stands in place of the form's own message. */
  errorMessage?: string;
  barcodeScannerTestID?: string;
}

/** A bar code, typed or scanned. The page takes what the scanner brings by `useScannedSku`. */
export function SkuInput<Values extends FieldValues & {sku?: string}, Output>({
  control,
  fieldName = 'sku' as FieldOf<string | undefined, Values, Output>['name'],
  errorMessage,
  barcodeScannerTestID = 'barcode-scanner-button',
  ...inputProps
}: SkuInputProps<Values, Output>) {
  // No key prefix is set, because the texts come from both `commons` and `inventory`.
  const {t} = useTranslation();
  const {navigate} = useNavigation();

  return (
    <FieldWithButton
      icon="scanner"
      buttonLabel={t('commons.barcode.scan')}
      onPress={() => navigate('BarcodeScanner')}
      testID={barcodeScannerTestID}
    >
      <TextField
        control={control}
        name={fieldName}
        label={t('inventory.createProduct.createForm.sku')}
        placeholder={t('inventory.createProduct.createForm.skuPlaceholder')}
        autoComplete="off"
        error={errorMessage}
        testID="sku-input"
        {...inputProps}
      />
    </FieldWithButton>
  );
}
