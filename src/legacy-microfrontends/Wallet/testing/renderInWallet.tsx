import {createStackNavigator} from '@react-navigation/stack';
import type {ReactElement} from 'react';
import {renderInApp, type renderHookInApp} from '@/testing/renderInApp';
import {GlobalContextProvider} from '../context/GlobalContextProvider';
import {ROUTES, type WalletParamList} from '../routes';
import {WalkthroughProvider} from '../walkthrough/WalkthroughProvider';

const Stack = createStackNavigator<WalletParamList>();
const {WALLET_NAVIGATION_STACK: _, LOAD_STORE, ...otherRoutes} = ROUTES;

/** Draws an element on the first screen of the wallet's stack; the others are empty. */
export const renderInWallet = (element: ReactElement, options: Parameters<typeof renderHookInApp>[1]) =>
  renderInApp(
    <GlobalContextProvider>
      <WalkthroughProvider>
        <Stack.Navigator>
          <Stack.Screen name={LOAD_STORE}>{() => element}</Stack.Screen>
          {Object.values(otherRoutes).map((name) => (
            <Stack.Screen key={name} name={name}>
              {() => null}
            </Stack.Screen>
          ))}
        </Stack.Navigator>
      </WalkthroughProvider>
    </GlobalContextProvider>,
    options,
  );
