import {GlobalContextProvider} from './context/GlobalContextProvider';
import {MainNavigator} from './MainNavigator';
import {SharedContextProvider} from './views/SharedContextProvider';

/** The whole wallet, one screen to the app around it. */
export function App() {
  return (
    <GlobalContextProvider>
      <SharedContextProvider>
        <MainNavigator />
      </SharedContextProvider>
    </GlobalContextProvider>
  );
}
