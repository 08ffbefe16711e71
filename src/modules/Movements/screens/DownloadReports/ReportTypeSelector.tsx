import {FontTypes, TopAlert, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {DateRangeType} from '@/modules/Movements/types';
import {ReportCard} from './ReportCard';

interface ReportTypeSelectorProps {
  /** Whether the range holds sales of the card terminal. */
  hasPOSTrx: boolean;
  rangeType: DateRangeType;
  onPressBalance: () => void;
  onPressPOS: () => void;
}

/** The kinds of report that there are of the chosen days. */
export function ReportTypeSelector({hasPOSTrx, rangeType, onPressBalance, onPressPOS}: ReportTypeSelectorProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'movements.reportsDrawer'});
  const {style} = useThemedStyleAdapter(createStyles);
  const isPOSEnabled = useIsPOSEnabled(rangeType);

  return (
    <View style={style.column}>
      <TopAlert withBorder type="info" fontFamily={FontTypes.Regular} text={t('downloadInfo')} />
      <ReportCard
        icon="balance"
        title={t('cardBalanceReportTitle')}
        description={t('cardBalanceReportSubtitle')}
        onPress={onPressBalance}
      />
      {hasPOSTrx && (
        <ReportCard
          icon="pos"
          title={t('cardPOSReportTitle')}
          description={t(isPOSEnabled ? 'cardPOSReportSubtitle2' : 'cardPOSReportSubtitleDisabled')}
          disabled={!isPOSEnabled}
          onPress={onPressPOS}
        />
      )}
    </View>
  );
}

const POS_RANGES: DateRangeType[] = [DateRangeType.daily, DateRangeType.lastWeek, DateRangeType.lastMonth];

/** Only Colombia has reports of the card terminal. */
const useIsPOSEnabled = (rangeType: DateRangeType) =>
  useGlobalContext().country.id === COUNTRIES.COLOMBIA && POS_RANGES.includes(rangeType);

const createStyles = ({spacing}: TallimoTheme) => StyleSheet.create({column: {gap: spacing.xs}});
