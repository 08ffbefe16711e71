import {safeParse} from '@/modules/Transactions/repositories/transactionDtoToTransaction';
import {add, money} from './money';

/** What the card terminal says of a charge. */
export interface CardData {
  transaction_net_amount?: number;
  fees?: Record<string, number | undefined>;
  acq_auth_code?: string;
  tdc_last?: string;
}

export const readCardData = (paymentsData: string | null): CardData => safeParse(paymentsData ?? '') ?? {};

/** What reaches the store's account of a charge. */
export function getNetAmount(value: number, {transaction_net_amount: net, fees = {}}: CardData) {
  const {fee_credit_card: fee = 0, tax_retefuente = 0, tax_reteica = 0, tax_reteiva = 0} = fees;
  return net ?? money(value - add([fee, tax_retefuente, tax_reteica, tax_reteiva]));
}
