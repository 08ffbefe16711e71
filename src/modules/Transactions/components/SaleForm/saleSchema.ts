import type {TFunction} from 'i18next';
import {z} from 'zod';
import {LARGEST_AMOUNT} from '@/modules/core/format/moneyLimits';
import {TransactionStatus} from '@/modules/Transactions/transactionEnumerations';
import type {TransactionDiscount} from '@/modules/Transactions/types';
import {isOnCredit} from '@/modules/Transactions/utils/isOnCredit';

export function saleSchema(t: TFunction<'translation', 'transactions'>) {
  const {PAID, PENDING} = TransactionStatus;

  return z
    .object({
      transactionStatus: z.custom<TransactionStatus>((status) => status === PAID || status === PENDING),
      /** Absent until somebody picks one: then it is the moment of saving. */
      saleDate: z.date().optional(),
      /** Before the discount. */
      amount: z.number().positive(t('validations.amount')).max(LARGEST_AMOUNT),
      customer: z.custom<SaleCustomer>().optional(),
      paymentMethod: z.number(),
      concept: z.string().trim().optional(),
      /** The same discount twice, from 0 to 100 and in money. */
      discountPercentage: z
        .number()
        .min(0, t('validations.discountPercentageNegative'))
        .max(100, t('validations.discountPercentageMax'))
        .optional(),
      discountAmount: z.number().min(0, t('validations.discountAmountNegative')).optional(),
      recordedPrice: z.custom<RecordedPrice>().optional(),
    })
    .refine((sale) => sale.customer?.id || !isOnCredit(sale.transactionStatus, sale.paymentMethod), {
      path: ['customer'],
      error: t('validations.customer'),
    })
    .refine(({discountAmount = 0, amount}) => discountAmount <= amount, {
      path: ['discountAmount'],
      error: t('validations.discountExceedsTotal'),
    });
}

/** What is stored of the price of a sale that is being changed. */
interface RecordedPrice {
  value: number;
  discounts: TransactionDiscount[];
}

export interface SaleCustomer {
  id: string;
  name: string;
  document?: string;
  documentTypeId?: number;
}

type Schema = ReturnType<typeof saleSchema>;
export type SaleFormInput = z.input<Schema>;
/** What a submit handler gets. */
export type SaleFormValues = z.output<Schema>;
