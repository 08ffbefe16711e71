/*
 * Loads one transaction, or one payment made on it, and builds the page around it. The result of
 * `useGetTransactionDetail` goes through `useTransactionDetailAdapter`, which turns it into props
 * for the summary card, the payment history and the products. `Layout` then decides whether any of
 * that is shown. With `isPayment` the lists are left out and the buttons act on the payment.
 * `canNotEdit` drives both the notice at the top and the disabled buttons, so the two can't
 * disagree.
 */
import {TopAlert, useTheme} from 'native-ui-kit';
import {Fragment, type ReactNode} from 'react';
import {useTranslation} from 'react-i18next';
import {Accordion} from '@/modules/core/design/Accordion';
import {Divider} from '@/modules/core/design/Divider';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useRefreshOnReturn} from '@/modules/core/query/useRefreshOnReturn';
import {ProductCard} from '@/modules/Transactions/components/ProductCard';
import {useGetTransactionDetail} from '@/modules/Transactions/hooks/useGetTransactionDetail';
import {TransactionPaymentType} from '@/modules/Transactions/transactionEnumerations';
import {printer} from '@/platform/printer';
import {DeleteTransactionButton} from './actions/DeleteTransactionButton';
import {EditTransactionButton} from './actions/EditTransactionButton';
import {PrintButton} from './actions/PrintButton';
import {ReceiptButton} from './actions/ReceiptButton';
import {Layout} from './Layout';
import {PaymentHistoryItem} from './PaymentHistoryItem';
import {TransactionSummary} from './TransactionSummary';
import {useTransactionDetailAdapter} from './useTransactionDetailAdapter';
import {useTransactionDetailTitle} from './useTransactionDetailTitle';

/**
 * The first parts of the query keys to refresh on return to this screen. Declared outside the
 * component so that the hook gets the same array on each render.
 */
const FAMILIES = ['get-transaction-detail', 'get-transaction-payment'] as const;

/** A recorded sale or expense, or one payment made on it. */
export function TransactionDetail({route}: ScreenProps<'TransactionDetail'>) {
  const {transactionId, paymentId, isPayment} = route.params;
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {xs} = useTheme().theme.spacing;
  // A `paymentId` in the route counts only together with `isPayment`; otherwise the whole
  // transaction is asked for.
  const detail = useGetTransactionDetail({transactionId, paymentId: isPayment ? paymentId : undefined});
  const {transaction, transactionProducts, payment, hasPayments, isLoading, isError, isGone} = detail;
  // There is no transaction before it has loaded. The empty object lets the hooks below run on
  // each render with undefined values, as hooks must not be skipped.
  const {id, hasProducts, contactName, paymentTypeId} = transaction ?? {};
  // The payment's own flag goes first: one of today with `isEditable` true can be changed even if
  // its sale is locked. Only when that flag is undefined, as for a whole transaction, does the
  // transaction decide.
  const canNotEdit = payment?.isEditable === undefined ? transaction?.canNotEdit : !payment.isEditable;
  // Only picks the wording of the notice. The lock itself comes from `canNotEdit`.
  const isByTerminal = paymentTypeId === TransactionPaymentType.M_POS;
  // Of a contact that was deleted the name is left.
  const contact = detail.contact ?? (contactName ? {name: contactName} : undefined);

  useTransactionDetailTitle({transaction, isPayment});
  useRefreshOnReturn(FAMILIES);
  const {transactionSummary, products, payments} = useTransactionDetailAdapter({
    transaction,
    transactionProducts,
    payments: detail.payments,
    employeeName: detail.employee,
    contactName: contact?.name,
    payment,
    hasPayments,
    isPayment,
    totalPayments: detail.totalPayments,
  });

  // The payment's id is taken from the loaded payment and not from the route, so without one the
  // delete button gets no id and its press does nothing.
  const renderFooter = () => (
    <>
      {printer.isAvailable && (
        <PrintButton transaction={transaction} products={transactionProducts} contact={contact} />
      )}
      <ReceiptButton transactionId={id} />
      <EditTransactionButton
        transaction={transaction}
        isPayment={isPayment}
        paymentId={payment?.id}
        disabled={canNotEdit}
      />
      <DeleteTransactionButton
        transactionId={isPayment ? payment?.id : id}
        isPayment={isPayment}
        disabled={canNotEdit}
      />
    </>
  );

  // Puts a divider before each row but the first, so three rows get two dividers and none hangs at
  // either end.
  const renderList = (title: string, rows: ReactNode[]) => (
    <Accordion title={title}>
      {rows.map((row, index) => (
        <Fragment key={index}>
          {index > 0 && <Divider containerStyle={{marginVertical: xs}} />}
          {row}
        </Fragment>
      ))}
    </Accordion>
  );

  return (
    <Layout
      isLoading={isLoading}
      isError={isError}
      isGone={isGone}
      refetch={detail.refetch}
      footerActions={renderFooter()}
    >
      {canNotEdit && (
        <TopAlert type="info" withBorder text={t(isByTerminal ? 'editAlertTerminal' : 'editAlertLocked')} />
      )}
      {transactionSummary && <TransactionSummary {...transactionSummary} />}
      {hasPayments &&
        !isPayment &&
        renderList(
          t('paymentHistory'),
          payments.map((props, index) => <PaymentHistoryItem key={index} {...props} />),
        )}
      {hasProducts &&
        !isPayment &&
        renderList(
          t('productList'),
          products.map((props, index) => <ProductCard key={index} {...props} />),
        )}
    </Layout>
  );
}
