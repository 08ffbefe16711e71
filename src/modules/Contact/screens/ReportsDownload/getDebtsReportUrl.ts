import {getENV} from '@/modules/core/config/env';
import {ApiConfig} from '@/modules/core/http/ApiConfig';
import {CommonsApiProvider} from '@/modules/core/http/CommonsApiProvider';
import {device} from '@/platform/device';

const {API_KEY, API_ORCHESTRATOR} = getENV();

// The key lets the app in, the token says whose debts it may read.
const reportsApi = new CommonsApiProvider({baseURL: API_ORCHESTRATOR}, async () => ({
  Authorization: `Bearer ${API_KEY}`,
  'x-user-token': (await ApiConfig.getToken()) ?? '',
}));

interface DebtsReportRequest {
  storeId: string;
  userId: string;
  locale: string;
  extension: 'pdf' | 'xlsx';
  /** Both in epoch milliseconds. Without them the report holds all debts. */
  startDate?: number;
  endDate?: number;
}

/** Has the back end write the report, and gives its address. */
export async function getDebtsReportUrl({extension, startDate, endDate, ...request}: DebtsReportRequest) {
  const format = extension === 'xlsx' ? 'excel' : 'pdf';
  const {data} = await reportsApi.post<{filePath: string}>(`/transaction/generate-${format}/debts`, {
    ...request,
    zoom: '30%',
    timezone: device.timeZone(),
    firstDate: startDate,
    secondDate: endDate,
  });
  return data;
}
