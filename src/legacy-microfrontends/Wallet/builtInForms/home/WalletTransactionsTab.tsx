/*
 * Shows the transactions from the shared wallet service and lets the user refresh them. While a
 * request runs, persisted data is drawn in preference to the skeleton, through the same function
 * that draws fresh data. The list itself and its empty state are left to `TransactionGroup`.
 */
import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {Button} from '../../components/buttons/Button';
import {Box} from '../../components/foundations/Box';
import {useGlobalContext} from '../../context/GlobalContext';
import {ROUTES, type WalletNavigation} from '../../routes';
import {CommonView} from '../../services/CommonView';
import type {WalletSummary} from '../../services/types';
import {LoadFailure} from './LoadFailure';
import {TransactionGroup} from './TransactionGroup';
import {TransactionsGroupLoader} from './TransactionsGroupLoader';

export function WalletTransactionsTab() {
  const {navigate} = useNavigation<WalletNavigation>();
  const {sharedServices, sharedSplits} = useGlobalContext();
  const {wallet} = sharedServices;
  // Kept apart from `viewState` so that the list's pull indicator follows the refreshes asked for
  // here, not every load of the service.
  const [refreshing, setRefreshing] = useState(false);

  const refresh = async () => {
    setRefreshing(true);
    // Awaited so that the indicator stays on until the new data is in.
    await wallet.query();
    setRefreshing(false);
  };

  const renderSummary = (summary?: WalletSummary | null) => {
    // Any total other than 0 counts, a negative one included: 1200 and -300 give true, while 0 or
    // a missing summary gives false. When false, the button below is left out, because the empty
    // state has its own way to the same payout history.
    const hasMoneyPending = Boolean(summary && summary.totalWallet !== 0);
    return (
      <Box expand background="neutrals.white">
        <TransactionGroup
          onRefresh={() => void refresh()}
          refreshing={refreshing}
          hasMoneyPending={hasMoneyPending}
          transactionServices={summary?.services}
          showWalletDisbursementsTab={sharedSplits.showWalletDisbursementsTab}
        />
        {hasMoneyPending && summary?.services.pos.isEnabled && (
          <Box padding="xs 0">
            <Button full onPress={() => navigate(ROUTES.CONSIGMENT_HISTORY)}>
              Ver consignaciones recibidas
            </Button>
          </Box>
        )}
      </Box>
    );
  };

  return (
    <CommonView
      state={wallet.viewState}
      onLoading={() => (wallet.persistedData ? renderSummary(wallet.persistedData) : <TransactionsGroupLoader />)}
      onError={() => <LoadFailure onRetry={() => void refresh()} />}
      onData={renderSummary}
    />
  );
}
