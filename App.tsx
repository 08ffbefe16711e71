import '@/modules/core/navigation/gestures';
import '@/modules/core/language/i18n';
import {ThemeProvider} from 'native-ui-kit';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {SyncContext} from '@/modules/core/connectivity/SyncContext';
import {GlobalState} from '@/modules/core/country/GlobalContext';
import {LanguageContextProvider} from '@/modules/core/language/LanguageContextProvider';
import {QueryClientProviderV4} from '@/modules/core/query/QueryClientProviderV4';
import {SessionContextProvider} from '@/modules/core/session/SessionContext';
import {AppContextProvider} from '@/modules/core/shell/appContext/AppContextProvider';
import {useAppReady} from '@/modules/core/shell/appContext/useAppReady';
import {BusinessLogicInit} from '@/modules/core/shell/BusinessLogicInit';
import {NavigationApp} from '@/modules/core/shell/NavigationApp';
import {ToastProvider} from '@/modules/core/toast/ToastProvider';
import {crashReporter} from '@/platform/crashReporter';
import {updates} from '@/platform/updates';
import type {UpdateOptions} from '@/platform/updates/types';

/** Each provider reads only those around it, so their order stays as it is. */
function InitAppProvider() {
  if (!useAppReady()) return null;

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <ThemeProvider>
        <NavigationApp>
          <ToastProvider>
            <QueryClientProviderV4>
              <GlobalState>
                <LanguageContextProvider>
                  <SessionContextProvider>
                    <SyncContext>
                      <AppContextProvider>{BusinessLogicInit.LogicInitApp}</AppContextProvider>
                    </SyncContext>
                  </SessionContextProvider>
                </LanguageContextProvider>
              </GlobalState>
            </QueryClientProviderV4>
          </ToastProvider>
        </NavigationApp>
      </ThemeProvider>
    </SafeAreaProvider>
  );
}

export const codePushOptions: UpdateOptions = {
  checkOn: 'resume',
  install: 'onNextResume',
  installMandatory: 'immediately',
  minimumBackgroundSeconds: 10,
};

export const App = updates.wrapRoot(codePushOptions)(crashReporter.wrapRoot(InitAppProvider));
