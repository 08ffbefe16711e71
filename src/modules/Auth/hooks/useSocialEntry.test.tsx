import {startBackEnd} from '@/modules/Auth/testing/backEnd';
import '@/modules/core/language/i18n';
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Context, type SyncContextValue} from '@/modules/core/connectivity/SyncContext';
import {GlobalContext, type GlobalContextValue} from '@/modules/core/country/GlobalContext';
import {useSocialEntry} from './useSocialEntry';

jest.mock('@/platform/buildConfiguration', () => ({buildConfiguration: {API_ORCHESTRATOR: '/orchestrator'}}));
jest.mock('@/platform/identity', () => {
  const service = {account: '', known: ['ana']};
  const identity = {
    currentAccount: () => null,
    onAccountChange: () => {},
    async signInWithGoogle() {
      const isNewUser = !service.known.includes('ana');
      service.account = 'ana';
      service.known = ['ana'];
      return {user: {uid: 'ana'}, additionalUserInfo: {isNewUser}};
    },
    async deleteAccount() {
      service.known = [];
      service.account = '';
    },
    async signOut() {
      service.account = '';
    },
  };
  return {identity, service};
});

const {service} = jest.requireMock('@/platform/identity');
const CHECK = 'GET /orchestrator/users/get-by-uid/ana';
const known = {data: {exists: true}};
const unknown = {status: 400};

it.each([
  {source: 'signin' as const, isNew: false, check: known, outcome: 'letIn'},
  {source: 'signin' as const, isNew: false, check: unknown, outcome: 'refused'},
  {source: 'signin' as const, isNew: true, check: known, outcome: 'refused'},
  {source: 'signin' as const, isNew: false, check: {status: 500}, outcome: 'failed'},
  {source: 'signin' as const, isNew: false, check: {status: 0}, outcome: 'failed'},
  {source: 'signup' as const, isNew: true, check: {status: 500}, outcome: 'letIn'},
  // Its registration failed the first time.
  {source: 'signup' as const, isNew: false, check: unknown, outcome: 'letIn'},
  {source: 'signup' as const, isNew: false, check: known, outcome: 'refused'},
  {source: 'signup' as const, isNew: false, check: {status: 0}, outcome: 'failed'},
])('$source of an account (new: $isNew) that the back end answers with $check: $outcome', async (road) => {
  startBackEnd({[CHECK]: [road.check]});
  Object.assign(service, {account: '', known: road.isNew ? [] : ['ana']});
  let isRegistered = true;
  const setRegistered = (registered: boolean) => {
    isRegistered = registered;
  };
  const wrapper = ({children}: {children: ReactNode}) => (
    <GlobalContext value={{setRegistered} as GlobalContextValue}>
      <Context value={{isConnected: true} as SyncContextValue}>{children}</Context>
    </GlobalContext>
  );
  const {result} = renderHook(() => useSocialEntry(road.source), {wrapper});

  let outcome;
  await act(async () => {
    outcome = await result.current.enter('google');
  });
  expect(outcome).toBe(road.outcome);
  expect(isRegistered && service.account === 'ana').toBe(road.outcome === 'letIn');
  expect(service.account).toBe(road.outcome === 'letIn' ? 'ana' : '');
  expect(result.current.error).toEqual(road.outcome === 'failed' ? expect.stringMatching(/Ha ocurrido un error/) : '');
  // An account that signing in has just made would stand in the way of signing up.
  if (road.source === 'signin' && road.isNew) expect(service.known).toEqual([]);
});
