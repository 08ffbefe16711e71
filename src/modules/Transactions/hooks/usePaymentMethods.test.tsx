import {sentTo, startBackEnd} from '@/modules/Auth/testing/backEnd';
import '@/modules/core/language/i18n';
import {QueryClient, QueryClientProvider} from '@tanstack/react-query';
import {renderHook, waitFor} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {GlobalContext, type GlobalContextValue} from '@/modules/core/country/GlobalContext';
import {useStartingSession, type Session} from '@/modules/core/session/SessionContext';
import {usePaymentMethods} from './usePaymentMethods';

jest.mock('@/platform/buildConfiguration', () => ({buildConfiguration: {CORE_API_URL: '/core'}}));
jest.mock('@/platform/identity', () => ({identity: {currentAccount: () => null, onAccountChange: () => {}}}));
jest.mock('@/modules/core/session/SessionContext', () => ({useStartingSession: jest.fn()}));

const MÉXICO = 'GET /core/payment-methods-by-country?locale=es-MX&countryId=2';
const COLOMBIA = 'GET /core/payment-methods-by-country?locale=es-MX&countryId=1';

const queryClient = new QueryClient({defaultOptions: {queries: {retry: false, gcTime: Infinity}}});
const wrapper = ({children}: {children: ReactNode}) => (
  <QueryClientProvider client={queryClient}>
    <GlobalContext value={{country: {locale: 'es-MX'}} as GlobalContextValue}>{children}</GlobalContext>
  </QueryClientProvider>
);
const openStore = (countryId?: number) =>
  jest.mocked(useStartingSession).mockReturnValue({store: countryId ? {countryId} : null} as Session);

it("follows the store's country and leaves out what it can't draw", async () => {
  startBackEnd({
    [MÉXICO]: [
      {
        data: {
          paymentTypes: [
            {paymentTypeId: 30, name: 'Código QR', typeKey: 'qr'},
            {paymentTypeId: 99, name: 'Trueque', typeKey: 'barter'},
          ],
        },
      },
    ],
    [COLOMBIA]: [{data: {}}],
  });
  const usual = ['Efectivo', 'Tarjeta', 'Transferencia bancaria'];
  openStore();
  const {rerender, result} = renderHook(usePaymentMethods, {wrapper});
  const names = () => result.current.map(({name}) => name);
  expect(names()).toEqual(usual);

  openStore(2);
  rerender({});
  await waitFor(() => expect(result.current).toEqual([{id: 30, name: 'Código QR', logo: expect.anything()}]));

  openStore(1);
  rerender({});
  await waitFor(() => expect(sentTo(COLOMBIA)).toHaveLength(1));
  expect(names()).toEqual(usual);
});
