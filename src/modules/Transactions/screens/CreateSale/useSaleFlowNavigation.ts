import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import type {SelectedProduct} from '@/modules/Cart/types';
import {DebtTabs} from '@/modules/Contact/types';
import {programmaticNavigation} from '@/modules/core/navigation/programmaticNavigation';
import {useSession} from '@/modules/core/session/SessionContext';
import {useShowMovement} from '@/modules/Movements/hooks/useShowMovement';
import {useFeatureOnboarding} from '@/modules/Onboarding/hooks/useFeatureOnboarding';
import {useFeatureOnboardingTaskHandler} from '@/modules/Onboarding/hooks/useFeatureOnboardingTaskHandler';
import type {SaleCustomer} from '@/modules/Transactions/components/SaleForm/saleSchema';
import type {Transaction} from '@/modules/Transactions/types';

interface SavedSale {
  transaction: Pick<Transaction, 'id' | 'value' | 'date' | 'paymentTypeId' | 'contactId'>;
  isDebt: boolean;
  contact?: SaleCustomer;
  /** What the client of a sale on credit has paid at once. */
  paid?: number;
  products: SelectedProduct[];
}

/** Where a sale leads once it is saved. */
export function useSaleFlowNavigation() {
  const navigation = useNavigation();
  const {user} = useSession();
  const showMovement = useShowMovement();
  const {isTaskCompleted} = useFeatureOnboarding();
  const {handleTaskCompletion} = useFeatureOnboardingTaskHandler();

  // Comes with the form. If it couldn't load any more afterwards, a recorded sale would end on an error page.
  useEffect(() => void import('../SaleConfirmationModal/SaleConfirmationModal').catch(() => {}), []);

  const openList = ({isDebt, transaction}: Pick<SavedSale, 'isDebt' | 'transaction'>) => {
    if (!isDebt) showMovement({...transaction, userId: user.id});
    programmaticNavigation.run(() => {
      if (isDebt) navigation.navigate('Debts', {activeTab: DebtTabs.debtsReceivable}, {pop: true});
      else navigation.navigate('Balance', {tabId: '0'}, {pop: true});
    });
  };

  function navigateAfterSuccess({transaction, isDebt, contact, paid, products}: SavedSale) {
    if (isTaskCompleted('create_sale')) {
      openList({isDebt, transaction});
      navigation.navigate('SaleConfirmationModal', {transactionDetail: {transaction}, contact, isDebt, paid});
      return;
    }

    const {name, stock = 0, amount = 0} = products.at(0) ?? {};
    handleTaskCompletion({
      taskType: 'create_sale',
      onClose: () => openList({isDebt, transaction}),
      metadata: {
        totalAmount: transaction.value,
        productName: name,
        previousQuantity: stock,
        newQuantity: stock - amount,
        withProducts: products.length > 0,
      },
    });
  }

  return {openList, navigateAfterSuccess};
}
