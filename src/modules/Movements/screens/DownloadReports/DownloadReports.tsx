/*
 * Fills one bottom sheet with the loading view, the e-mail form, the balance formats or the list
 * of reports. The range from the route goes to three hooks, which return the functions that do the
 * work, while the views only report presses. Each of those functions runs through closeAfter,
 * which shows a title, waits for the work and then closes the sheet.
 */
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useOnePress} from '@/modules/core/writes/useOnePress';
import {DateRangeType} from '@/modules/Movements/types';
import {DownloadBalanceReport} from './DownloadBalanceReport';
import {isSentByEmail} from './isSentByEmail';
import {Loading} from './Loading';
import {ReportTypeSelector} from './ReportTypeSelector';
import {SendReportByEmail} from './SendReportByEmail';
import {useDownloadBalanceReport} from './useDownloadBalanceReport';
import {useDownloadPOSReport} from './useDownloadPOSReport';
import {useSendReportByEmail} from './useSendReportByEmail';

/** The reports of the days that the Balance tab shows, as files or by e-mail. */
export function DownloadReports({navigation, route}: ScreenProps<'reportsDrawer'>) {
  // A range that comes without a kind is treated as custom.
  const {hasPOSTrx = false, rangeDate, rangeType = DateRangeType.custom} = route.params;
  const range = {rangeType, rangeDate};
  const {t} = useTranslation('translation', {keyPrefix: 'movements.reportsDrawer'});
  const [isBalanceChosen, setIsBalanceChosen] = useState(false);
  // Doubles as the sign that work is under way: once a title is set, the loading view takes the
  // place of the other content.
  const [loadingTitle, setLoadingTitle] = useState('');
  // The loading view appears only with the next render, so a quick second press could still reach
  // a button. The downloads and the e-mail share this one guard.
  const {onePress} = useOnePress();
  const downloadBalanceReport = useDownloadBalanceReport(range);
  const downloadPOSReport = useDownloadPOSReport(range);
  const sendReportByEmail = useSendReportByEmail(range);

  /** Says what is being done, and closes the sheet afterwards if the user hasn't. */
  const closeAfter = (title: string, work: () => Promise<unknown>) =>
    onePress(async () => {
      setLoadingTitle(title);
      // Closing waits for this to resolve, and a rejection would skip it.
      await work();
      // The user may have left the sheet for another screen meanwhile, and going back would then
      // close that screen.
      if (navigation.isFocused()) navigation.goBack();
    });

  // The order counts: loading comes before everything, and a range meant for e-mail never reaches
  // the list or the formats. A custom range of 32 days opens the form, one of 31 days the list.
  const renderContent = () => {
    if (loadingTitle) return <Loading title={loadingTitle} />;
    if (isSentByEmail(range)) {
      return (
        <SendReportByEmail
          range={range}
          onSend={(email) => closeAfter(t('sendingReport'), () => sendReportByEmail({email}))}
        />
      );
    }
    if (isBalanceChosen) {
      return (
        <DownloadBalanceReport
          range={range}
          onDownload={(format) => closeAfter(t('loadingReport'), () => downloadBalanceReport(format))}
        />
      );
    }
    return (
      <ReportTypeSelector
        hasPOSTrx={hasPOSTrx}
        rangeType={rangeType}
        onPressBalance={() => setIsBalanceChosen(true)}
        onPressPOS={() => closeAfter(t('loadingReport'), () => downloadPOSReport('pdf'))}
      />
    );
  };

  // The title and the close icon give way while loading, but onClose stays in place, so the sheet
  // can still be left.
  return (
    <ModalBottomSheet
      title={loadingTitle ? undefined : t('title')}
      showCloseIcon={!loadingTitle}
      onClose={navigation.goBack}
    >
      {renderContent()}
    </ModalBottomSheet>
  );
}
