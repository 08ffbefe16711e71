/*
 * Shows a notice about the range above one button for PDF and one for Excel. It downloads nothing
 * itself: a press hands the format to the parent, which does the work and shows its progress.
 */
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {Divider} from '@/modules/core/design/Divider';
import {IconButton} from '@/modules/core/design/IconButton';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {ReportNotice} from './ReportNotice';
import {ReportFileFormat} from './reportTypes';
import type {ReportRange} from './useBalanceReportPayload';
import {useReportAlertText} from './useReportAlertText';

interface DownloadBalanceReportProps {
  /**
   * Serves only the text of the notice, and the parent applies the range to the download itself.
   */
  range: ReportRange;
  /**
   * Called on each press, with no guard here against a second one, so the parent has to provide
   * it.
   */
  onDownload: (format: ReportFileFormat) => void;
}

/** The formats in which the balance can be had. */
export function DownloadBalanceReport({range, onDownload}: DownloadBalanceReportProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'movements.reportsDrawer.downloadBalanceReport'});
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.column}>
      <ReportNotice {...useReportAlertText(range)} />
      <IconButton
        icon={(color) => <AppIcon name="pdf" color={color} />}
        title={t('pdf')}
        onPress={() => onDownload(ReportFileFormat.PDF)}
      />
      <Divider />
      <IconButton
        icon={(color) => <AppIcon name="excel" color={color} />}
        title={t('excel')}
        onPress={() => onDownload(ReportFileFormat.XLSX)}
      />
    </View>
  );
}

/**
 * The gap falls on both sides of the divider too, so the children need no margins.
 */
const createStyles = ({spacing}: TallimoTheme) => StyleSheet.create({column: {gap: spacing.m}});
