/*
 * Puts together the balance detail by payment method: a calendar, a summary of the balance and a
 * list of cards. The days come from the date range picker store, so a change in the calendar's
 * selection there leads to a new query for the details. Balance and details are separate queries,
 * and the screen decides from both whether to show content, an error or the offline state.
 */
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {FetchStatusLayout} from '@/modules/core/design/states/FetchStatusLayout';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {Offline} from '@/modules/core/design/states/Offline';
import {CalendarTab} from '@/modules/Movements/components/CalendarStrip/CalendarTab';
import {useBalance} from '@/modules/Movements/hooks/useBalance';
import {useDateRangePicker} from '@/modules/Movements/stores/dateRangePickerStore';
import {MovementsDetailsList} from './MovementsDetailsList';
import {MovementsSummary} from './MovementsSummary';
import {useBalanceDetailsWithPayments} from './useBalanceDetailsWithPayments';

/** The balance of the chosen days, what was earned, and what moved by each payment method. */
export function MovementsDetails() {
  const {style} = useThemedStyleAdapter(createStyles, {bottom: useSafeAreaInsets().bottom});
  const {isConnected} = useInternetConnection();
  const {selectedDate} = useDateRangePicker((state) => ({selectedDate: state.selectedDate}));
  // Without a selected date both ends become 0, which useBalanceDetailsWithPayments takes as a
  // sign not to send a request.
  const {startDateTp: startDate = 0, endDateTp: endDate = 0} = selectedDate ?? {};
  const balance = useBalance();
  const details = useBalanceDetailsWithPayments({startDate, endDate});

  // Both queries are asked again, whichever failed, because one error view stands for the two.
  const retry = () => {
    void balance.refetch();
    void details.refetch();
  };

  // Being offline while still loading counts as missing, otherwise the loaders could stay up for
  // as long as the connection is gone. For the details, isLoadingError is true just when the first
  // load failed, so a failed refresh keeps the data already on screen.
  const isBalanceMissing = balance.isError || (!isConnected && balance.isLoading);
  const areDetailsMissing = details.isLoadingError || (!isConnected && details.isPending);

  // If either part is missing, the list gives way to one message. The summary depends on the
  // balance alone, so it stays when just the details failed.
  const renderDetails = () => {
    if (!isBalanceMissing && !areDetailsMissing) {
      return <MovementsDetailsList balanceDetailsWithPayments={details.data} isLoading={details.isPending} />;
    }
    return isConnected ? (
      <GenericError withPadding={false} onPress={retry} />
    ) : (
      <Offline withPadding={false} onPress={retry} />
    );
  };

  return (
    <FetchStatusLayout refetch={details.refetch}>
      <CalendarTab />
      <View style={style.content}>
        {!isBalanceMissing && <MovementsSummary />}
        {renderDetails()}
      </View>
    </FetchStatusLayout>
  );
}

const createStyles = ({spacing, bottom}: TallimoTheme & {bottom: number}) =>
  StyleSheet.create({
    content: {flexGrow: 1, padding: spacing.m, paddingBottom: spacing.m + bottom, gap: spacing.m},
  });
