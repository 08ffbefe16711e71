import {z} from 'zod';
import {readAmount} from '@/legacy-microfrontends/Wallet/utils/readAmount';
import {safeParse} from '@/modules/Transactions/repositories/transactionDtoToTransaction';
import {add, money} from './money';

const amount = z.unknown().transform(readAmount);
const text = z
  .union([z.string(), z.number().transform(String)])
  .optional()
  .catch(undefined);

/** What the card terminal says of a charge. Whatever of it can't be read is left out, so that one charge spoils no sum. */
const cardSchema = z
  .object({
    transaction_net_amount: amount,
    fees: z.record(z.string(), amount).optional().catch(undefined),
    acq_auth_code: text,
    tdc_last: text,
  })
  .partial()
  .catch({});
export type CardData = z.output<typeof cardSchema>;

export const readCardData = (paymentsData: string | null): CardData => cardSchema.parse(safeParse(paymentsData ?? ''));

/** What reaches the store's account of a charge. */
export function getNetAmount(value: number, {transaction_net_amount: net, fees = {}}: CardData) {
  const {fee_credit_card: fee = 0, tax_retefuente = 0, tax_reteica = 0, tax_reteiva = 0} = fees;
  return net ?? money(value - add([fee, tax_retefuente, tax_reteica, tax_reteiva]));
}
