/*
 * Shows one tab's contacts with debts, or the matches of a search among them. Two sources are kept
 * side by side, the paged groups and the search, and shown points to the one in use, so that rows,
 * paging, loading and errors follow the same source. The search belongs to the active tab alone;
 * the other goes on showing its groups. Totals come in through props, while the balance query is
 * called here for its state and its refresh.
 */
import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {DebtsSummary} from '@/modules/Contact/components/DebtsSummary';
import {Loading} from '@/modules/Contact/components/Loading';
import {PagedList} from '@/modules/Contact/components/PagedList';
import {DebtTabs} from '@/modules/Contact/types';
import {toNumber} from '@/modules/Contact/utils/toNumber';
import {EmptyState} from '@/modules/core/design/states/EmptyState';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {SpokenMatches} from '@/modules/core/design/states/SpokenMatches';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {DebtsFooter} from './DebtsFooter';
import {ListDivider} from './ListDivider';
import {RenderItem} from './RenderItem';
import {ReportsButton} from './ReportsButton';
import {useActiveTab} from './useActiveTab';
import {useDebtsSearch} from './useDebtsSearch';
import {useGetBalanceDebts} from './useGetBalanceDebts';
import {useGetPaginatedContactsDebts} from './useGetPaginatedContactsDebts';

interface DebtsListProps {
  tab: DebtTabs;
  /** The kind of transaction that leaves such debts. */
  transactionTypeId: number;
  /**
   * May be a string, so it goes through toNumber before it is formatted.
   */
  total?: number | string;
  /** How many debts the total is made of, and how many contacts have them. */
  quantity?: number;
  /**
   * A finished text, so the caller chooses between words for clients and for suppliers.
   */
  entityCount: string;
  emptyTexts: {title: string; subtitle: string};
  isIncome?: boolean;
}

/** One tab: who has debts of this kind, or whom the search finds among them. */
export function DebtsList({
  tab,
  transactionTypeId,
  total,
  quantity = 0,
  entityCount,
  emptyTexts,
  isIncome = false,
}: DebtsListProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'debts'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {formatCurrency} = useFormatCurrency();
  const isActiveTab = useActiveTab() === tab;
  // The hooks take a list of ids as strings, so the single number is converted and wrapped.
  const transactionTypeIds = [String(transactionTypeId)];
  const balance = useGetBalanceDebts();
  const groups = useGetPaginatedContactsDebts({transactionTypeIds});
  const search = useDebtsSearch({transactionTypeIds, isActiveTab});
  // Opening the search is not enough: until it has text, the groups, header and reports button
  // stay.
  const isSearching = isActiveTab && search.searchText !== '';
  const shown = isSearching ? search : groups;

  // The groups and the balance are refreshed even during a search, so they are up to date when it
  // is cleared. The search itself is left alone when there is no text to look for.
  const refetch = () => {
    void groups.refetch();
    void balance.refetch();
    if (isSearching) void search.refetch();
  };

  // The balance counts as failed here only when its first load fails; after that, a failed refresh
  // leaves the list on screen. An error of the source in use replaces the list.
  if (shown.isError || balance.isLoadingError) {
    return <GenericError title={t('errors.loadDebts')} onPress={refetch} />;
  }
  // Waits for the balance as well, so the summary does not appear with a total of nothing first.
  if (shown.isLoading || balance.isLoading) return <Loading />;

  // The footer is mounted for the active tab alone, so two tabs do not both hold the buttons. The
  // key changes with the search text, which remounts the list and drops its scroll position. A
  // search hides the header, because its totals cover all debts and not just the matches.
  return (
    <View style={style.tab}>
      {isActiveTab && <DebtsFooter />}
      {isSearching && (
        <SpokenMatches search={search.searchText} count={search.debtsBySearch.length} hasMore={search.hasMore} />
      )}
      <PagedList
        // What the search finds begins at the top.
        key={search.searchText}
        rows={isSearching ? search.debtsBySearch : groups.debts}
        pages={shown}
        getKey={({contactId}) => contactId}
        renderRow={(debt) => <RenderItem debt={debt} isIncome={isIncome} />}
        onRefresh={refetch}
        header={
          isSearching ? null : (
            <View style={style.header}>
              <ReportsButton />
              <DebtsSummary
                totalAmount={formatCurrency(toNumber(total))}
                quantity={quantity}
                quantityLabel={t('debtsCount', {count: quantity})}
                entityCount={entityCount}
                isIncome={isIncome}
              />
            </View>
          )
        }
        emptyState={
          isSearching ? (
            <EmptyState imageSource="core.search" title={t('searchEmpty')} />
          ) : (
            <EmptyState imageSource="modules.debts.emptyDebts" {...emptyTexts} />
          )
        }
        Separator={ListDivider}
        contentStyle={style.rows}
      />
    </View>
  );
}

/**
 * The bottom padding is part of the scrolled content, so it adds room after the last row and does
 * not shrink the list.
 */
const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    tab: {flex: 1},
    header: {gap: spacing.s, marginBottom: resPx(12)},
    // The last row stays clear of the buttons.
    rows: {paddingBottom: resPx(72)},
  });
