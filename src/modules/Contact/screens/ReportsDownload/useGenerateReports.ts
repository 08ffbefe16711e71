import {useTranslation} from 'react-i18next';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {EActionType, useReport} from '@/modules/core/files/useReport';
import {formatDate} from '@/modules/core/format/formatDate';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import {useSession} from '@/modules/core/session/SessionContext';
import {EventNames} from '@/modules/core/tables/eventNames';
import {getDebtsReportUrl} from './getDebtsReportUrl';

interface ReportRange {
  startDateTp?: number;
  endDateTp?: number;
}

/** Time to read that the file is there before it covers the app. */
const OPENING_DELAY = 2000;

export function useGenerateReports({startDateTp, endDateTp}: ReportRange) {
  const {t} = useTranslation('translation', {keyPrefix: 'movements.reportsDrawer'});
  const {store, user} = useSession();
  const {country} = useGlobalContext();
  const {selectedLanguage} = useLanguageContext();

  const {makeReport, runningAction} = useReport({
    generate: (action) =>
      getDebtsReportUrl({
        storeId: store.id,
        userId: user.id,
        // Whoever gets it may speak another language than this phone.
        locale: action === EActionType.SHARE ? (country.locale ?? 'es-CO') : selectedLanguage,
        extension: action === EActionType.XLSX ? 'xlsx' : 'pdf',
        startDate: startDateTp,
        endDate: endDateTp,
      }),
    getFileName(extension) {
      const storeName = store.name.replace(/[^A-Za-z0-9]/g, '');
      return `${storeName}-debt-${formatDate({date: new Date(), formatStr: 'ddMMyyHHmmss'})}.${extension}`;
    },
    successToast: t('toastInfo01'),
    failureToast: t('toastError01'),
    isBusyUntilSaved: true,
    openingDelay: OPENING_DELAY,
  });

  async function downloadDebtsReport(action: EActionType) {
    const isSaved = await makeReport(action);
    if (isSaved) createAnalyticsEvent({eventName: EventNames.appReportDownloaded, params: {report_type: 'debts'}});
  }

  return {downloadDebtsReport, runningAction};
}
