import {createServiceHook} from '../services/createServiceHook';

interface ReportRequest {
  email: string;
  locale: string;
  startDate: string;
  endDate: string;
  filterType?: 'daily' | 'weekly' | 'monthly';
}

export const useSendReportEmail = createServiceHook(({api, session}, request: ReportRequest, key?: string) => {
  const body = {userId: session.user.id, storeId: session.store.id, ...request};
  return api.orchestrator.post('wallet/disbursements/send-email-report', body, {key});
});
