import {PrimaryButton, useTheme} from 'native-ui-kit';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {BottomActions} from '@/modules/core/design/BottomActions';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {PriceCalculatorForm} from './PriceCalculatorForm';
import {PriceCalculatorInfo} from './PriceCalculatorInfo';
import {usePriceCalculator} from './usePriceCalculator';

interface PriceCalculatorSheetProps {
  onClose: () => void;
  onApply: (price: number, cost: number) => void;
}

export function PriceCalculatorSheet({onClose, onApply}: PriceCalculatorSheetProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.priceCalculator'});
  const {spacing} = useTheme().theme;
  const [isExplaining, setIsExplaining] = useState(false);
  const {control, isValid, suggestedPrice, submit} = usePriceCalculator(onApply);

  const action = isExplaining ? (
    <PrimaryButton text={t('backToCalculatorButton')} onPress={() => setIsExplaining(false)} />
  ) : (
    <PrimaryButton text={t('applyButton')} disabled={!isValid} onPress={submit} />
  );

  return (
    <ModalBottomSheet
      allowBackdrop
      isVisible
      closesOnBackdrop={false}
      title={t(isExplaining ? 'infoTitle' : 'title')}
      subTitle={isExplaining ? undefined : t('subtitle')}
      footer={<BottomActions>{action}</BottomActions>}
      modalScrollContentStyle={{gap: spacing.m}}
      onClose={onClose}
    >
      {isExplaining ? (
        <PriceCalculatorInfo />
      ) : (
        <PriceCalculatorForm
          control={control}
          suggestedPrice={suggestedPrice}
          onOpenInfo={() => setIsExplaining(true)}
        />
      )}
    </ModalBottomSheet>
  );
}
