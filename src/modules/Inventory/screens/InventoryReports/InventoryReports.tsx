import {useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {generateFileNameWithUnixTime} from '@/modules/core/files/generateFileNameWithUnixTime';
import {ReportFormats} from '@/modules/core/files/ReportFormats';
import {EActionType, useReport} from '@/modules/core/files/useReport';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useSession} from '@/modules/core/session/SessionContext';
import {EventNames} from '@/modules/core/tables/eventNames';
import {device} from '@/platform/device';
import {apiGenerateFileRepository} from './apiGenerateFileRepository';

/** The whole inventory as a file, to open or to share. */
export function InventoryReports({navigation}: ScreenProps<'InventoryReports'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.reports'});
  const {spacing} = useTheme().theme;
  const {store, user} = useSession();
  const {country} = useGlobalContext();

  const {makeReport, runningAction} = useReport({
    generate(action) {
      createAnalyticsEvent({eventName: EventNames.appReportDownloaded, params: {report_type: action}});
      const request = {
        storeId: store.id,
        userId: user.id,
        countryId: country.id,
        timezone: device.timeZone(),
        locale: country.locale ?? 'es-CO',
      };
      return action === EActionType.XLSX
        ? apiGenerateFileRepository.generateXlsReport({...request, isMassiveReport: false})
        : apiGenerateFileRepository.generatePdfReport({...request, zoom: 25});
    },
    getFileName: (extension) => generateFileNameWithUnixTime({filename: t('fileName'), extension}),
    successToast: t('successToast'),
    failureToast: t('errorToast'),
  });

  return (
    <ModalBottomSheet title={t('title')} onClose={navigation.goBack} modalScrollContentStyle={{gap: spacing.m}}>
      <ReportFormats
        titles={{pdf: t('pdfFileDescription'), xlsx: t('excelFileDescription'), shared: t('shareFileDescription')}}
        runningAction={runningAction}
        onPress={makeReport}
      />
    </ModalBottomSheet>
  );
}
