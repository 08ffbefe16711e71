import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {FieldWithButton} from '@/modules/Inventory/components/FieldWithButton';
import {PriceInput} from '@/modules/Inventory/components/PriceInput';
import type {ProductFormState} from '@/modules/Inventory/hooks/useProductForm';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import {PriceCalculatorSheet} from './PriceCalculatorSheet';
import {useIsPriceCalculatorEnabled} from './useIsPriceCalculatorEnabled';

type FormProps = Pick<ProductFormState, 'control' | 'setValue'>;

/** The price of a product, which the calculator can suggest. */
export function PriceFieldWithSideButton({control, setValue}: FormProps) {
  const isCalculatorEnabled = useIsPriceCalculatorEnabled();

  if (!isCalculatorEnabled) return <PriceInput control={control} />;
  return <CalculatedPrice control={control} setValue={setValue} />;
}

function CalculatedPrice({control, setValue}: FormProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.priceCalculator.accessibility'});
  const [isOpen, setIsOpen] = useState(false);

  const apply = (price: number, cost: number) => {
    const change = {shouldDirty: true, shouldValidate: true};
    setValue('price', price, change);
    setValue('cost', cost, change);
    useNewVariantStore.getState().setProductPrice(price);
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
        <PriceInput control={control} />
      </FieldWithButton>
      {isOpen && <PriceCalculatorSheet onClose={() => setIsOpen(false)} onApply={apply} />}
    </>
  );
}
