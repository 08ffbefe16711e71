/*
 * Returns a function that sends a sale to one of three pages. It checks permission, part payment,
 * payment type and status in that order and leaves at the first match, so only a whole sale still
 * running on the terminal reaches the status page.
 */
import {useNavigation} from '@react-navigation/native';
import {useCheckAllowedActions} from '@/modules/core/tables/useCheckAllowedActions';
import {usePermissionsToast} from '@/modules/core/toast/usePermissionsToast';
import {TransactionPaymentType, TransactionStatus} from '@/modules/Transactions/transactionEnumerations';
import type {Transaction} from '@/modules/Transactions/types';

/** Opens the page that tells more of a sale, or of a payment made on one. */
export function useOpenSale() {
  const navigation = useNavigation();
  const {isAllowedEditTransaction} = useCheckAllowedActions();
  const {showPermissionDeniedToast} = usePermissionsToast();

  return (transaction: Transaction) => {
    const {id, storeId, userId, value, paymentsData, paymentTypeId, transactionStatusId} = transaction;
    // A payment names its sale in transactionId, while a sale without one stands for itself. With
    // id 'row' and transactionId 'sale', the detail page gets 'sale', and a part payment adds
    // 'row' as paymentId.
    const transactionId = transaction.transactionId ?? id;

    if (!isAllowedEditTransaction) return showPermissionDeniedToast();
    if (transaction.isPartialPayment) {
      return navigation.navigate('TransactionDetail', {transactionId, isPayment: true, paymentId: id});
    }
    if (paymentTypeId !== TransactionPaymentType.M_POS) {
      return navigation.navigate('TransactionDetail', {transactionId});
    }
    if (transactionStatusId !== TransactionStatus.IN_PROGRESS) {
      return navigation.navigate('TransactionReceipt', {transaction});
    }
    // A terminal_id of 77 becomes "77", and missing payments data gives an empty string, not
    // "undefined".
    const terminalId = String(paymentsData?.terminal_id ?? '');
    navigation.navigate('PosTransactionStatus', {
      transactionType: 0,
      transactionData: {id, storeId, userId, value, paymentsData: JSON.stringify({terminalId})},
      mposTrxStatus: 'inProgress',
    });
  };
}
