import {formatDate} from '@/modules/core/format/formatDate';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiReportRepository} from './apiReportRepository';
import {ReportType} from './reportTypes';
import type {ReportRange} from './useBalanceReportPayload';
import {downloadPOSReport} from './useCases';
import {useDownloadReport} from './useDownloadReport';

const toDay = (date = '') => formatDate({date, formatStr: 'yyyy-MM-dd'});

export function useDownloadPOSReport({rangeDate}: ReportRange) {
  const {store} = useSession();

  return useDownloadReport({
    reportType: ReportType.POS,
    generate: () =>
      downloadPOSReport(apiReportRepository)({
        storeId: store.id,
        startDate: toDay(rangeDate?.startDate),
        endDate: toDay(rangeDate?.endDate),
      }),
  });
}
