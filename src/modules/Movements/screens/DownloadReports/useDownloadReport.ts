import {useTranslation} from 'react-i18next';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {useReport} from '@/modules/core/files/useReport';
import {useSession} from '@/modules/core/session/SessionContext';
import {EventNames} from '@/modules/core/tables/eventNames';
import {generateReportFileName} from './generateReportFileName';
import type {ReportFileFormat, ReportType} from './reportTypes';

interface DownloadOptions {
  reportType: ReportType;
  /** Has the back end write the file. */
  generate: (format: ReportFileFormat) => Promise<{filePath: string}>;
}

/** Time to see the sheet close before the file covers it. */
const OPENING_DELAY = 500;

/** Saves a report on the device and opens it. */
export function useDownloadReport({reportType, generate}: DownloadOptions) {
  const {t} = useTranslation('translation', {keyPrefix: 'movements.reportsDrawer'});
  const {store} = useSession();

  const {makeReport} = useReport({
    generate: (action) => generate(action === 'xlsx' ? 'xlsx' : 'pdf'),
    getFileName: (extension) => generateReportFileName({storeName: store.name, reportType, extension}),
    successToast: t('downloadReportSuccess'),
    failureToast: t('downloadReportError'),
    isBusyUntilSaved: true,
    openingDelay: OPENING_DELAY,
  });

  return async function downloadReport(format: ReportFileFormat) {
    const isSaved = await makeReport(format);
    if (isSaved) createAnalyticsEvent({eventName: EventNames.appReportDownloaded, params: {report_type: reportType}});
  };
}
