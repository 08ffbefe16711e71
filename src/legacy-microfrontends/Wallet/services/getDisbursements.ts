import {ApiOrchestratorProvider} from './apiProviders';
import type {Disbursement} from './types';

interface PayoutPeriod {
  storeId: string;
  startDate: string;
  endDate: string;
}

export async function getDisbursements({storeId, startDate, endDate}: PayoutPeriod) {
  const {timeZone} = Intl.DateTimeFormat().resolvedOptions();
  const path = `wallet/${encodeURIComponent(storeId)}/disbursement`;
  const params = {startDate, endDate, timeZone};
  const {data} = await ApiOrchestratorProvider.getInstance().get<{payload: {disbursements: Disbursement[]}}>(path, {
    params,
  });
  return data.payload;
}
