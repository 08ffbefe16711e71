import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {ROLE} from '@/modules/core/tables/roles';
import {answerWith, currentRoute, openShop, renderInApp, sentTo, type Shop} from '@/testing/renderInApp';

let shop: Shop;
beforeAll(async () => {
  shop = await openShop();
});

const FLAGS = '/orchestrator/users/props/firstTimes';
const VIEW = 'POST /orchestrator/wallet-rewards-sdui';
const home = {data: {type: 'Text', children: ['Mi saldo']}};

const openWallet = async (flags: object) => {
  answerWith({
    [`GET ${FLAGS}/${shop.userId}`]: [flags],
    [`POST ${FLAGS}`]: [{data: {valuePropWallet: true}}],
    [VIEW]: [home],
  });
  await renderInApp('Wallet', undefined, {shop});
};

it.each([
  {flags: {data: {valuePropWallet: true}}, opens: 'wallet-home'},
  {flags: {data: {valuePropWallet: false}}, opens: 'vp-wallet-first'},
  {flags: {}, opens: 'vp-wallet-first'},
  {flags: {status: 403}, opens: 'vp-wallet-first'},
])('opens $opens when the flags are $flags', async ({flags, opens}) => {
  await openWallet(flags);
  await waitFor(() => expect(currentRoute()?.name).toBe(opens));
});

it('leads through the introduction to the wallet, and back out of it', async () => {
  await openWallet({data: {}});
  fireEvent.press(await screen.findByTestId('wallet-vp-second-section-cta'));
  fireEvent.press(await screen.findByTestId('wallet-vp-final-section-cta'));
  const finish = await screen.findByTestId('wallet-home-cta');
  fireEvent.press(finish);
  fireEvent.press(finish);
  await screen.findByText('Mi saldo');
  expect(sentTo(`POST ${FLAGS}`).map(({body}) => body)).toEqual([
    {userId: shop.userId, props: {valuePropWallet: true}},
  ]);

  await act(async () => fireEvent.press(screen.getByTestId('wallet-back-cta')));
  expect(currentRoute()?.name).toBe('Home');
});

it('leaves the wallet when the end of the introduction is not stored', async () => {
  await openWallet({data: {}});
  answerWith({[`POST ${FLAGS}`]: [{data: null}]});
  fireEvent.press(await screen.findByText('Ir a Mi Dinero'));
  await waitFor(() => expect(currentRoute()?.name).toBe('Home'));
});

it('tells a seller who came by a link what the wallet takes', async () => {
  const owner = await openShop();
  await renderInApp('Wallet', undefined, {shop: await owner.hire(ROLE.EMPLOYEE_LIMITED)});
  expect(await screen.findByText('No tienes permisos para realizar esta acción')).toBeOnTheScreen();
});
