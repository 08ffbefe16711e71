/*
 * Turns the result of useDebtDetail into one of three views: an error with retry, a loading state,
 * or a paged list under a summary. tabType picks the rows, the wording and the totals, while the
 * reminder and the payment button depend on whether the contact has debts at all. Both tabs can
 * therefore show these two.
 */
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {DebtsSummary} from '@/modules/Contact/components/DebtsSummary';
import {Loading} from '@/modules/Contact/components/Loading';
import {PagedList} from '@/modules/Contact/components/PagedList';
import {BottomActionsContainer} from '@/modules/core/design/BottomActionsContainer';
import {EmptyState} from '@/modules/core/design/states/EmptyState';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {DebtReminder} from './DebtReminder/DebtReminder';
import {PaymentButton} from './PaymentButton';
import {TabType} from './TabType';
import {TransactionItem} from './TransactionItem';
import {useDebtDetail} from './useDebtDetail';

/** The debts of a contact, or the payments on them. */
export function DebtDetailTab({tabType = TabType.DEBT}: {tabType?: TabType}) {
  const {t} = useTranslation('translation', {keyPrefix: 'debts'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {formatCurrency} = useFormatCurrency();
  // pages holds the paging fields of the transactions query and goes to PagedList as it is, next
  // to the rows it belongs to.
  const {
    transactions,
    pages,
    isLoading,
    isError,
    refetch,
    totalAmount,
    transactionsQuantity,
    debtsCount,
    contactName,
    isProvider,
    isIncome,
  } = useDebtDetail({tabType});

  // The error is tested before loading because the two flags each merge two queries. When one has
  // failed and the other is still running, both are true, and the retry view has to win.
  if (isError) return <GenericError title={t('errors.loadDebts')} onPress={refetch} />;
  if (isLoading) return <Loading />;

  // The payments are still there when all is paid.
  const isOwing = debtsCount > 0;
  // Interpolation values for the empty texts, which name the contact.
  const name = {name: contactName};

  // The empty text depends on the tab and on the side of the debt, which gives four cases. A
  // supplier on the payments tab, for instance, gets paymentsEmptyProviders.
  const renderEmptyState = () =>
    isIncome ? (
      <EmptyState
        imageSource="modules.debts.emptyDebts"
        title={t(isProvider ? 'paymentsEmptyProviders' : 'paymentsEmpty', name)}
      />
    ) : (
      <EmptyState
        imageSource="modules.debts.growBusiness"
        title={t(isProvider ? 'debtsEmptyProviders' : 'debtsEmpty', name)}
      />
    );

  // The reminder sits in the list header and is left out for suppliers, since there the store is
  // the one that owes. The payment button stays outside the list, so it does not scroll away with
  // the rows.
  return (
    <View style={style.tab}>
      <PagedList
        rows={transactions}
        pages={pages}
        getKey={({id}) => id}
        renderRow={(item) => <TransactionItem item={item} isIncome={isIncome} isProvider={isProvider} />}
        onRefresh={refetch}
        header={
          <View style={style.header}>
            <DebtsSummary
              isIncome={isIncome}
              quantity={transactionsQuantity}
              quantityLabel={t(isIncome ? 'paymentsCount' : 'debtsCount', {count: transactionsQuantity})}
              totalAmount={formatCurrency(totalAmount)}
            />
            {!isProvider && isOwing && <DebtReminder />}
          </View>
        }
        emptyState={renderEmptyState()}
      />
      {isOwing && (
        <BottomActionsContainer>
          <PaymentButton />
        </BottomActionsContainer>
      )}
    </View>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    tab: {flex: 1},
    header: {gap: spacing.m, marginBottom: spacing.xs},
  });
