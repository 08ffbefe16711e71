import {act, screen, waitFor} from '@testing-library/react-native';
import {Text} from 'react-native';
import {queryClient} from '@/modules/core/query/queryClient';
import {appState} from '@/platform/appState';
import type {AppActivity} from '@/platform/appState/types';
import {answerWith, openShop, renderInApp, sentTo} from '@/testing/renderInApp';
import {messageHandler} from './alertMessages';
import {useAlerts} from './hooks/useAlerts';
import {UnopenedAlertContextProvider, useUnopenedAlerts} from './UnopenedAlertContext';

function Tabs() {
  return <Text>{useUnopenedAlerts().hasUnopenedAlerts ? 'new' : 'none'}</Text>;
}

const expectAlerts = (text: 'new' | 'none') => expect(screen.getByText(text)).toBeVisible();

it('knows of unopened alerts from the back end, and of new ones from messages', async () => {
  const shop = await openShop();
  const {id} = shop.store;
  const answers = [
    {storeId: 'other', hasUnopenedAlerts: true},
    {storeId: id, hasUnopenedAlerts: true},
    {storeId: id, hasUnopenedAlerts: false},
  ];
  answerWith({
    [`GET /orchestrator/notifications/alerts/unopened/${shop.userId}`]: answers.map((answer) => ({data: [answer]})),
  });
  const refresh = () => act(() => queryClient.refetchQueries({queryKey: ['unopenedAlerts']}));

  await renderInApp(
    <UnopenedAlertContextProvider>
      <Tabs />
    </UnopenedAlertContextProvider>,
    {shop},
  );
  act(() => messageHandler({data: {isAlert: 'true', storeId: 'other'}}));
  act(() => messageHandler({data: {storeId: id}}));
  expectAlerts('none');

  await refresh();
  expectAlerts('new');
  await refresh();
  expectAlerts('none');

  act(() => messageHandler({data: {isAlert: 'true', storeId: id}}));
  expectAlerts('new');
});

function OpenList() {
  useAlerts();
  return null;
}

it('looks for alerts again when the app comes back to the front', async () => {
  const shop = await openShop();
  const listeners: ((activity: AppActivity) => void)[] = [];
  jest.spyOn(appState, 'addListener').mockImplementation((listener) => {
    listeners.push(listener);
    return () => {};
  });
  await renderInApp(
    <UnopenedAlertContextProvider>
      <OpenList />
    </UnopenedAlertContextProvider>,
    {shop},
  );
  const address = `GET /orchestrator/notifications/alerts/user/${shop.userId}?storeId=${shop.store.id}`;
  const before = sentTo(address).length;

  act(() => listeners.forEach((listener) => listener('background')));
  expect(sentTo(address)).toHaveLength(before);
  act(() => listeners.forEach((listener) => listener('active')));
  await waitFor(() => expect(sentTo(address)).toHaveLength(before + 1));
});
