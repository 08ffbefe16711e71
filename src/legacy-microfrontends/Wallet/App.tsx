/*
 * Lets managers into the wallet and shows other users a title bar above the missing-right page.
 * For managers, two context providers surround the navigator, so what they hold outlives a change
 * of screen.
 */
import {MissingRight} from '@/modules/core/design/states/MissingRight';
import {useSession} from '@/modules/core/session/SessionContext';
import {isManager} from '@/modules/core/tables/roles';
import {GlobalContextProvider} from './context/GlobalContextProvider';
import {WalletTopBar} from './header/WalletTopBar';
import {MainNavigator} from './MainNavigator';
import {SharedContextProvider} from './views/SharedContextProvider';

/** The whole wallet, one screen to the app around it. */
export function App() {
  const {userType} = useSession();

  // Returns before the providers and the navigator are mounted.
  if (!isManager(userType)) {
    return (
      <>
        <WalletTopBar title="Mi Dinero" />
        <MissingRight />
      </>
    );
  }
  return (
    <GlobalContextProvider>
      <SharedContextProvider>
        <MainNavigator />
      </SharedContextProvider>
    </GlobalContextProvider>
  );
}
