/*
 * Gives back a plain function that turns a transaction into the props of a row. The hooks run once
 * per row component, and the function then uses their results without calling hooks itself. A
 * payment is told from a debt by isIncome, and the colours also depend on whether the contact is a
 * supplier.
 */
import {Typography, useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import type {ContactTransaction} from '@/modules/Contact/types';
import {toNumber} from '@/modules/Contact/utils/toNumber';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useFormatStoreDay} from '@/modules/core/format/useFormatStoreDay';
import {usePaymentMethods} from '@/modules/Transactions/hooks/usePaymentMethods';
import {TransactionPaymentType} from '@/modules/Transactions/transactionEnumerations';
import {getConcept} from '@/modules/Transactions/utils/getConcept';
import {getPaymentMethod} from '@/modules/Transactions/utils/getPaymentMethod';

interface AdaptedTransaction {
  transaction: ContactTransaction;
  isIncome: boolean;
  isProvider: boolean;
}

/** Puts a debt or a payment into the words and colours of its row. */
export function useTransactionItemAdapter() {
  const {t} = useTranslation();
  const {danger, success} = useTheme().theme.colors.semantic;
  const {formatCurrency} = useFormatCurrency();
  const formatDay = useFormatStoreDay();
  // returnObjects yields the whole group of labels, looked up by payment type id, in place of one
  // string.
  const paymentLabels: Record<number, string> = t('commons.paymentTypes', {returnObjects: true});
  const paymentMethods = usePaymentMethods();

  function transactionAdapter({transaction, isIncome, isProvider}: AdaptedTransaction) {
    const {debt, value, partialPayments = 0, date} = transaction;
    // A transaction with no payment type is treated as OTHER, so the label lookup has an id to
    // work with.
    const paymentTypeId = transaction.paymentTypeId ?? TransactionPaymentType.OTHER;
    // Red marks what the store itself owes: a supplier's debt. Clients' debts and payments of
    // either kind are green.
    const isOwed = isProvider && !isIncome;

    // The case order matters: a payment is marked as paid before partial payments are looked at. A
    // debt with nothing paid on it has no status.
    const describeStatus = () => {
      if (isIncome) return t('debts.transactionPaid');
      if (partialPayments <= 0) return undefined;
      return (
        <Typography variant="s" color={danger.danger_500} textStyle={{textDecorationLine: 'line-through'}}>
          {formatCurrency(toNumber(value))}
        </Typography>
      );
    };

    // For a debt of 200 with 120 paid and 80 left, amount shows 80 and the status shows 200 struck
    // through. When debt is missing or 0, the full value is shown. A payment type without a
    // translated label is named by getPaymentMethod.
    return {
      amount: formatCurrency(toNumber(debt || value)),
      colorCircle: isOwed ? danger.danger_100 : success.success_300,
      iconColor: isOwed ? danger.danger_500 : success.success_600,
      iconName: isIncome ? ('CoinIcon' as const) : ('CashIcon' as const),
      paymentLabel: paymentLabels[paymentTypeId] ?? getPaymentMethod({paymentTypeId, paymentMethods}),
      formattedDate: formatDay(date),
      title: getConcept(transaction, t),
      transactionStatus: describeStatus(),
    };
  }

  return {transactionAdapter};
}
