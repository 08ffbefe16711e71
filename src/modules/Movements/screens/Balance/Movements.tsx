import {useNavigation} from '@react-navigation/native';
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {useRefreshOnReturn} from '@/modules/core/query/useRefreshOnReturn';
import {useSession} from '@/modules/core/session/SessionContext';
import {ROLE} from '@/modules/core/tables/roles';
import {BalanceSummary} from '@/modules/Movements/components/BalanceCard/BalanceSummary';
import {MOVEMENT_FAMILIES} from '@/modules/Movements/components/BalanceCard/useRefetchMovements';
import {CalendarTab} from '@/modules/Movements/components/CalendarStrip/CalendarTab';
import {useDateRangePicker} from '@/modules/Movements/stores/dateRangePickerStore';
import {DateRangeType} from '@/modules/Movements/types';
import {SelectedFilters} from './SelectedFilters';
import {TransactionTabs} from './TransactionTabs';
import {useHasPOSTransactions} from './useHasPOSTransactions';

/** The money in and out of the chosen days: the balance, the sales and the expenses. */
export function Movements() {
  const {style} = useThemedStyleAdapter(createStyles);
  const navigation = useNavigation();
  const {userType} = useSession();
  const {country} = useGlobalContext();
  const {hasPOSTransactions} = useHasPOSTransactions();
  const {selectedDate, dateRangeType} = useDateRangePicker((state) => ({
    selectedDate: state.selectedDate,
    dateRangeType: state.dateRangeType,
  }));

  useRefreshOnReturn(MOVEMENT_FAMILIES);

  const handleDownloadReport = () =>
    navigation.navigate('reportsDrawer', {
      hasPOSTrx: hasPOSTransactions,
      rangeDate: selectedDate,
      rangeType: dateRangeType,
    });

  const handleViewReport = () =>
    navigation.navigate('movementsDetails', {
      dateRangeData: selectedDate
        ? {...selectedDate, startDate: new Date(selectedDate.startDate), endDate: new Date(selectedDate.endDate)}
        : {},
      dateType: dateRangeType,
      isSeller: userType === ROLE.EMPLOYEE_LIMITED,
      currency: country.currency,
    });

  return (
    <View style={style.screen}>
      <SelectedFilters />
      <CalendarTab />
      <View style={style.balance}>
        <BalanceSummary
          hasPOSTrx={hasPOSTransactions}
          handleDownloadReport={handleDownloadReport}
          handleViewReport={handleViewReport}
          showViewReport={dateRangeType !== DateRangeType.lastYear}
        />
      </View>
      <TransactionTabs />
    </View>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    screen: {flex: 1},
    balance: {flexShrink: 1, width: '100%', marginTop: spacing.m},
  });
