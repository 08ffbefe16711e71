import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {RefreshControl, ScrollView, StyleSheet} from 'react-native';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {useDateRangePicker} from '@/modules/Movements/stores/dateRangePickerStore';
import {hasFilters, useMovementsFiltersStore} from '@/modules/Movements/stores/useMovementsFiltersStore';
import {isOutOfReach} from '@/modules/Transactions/utils/isOutOfReach';

interface EmptyProps {
  hasFilterBySearch: boolean;
  refetch: () => void;
}

/** Says why there is nothing to list, and what to do about it. */
export function Empty({hasFilterBySearch, refetch}: EmptyProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  const {selectedDate} = useDateRangePicker((state) => ({selectedDate: state.selectedDate}));
  const isFiltered = useMovementsFiltersStore(hasFilters);

  const findReason = () => {
    if (selectedDate && isOutOfReach(selectedDate.startDate)) return 'transactionsRangeExcited';
    if (isFiltered) return 'filtersNoTransactions';
    return hasFilterBySearch ? 'searchNoTransactions' : 'noTransactions';
  };

  return (
    <ScrollView
      contentContainerStyle={style.content}
      refreshControl={<RefreshControl refreshing={false} onRefresh={refetch} />}
    >
      <EmptyMovements emptyState={findReason()} />
    </ScrollView>
  );
}

const STATES = {
  transactionsRangeExcited: {image: 'modules.movements.web', title: 'yearRangeExcited', text: 'goToWeb'},
  noTransactions: {image: 'modules.movements.timeIsMoney', text: 'noTransactions'},
  searchNoTransactions: {image: 'core.book', text: 'searchNoTransactions'},
  filtersNoTransactions: {
    image: 'core.book',
    text: 'filtersNoTransactions',
    boldText: 'filtersNoTransactionsBold',
  },
} as const;

function EmptyMovements({emptyState}: {emptyState: keyof typeof STATES}) {
  const {t} = useTranslation('translation', {keyPrefix: 'movements.movement'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {image, text, ...more} = STATES[emptyState];

  return (
    <>
      <AppImage source={image} resizeMode="contain" width={resPx(160)} height={resPx(160)} />
      {'title' in more && (
        <Typography role="heading" variant="xl" fontWeight="800" textStyle={style.text}>
          {t(more.title)}
        </Typography>
      )}
      <Typography textStyle={style.text}>{t(text)}</Typography>
      {'boldText' in more && (
        <Typography fontWeight="800" textStyle={style.text}>
          {t(more.boldText)}
        </Typography>
      )}
    </>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    content: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: spacing.l,
      // The buttons float over the end.
      paddingBottom: resPx(56),
    },
    text: {textAlign: 'center'},
  });
