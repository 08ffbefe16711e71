import {CalendarTab, resPx} from 'native-ui-kit';
import type {DateIntervalItem} from 'native-ui-kit/dates/periods';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {colors, spacing} from '../../components/foundations/tokens';
import {MaskedLoaderBankInformation, MaskedLoaderConsignmentHistory} from '../../components/states/MaskedLoaders';
import {IntervalTypes} from '../../enumerations';
import {walletMoney} from '../../illustrations';
import {StoreView} from '../../views/StoreView';
import {HistoryError} from './HistoryError';
import {PeriodSheet} from './PeriodSheet';
import {CalendarTabDateVariants} from './periods';

const historyValues = {
  iconSize: spacing.m,
  mailIconSize: resPx(24),
  walletMoneyImage: walletMoney,
  walletMoneyImageStyle: {width: resPx(48), height: resPx(48)},
};

const INTERVAL_BY_PERIOD = {
  [CalendarTabDateVariants.today]: IntervalTypes.DAYS,
  [CalendarTabDateVariants.lastWeek]: IntervalTypes.WEEKS,
  [CalendarTabDateVariants.lastMonth]: IntervalTypes.MONTHS,
  // Not offered.
  [CalendarTabDateVariants.lastYear]: '',
};

/** The payouts of a period, and the account that they went to. */
export function ConsignmentHistoryLoad() {
  const [period, setPeriod] = useState<CalendarTabDateVariants>(CalendarTabDateVariants.lastWeek);
  const [interval, setInterval] = useState<DateIntervalItem>();
  const [isSheetOpen, setIsSheetOpen] = useState(false);

  const {start: startDate, end: endDate} = interval?.dateManagement.interval ?? {};
  const intervalType = INTERVAL_BY_PERIOD[period];

  return (
    <View style={styles.page}>
      <View style={styles.band} />
      <CalendarTab dateFormat={period} onSelectDate={setInterval} onIconPress={() => setIsSheetOpen(true)} />
      <View style={styles.history}>
        {startDate && endDate && (
          <StoreView
            view="walletConsignmentHistory"
            params={{intervalType, endDate, startDate}}
            props={historyValues}
            Consuming={DisbursementsLoader}
            Error={HistoryError}
          />
        )}
      </View>
      <View style={styles.account}>
        <StoreView
          view="walletBankInformationCard"
          props={{iconSize: spacing.m}}
          Consuming={BankInformationLoader}
          Error={() => null}
        />
      </View>
      <PeriodSheet
        isVisible={isSheetOpen}
        onClose={() => setIsSheetOpen(false)}
        onPeriodChosen={(chosen) => {
          setIsSheetOpen(false);
          if (chosen === period) return;
          setPeriod(chosen);
          // The strip of dates names another one at once.
          setInterval(undefined);
        }}
      />
    </View>
  );
}

const DisbursementsLoader = () => (
  <View style={styles.loader}>
    <MaskedLoaderConsignmentHistory />
  </View>
);

const BankInformationLoader = () => (
  <View style={styles.accountLoader}>
    <MaskedLoaderBankInformation />
  </View>
);

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.neutrals.white},
  band: {height: spacing.xs, backgroundColor: colors.primary[500]},
  history: {flex: 1},
  loader: {flex: 1, padding: spacing.m},
  account: {margin: spacing.m, marginTop: spacing.xs},
  accountLoader: {height: resPx(100)},
});
