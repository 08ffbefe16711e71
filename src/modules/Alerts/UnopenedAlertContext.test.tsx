import {act, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {queryClient} from '@/modules/core/query/queryClient';
import {answerWith, openShop, renderInApp} from '@/testing/renderInApp';
import {messageHandler} from './alertMessages';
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
