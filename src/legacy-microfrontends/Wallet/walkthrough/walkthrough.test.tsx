import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {answerWith, openShop, renderInApp, sentTo, settle, type Shop} from '@/testing/renderInApp';

let shop: Shop;
beforeAll(async () => {
  shop = await openShop();
});

const FLAGS = '/orchestrator/users/props/firstTimes';

const step = (order: number, text: string) => ({
  type: 'CopilotStep',
  props: {name: text, order, text},
  children: [{type: 'WalkthroughableView', children: [{type: 'Text', children: ['$ 0']}]}],
});

async function openHome(flags: object) {
  answerWith({
    [`GET ${FLAGS}/${shop.userId}`]: [{data: flags}],
    [`POST ${FLAGS}`]: [{data: {walkthroughWalletHome: true}}],
    'POST /orchestrator/wallet-rewards-sdui': [
      {data: {type: 'Box', children: [step(2, 'En camino'), step(1, 'Por enviar')]}},
    ],
  });
  await renderInApp('Wallet', {screen: 'wallet-home'}, {shop});
  await screen.findAllByText('$ 0');
}

it('shows somebody new around once', async () => {
  await openHome({});
  fireEvent.press(await screen.findByRole('button', {name: /^1 de 2. Por enviar/}));
  expect(sentTo(`POST ${FLAGS}`)).toHaveLength(0);
  fireEvent.press(await screen.findByRole('button', {name: /^2 de 2. En camino/}));
  expect(screen.queryByText('Toca para continuar')).toBeNull();
  await waitFor(() =>
    expect(sentTo(`POST ${FLAGS}`)[0]?.body).toEqual({userId: shop.userId, props: {walkthroughWalletHome: true}}),
  );
});

it('lets those be who have seen it', async () => {
  await openHome({walkthroughWalletHome: true});
  await settle();
  expect(screen.queryByText('Toca para continuar')).toBeNull();
});
