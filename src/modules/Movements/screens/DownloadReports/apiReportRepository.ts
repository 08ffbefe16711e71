import {orchestrator} from '@/modules/core/http/apiClients';
import type {WriteOptions} from '@/modules/core/http/writeKey';
import type {BalanceReportPayload} from './buildBalanceReportPayload';
import type {ReportFileFormat} from './reportTypes';

const BALANCE_PATHS: Record<ReportFileFormat, string> = {
  pdf: '/reports/v3/generate-pdf/balance',
  xlsx: '/reports/v3/generate-excel/balance',
};

interface BalanceReportRequest {
  format: ReportFileFormat;
  payload: BalanceReportPayload;
}

interface POSReportRequest {
  storeId: string;
  /** Days such as "2026-12-20". */
  startDate: string;
  endDate: string;
}

/** The back end writes the files; a download begins with the address of one. */
export const apiReportRepository = {
  async downloadBalanceReport({format, payload}: BalanceReportRequest) {
    const {data} = await orchestrator.post<{filePath: string}>(BALANCE_PATHS[format], {payload});
    return data;
  },

  async downloadPOSReport(request: POSReportRequest) {
    const {data} = await orchestrator.post<{url: string}>('/generate_report/generate-report-transaction', request);
    return {filePath: data.url};
  },

  sendReportByEmail: ({format, ...body}: BalanceReportRequest & {email: string}, options: WriteOptions) =>
    orchestrator.post(BALANCE_PATHS[format], body, options),
};
