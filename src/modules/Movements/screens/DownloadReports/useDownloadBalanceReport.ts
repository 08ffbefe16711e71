import {apiReportRepository} from './apiReportRepository';
import {ReportType} from './reportTypes';
import {useBalanceReportPayload, type ReportRange} from './useBalanceReportPayload';
import {downloadBalanceReport} from './useCases';
import {useDownloadReport} from './useDownloadReport';

export function useDownloadBalanceReport(range: ReportRange) {
  const createPayload = useBalanceReportPayload(range);

  return useDownloadReport({
    reportType: ReportType.BALANCE,
    generate: (format) => downloadBalanceReport(apiReportRepository)({format, payload: createPayload()}),
  });
}
