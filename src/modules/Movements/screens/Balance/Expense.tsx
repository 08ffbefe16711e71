import {TransactionInfo, useTheme} from 'native-ui-kit';
import {memo} from 'react';
import {useTranslation} from 'react-i18next';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {SpendCategory} from '@/modules/Transactions/transactionEnumerations';
import {getConcept} from '@/modules/Transactions/utils/getConcept';
import type {MovementRowProps} from './TransactionTap';
import {useMovementTime} from './useMovementTime';

const {PRODUCT_INSUMOS, BUY_STOCK} = SpendCategory;

/** An expense, or a payment made on one, in the list. */
export const Expense = memo(function Expense({transaction, paymentMethod, onOpen}: MovementRowProps) {
  const {t} = useTranslation();
  const {danger_200, danger_500} = useTheme().theme.colors.semantic.danger;
  const {formatCurrency} = useFormatCurrency();
  const time = useMovementTime(transaction.date);
  const {value, spendCategoryId, isPartialPayment} = transaction;

  const chooseIcon = () => {
    if (spendCategoryId === PRODUCT_INSUMOS || spendCategoryId === BUY_STOCK) return 'InventoryIcon';
    return isPartialPayment ? 'CoinsIcon' : 'CashIcon';
  };

  return (
    <TransactionInfo
      title={getConcept(transaction, t)}
      paymentType={paymentMethod}
      time={time}
      amount={formatCurrency(value)}
      transactionStatus={t('commons.transactionStatus.deliveryPaid')}
      iconName={chooseIcon()}
      colorCircle={danger_200}
      iconColor={danger_500}
      onPress={() => onOpen(transaction)}
    />
  );
});
