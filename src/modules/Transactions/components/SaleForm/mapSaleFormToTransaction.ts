import type {SelectedProduct, SelectedVariant} from '@/modules/Cart/types';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {capitalize} from '@/modules/core/utils/capitalize';
import {getUUID} from '@/modules/core/utils/getUUID';
import {
  TransactionPaymentType,
  TransactionStatus,
  TransactionType,
} from '@/modules/Transactions/transactionEnumerations';
import type {TransactionDiscount, TransactionFields} from '@/modules/Transactions/types';
import {generateProductDescription} from '@/modules/Transactions/utils/generateProductDescription';
import {nameByTime} from '@/modules/Transactions/utils/nameByTime';
import type {SaleFormValues} from './saleSchema';

interface SaleToSave {
  formData: SaleFormValues;
  products?: SelectedProduct[];
  variants?: SelectedVariant[];
  /** The word for a sale, which names one without lines or concept. */
  saleLabel: string;
  /** Of the line of a discount. */
  discountId?: string;
}

/** A sale as it is sent to the back end. */
export function mapSaleFormToTransaction({
  formData,
  products = [],
  variants = [],
  saleLabel,
  discountId = getUUID(),
}: SaleToSave) {
  const {transactionStatus, paymentMethod, amount, discountPercentage, discountAmount = 0, concept} = formData;
  const isDebt = transactionStatus === TransactionStatus.PENDING;

  const transaction: TransactionFields = {
    transactionTypeId: TransactionType.SALE,
    transactionStatusId: transactionStatus,
    paymentTypeId: isDebt ? TransactionPaymentType.DEBT : paymentMethod,
    date: formData.saleDate ?? new Date(),
    value: roundMoney(amount - discountAmount),
    contactId: formData.customer?.id,
    description: concept || generateProductDescription({products, variants}) || nameByTime(capitalize(saleLabel)),
  };
  const fraction = discountPercentage === undefined ? discountAmount / amount : discountPercentage / 100;
  const discount: TransactionDiscount = {id: discountId, name: 'discount', value: Number(fraction.toFixed(6))};
  return {transaction, products, variants, discounts: discountAmount > 0 ? [discount] : []};
}
