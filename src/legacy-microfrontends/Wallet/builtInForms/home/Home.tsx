/*
 * Picks between two faces of the wallet home by whether the summary says that the terminal service
 * is enabled. An enabled store gets the balance card, the shortcuts and the tabs; without that,
 * the terminal offer takes their place. The summary comes from the caller, and nothing is loaded
 * at this level.
 */
import {useIsFocused} from '@react-navigation/native';
import {Box} from '../../components/foundations/Box';
import {Content} from '../../components/foundations/Content';
import {useStartWalkthrough} from '../../screens/Home/useStartWalkthrough';
import type {WalletSummary} from '../../services/types';
import {HomeNavigator} from './HomeNavigator';
import {QuickAccessGroup} from './QuickAccessGroup';
import {TerminalOffer} from './TerminalOffer';
import {WalletBalanceCard} from './WalletBalanceCard';

interface HomeProps {
  showOptions: {showWalletDisbursementsTab?: boolean; showMoneyFlowBanner?: boolean};
  walletTransactions?: WalletSummary | null;
}

/** The money of the card terminal, or the way to get a terminal. */
export function Home({showOptions, walletTransactions}: HomeProps) {
  useStartWalkthrough(useIsFocused());
  // Undefined when the summary is null or absent or has no `services`, which leads to the offer
  // just as false does. A true value also proves that `walletTransactions` exists, so the card's
  // props read it without `?.`.
  const isEnabled = walletTransactions?.services?.pos.isEnabled;

  return (
    <Content lined={isEnabled} testID="wallet-home-completed">
      <Box expand padding="0 m">
        {isEnabled ? (
          <>
            <WalletBalanceCard
              totalWallet={walletTransactions.totalWallet}
              moneyPending={walletTransactions.moneyPending}
              moneyIncoming={walletTransactions.moneyIncoming}
            />
            <QuickAccessGroup showOptions={showOptions} />
            <HomeNavigator withTabBar={showOptions.showWalletDisbursementsTab === true} />
          </>
        ) : (
          <TerminalOffer />
        )}
      </Box>
    </Content>
  );
}
