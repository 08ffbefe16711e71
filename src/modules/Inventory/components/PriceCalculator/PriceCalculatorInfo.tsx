import {Typography} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {GreyBlock} from './GreyBlock';

/** Explains the percentage by an example. */
export function PriceCalculatorInfo() {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.priceCalculator'});

  return (
    <>
      <Typography>{t('explanation')}</Typography>
      <GreyBlock>
        <Typography>{t('example')}</Typography>
      </GreyBlock>
    </>
  );
}
