import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {HeaderButton} from '@/modules/core/design/topBar/HeaderButton';
import {useIconLabels} from '@/modules/core/design/useIconLabels';
import {ReportFormats} from '@/modules/core/files/ReportFormats';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useGenerateReports} from './useGenerateReports';

/** The report of debts as a file, to open or to share. */
export function ReportsDownload({navigation, route}: ScreenProps<'reportsDownloadBottomSheet'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'debts.reports'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {back} = useIconLabels();
  const {startDateTp, endDateTp} = route.params.rangeDate ?? {};
  const {downloadDebtsReport, runningAction} = useGenerateReports({startDateTp, endDateTp});

  // Leaves the sheet below as well. The tab keeps its params, and with them the list in view.
  const close = () => navigation.navigate('Debts', {}, {merge: true, pop: true});

  return (
    <ModalBottomSheet
      customHeader={
        <View style={style.header}>
          <HeaderButton label={back} onPress={navigation.goBack}>
            <AppIcon name="back" />
          </HeaderButton>
          <Typography role="heading" variant="l" fontWeight="800">
            {t('format')}
          </Typography>
        </View>
      }
      onClose={close}
      containerStyle={style.sheet}
      modalScrollContentStyle={style.rows}
    >
      <ReportFormats
        titles={{pdf: t('downloadPdf'), xlsx: t('downloadExcel'), shared: t('share')}}
        runningAction={runningAction}
        onPress={downloadDebtsReport}
      />
    </ModalBottomSheet>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    // Covers the sheet below.
    sheet: {minHeight: resPx(232)},
    header: {flexDirection: 'row', alignItems: 'center', gap: spacing.s},
    rows: {gap: spacing.l},
  });
