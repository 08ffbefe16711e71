import {useTranslation} from 'react-i18next';
import {useProductCalculations} from '@/modules/Cart/useProductCalculations';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {SelectCard} from './SelectCard';

/** Leads to the products of the sale or expense and tells how many lines it has. */
export function SelectProductsCard({onPress}: {onPress: () => void}) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.newExpense.selectProductsCard'});
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const {lineCount} = useProductCalculations();

  return (
    <SelectCard
      title={t('title')}
      description={isRestaurant ? undefined : t('description')}
      image="core.inventory"
      counter={lineCount}
      onPress={onPress}
    />
  );
}
