/*
 * Fetches one payout and makes its charges negative before a screen gets them.
 */
import {WalletItemType} from '../enumerations';
import {createServiceHook} from '../services/createServiceHook';
import type {DisbursementDetailRecord, DisbursementSale} from '../services/types';
import {disbursementDetail} from './sampleAnswers';

const {DISBURSEMENT_DETAIL_NEGATIVE} = WalletItemType;

/** Charges arrive without their sign. */
function signSale(sale: DisbursementSale): DisbursementSale {
  // Either mark is enough. A sale of 5000 with isNegative becomes -5000 and takes the charge type,
  // so both kinds look alike afterwards. Sign a sale only once: the marks remain, and a second
  // pass would turn it back to 5000.
  const isCharge = sale.isNegative || sale.transactionType === DISBURSEMENT_DETAIL_NEGATIVE;
  return isCharge ? {...sale, transactionType: DISBURSEMENT_DETAIL_NEGATIVE, value: -sale.value} : sale;
}

export const useGetDisbursementDetail = createServiceHook(
  async ({api, session}, disbursementId: string) => {
    const path = `wallet/${encodeURIComponent(session.store.id)}/disbursement/${encodeURIComponent(disbursementId)}`;
    const {data} = await api.orchestrator.get<DisbursementDetailRecord>(path);
    return {...data, salesDetail: data.salesDetail.map(signSale)};
  },
  {mock: disbursementDetail},
);
