import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {AS_TYPED} from '@/modules/core/forms/asTyped';
import {FieldWithButton} from '@/modules/Inventory/components/FieldWithButton';
import {PriceInput, type PriceInputProps} from '@/modules/Inventory/components/PriceInput';
import type {ProductFormState} from '@/modules/Inventory/hooks/useProductForm';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import type {ProductFormValues} from '@/modules/Inventory/utils/productFormSchema';
import {PriceCalculatorSheet} from './PriceCalculatorSheet';
import {useIsPriceCalculatorEnabled} from './useIsPriceCalculatorEnabled';

type PriceFieldProps = PriceInputProps<ProductFormValues, ProductFormValues> & Pick<ProductFormState, 'setValue'>;

/** The price of a product, which the calculator can suggest. */
export function PriceFieldWithSideButton({setValue, ...priceProps}: PriceFieldProps) {
  const isCalculatorEnabled = useIsPriceCalculatorEnabled();

  if (!isCalculatorEnabled) return <PriceInput {...priceProps} />;
  return <CalculatedPrice {...priceProps} setValue={setValue} />;
}

function CalculatedPrice({setValue, ...priceProps}: PriceFieldProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.priceCalculator.accessibility'});
  const [isOpen, setIsOpen] = useState(false);

  const apply = (price: number, cost: number) => {
    setValue(priceProps.fieldName ?? 'price', price, AS_TYPED);
    setValue('cost', cost, AS_TYPED);
    if (priceProps.storeValue !== false) useNewVariantStore.getState().setProductPrice(price);
    setIsOpen(false);
  };

  return (
    <>
      <FieldWithButton
        icon="calculator"
        buttonLabel={t('calculatePrice')}
        onPress={() => setIsOpen(true)}
        testID="price-calculator-button"
      >
        <PriceInput {...priceProps} />
      </FieldWithButton>
      {isOpen && <PriceCalculatorSheet onClose={() => setIsOpen(false)} onApply={apply} />}
    </>
  );
}
