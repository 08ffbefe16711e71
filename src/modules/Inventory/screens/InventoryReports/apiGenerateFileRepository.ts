import {orchestrator} from '@/modules/core/http/apiClients';

interface ReportRequest {
  storeId: string;
  userId: string;
  countryId?: number;
  timezone: string;
  locale: string;
}

export const apiGenerateFileRepository = {
  async generatePdfReport(request: ReportRequest & {zoom: number}) {
    const {data} = await orchestrator.post<{filePath: string}>('/inventory/generate-pdf', request);
    return data;
  },

  async generateXlsReport(request: ReportRequest & {isMassiveReport: boolean}) {
    const {data} = await orchestrator.post<{filePath: string}>('/inventory/generate-excel', request);
    return data;
  },
};
