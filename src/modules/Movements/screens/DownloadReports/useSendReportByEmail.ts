import {useTranslation} from 'react-i18next';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {EventNames} from '@/modules/core/tables/eventNames';
import {useWrite} from '@/modules/core/writes/useWrite';
import {apiReportRepository} from './apiReportRepository';
import {ReportFileFormat, ReportType} from './reportTypes';
import {useBalanceReportPayload, type ReportRange} from './useBalanceReportPayload';
import {sendReportByEmail} from './useCases';

/** Has the back end send the balance in both formats. */
export function useSendReportByEmail(range: ReportRange) {
  const {t} = useTranslation('translation', {keyPrefix: 'movements.reportsDrawer'});
  const createPayload = useBalanceReportPayload(range);

  const {write} = useWrite({
    async run({email}: {email: string}, {update}) {
      const payload = createPayload();
      const send = (format: ReportFileFormat) =>
        update(format, (key) => sendReportByEmail(apiReportRepository)({format, email, payload}, {key}));
      await Promise.all([send(ReportFileFormat.PDF), send(ReportFileFormat.XLSX)]);
      createAnalyticsEvent({
        eventName: EventNames.appReportDownloaded,
        params: {report_type: ReportType.BALANCE},
      });
    },
    refreshes: 'nothing',
    successToast: (_, {email}) => t('sendReportSuccess', {email}),
    failureToast: t('downloadReportError'),
  });

  return write;
}
