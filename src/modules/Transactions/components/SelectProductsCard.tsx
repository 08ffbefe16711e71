import {useTranslation} from 'react-i18next';
import {useTransactionStore} from '@/modules/Transactions/stores/transactionStore';
import {SelectCard} from './SelectCard';

/** Leads to the products of the sale or expense and tells how many lines it has. */
export function SelectProductsCard({onPress}: {onPress: () => void}) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.newExpense.selectProductsCard'});
  const {counter} = useTransactionStore(({productsSelected, variantsSelected}) => ({
    counter: productsSelected.length + variantsSelected.length,
  }));

  return (
    <SelectCard
      title={t('title')}
      description={t('description')}
      image="core.inventory"
      counter={counter}
      onPress={onPress}
    />
  );
}
