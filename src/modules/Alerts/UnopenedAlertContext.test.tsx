import {sentTo, startBackEnd} from '@/modules/Auth/testing/backEnd';
import {notifyManager, QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import {queryClient} from '@/modules/core/query/queryClient';
import {messageHandler} from './alertMessages';
import {UnopenedAlertContextProvider, useUnopenedAlerts} from './UnopenedAlertContext';

jest.mock('@/platform/buildConfiguration', () => ({buildConfiguration: {API_ORCHESTRATOR: '/orchestrator'}}));
jest.mock('@/modules/core/session/SessionContext', () => ({
  useSession: () => ({user: {id: 'u1'}, store: {id: 's1'}}),
}));

notifyManager.setScheduler(queueMicrotask);
afterAll(() => queryClient.clear());

const UNOPENED = 'GET /orchestrator/notifications/alerts/unopened/u1';

function openTabs() {
  return renderHook(useUnopenedAlerts, {
    wrapper: ({children}) => (
      <QueryClientProvider client={queryClient}>
        <UnopenedAlertContextProvider>{children}</UnopenedAlertContextProvider>
      </QueryClientProvider>
    ),
  }).result;
}

it('knows of unopened alerts from the back end, and of new ones from messages', async () => {
  const answers = ['s2', 's1'].map((storeId) => ({data: [{storeId, hasUnopenedAlerts: true}]}));
  startBackEnd({[UNOPENED]: [...answers, {data: [{storeId: 's1', hasUnopenedAlerts: false}]}]});
  const refresh = () => act(() => queryClient.refetchQueries({queryKey: ['unopenedAlerts']}));

  const tabs = openTabs();
  await waitFor(() => expect(sentTo(UNOPENED)).toHaveLength(1));
  act(() => messageHandler({data: {isAlert: 'true', storeId: 's2'}}));
  act(() => messageHandler({data: {storeId: 's1'}}));
  expect(tabs.current.hasUnopenedAlerts).toBe(false);

  await refresh();
  expect(tabs.current.hasUnopenedAlerts).toBe(true);
  await refresh();
  expect(tabs.current.hasUnopenedAlerts).toBe(false);

  act(() => messageHandler({data: {isAlert: 'true', storeId: 's1'}}));
  expect(tabs.current.hasUnopenedAlerts).toBe(true);
});
