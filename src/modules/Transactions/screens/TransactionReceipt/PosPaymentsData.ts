/** The rates are fractions: 0.0299 is 2.99 %. */
interface PosFees {
  credit_card?: number;
  fee_credit_card?: number;
  retefuente?: number;
  tax_retefuente?: number;
  reteica?: number;
  tax_reteica?: number;
  reteiva?: number;
  tax_reteiva?: number;
}

/** What the card terminal says of a charge. */
export interface PosPaymentsData {
  fees?: PosFees;
  acq_auth_code?: string;
  /** What reaches the store's account. */
  transaction_net_amount?: number;
  terminal_id?: string | number;
  /** The last digits of the card. */
  tdc_last?: string;
}
