import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {Logger} from '@/modules/core/reporting/Logger';
import {useToastStore} from '@/modules/core/toast/useToast';
import {links} from '@/platform/links';
import {answerWith, currentRoute, openShop, renderInApp, sentTo, setConnected, type Shop} from '@/testing/renderInApp';
import {GlobalContextProvider} from '../context/GlobalContextProvider';
import {SharedContextProvider} from './SharedContextProvider';
import {StoreView} from './StoreView';

const VIEW = 'POST /orchestrator/wallet-rewards-sdui';

let shop: Shop;
beforeAll(async () => {
  shop = await openShop();
});

const reported = jest.spyOn(Logger.instance, 'error');
beforeEach(() => reported.mockClear());

const button = (name: string, action: string, args?: unknown) => ({
  type: 'Button',
  props: {onPress: {$do: [{action, args}]}},
  children: [name],
});

const page = (...children: unknown[]) => ({data: {type: 'Box', children}});

function Wallet() {
  const [visit, setVisit] = useState(1);
  return (
    <GlobalContextProvider>
      <SharedContextProvider>
        <StoreView view="walletHome" props={{visit}} refetchOn={[visit]} />
        <Text onPress={() => setVisit(visit + 1)}>Volver a entrar</Text>
      </SharedContextProvider>
    </GlobalContextProvider>
  );
}

async function openView(...answers: object[]) {
  answerWith({[VIEW]: answers});
  await renderInApp(<Wallet />, {shop});
}

it('asks again only when it is told to, and keeps what it shows until then', async () => {
  let answer = (_view: object) => {};
  const second = new Promise<object>((resolve) => {
    answer = resolve;
  });
  await openView(page('Saldo 1'), {data: second});
  await screen.findByText('Saldo 1');

  // Somebody may be reading the sums that he confirms with the next press.
  await act(async () => setConnected(false));
  await act(async () => setConnected(true));
  expect(sentTo(VIEW)).toHaveLength(1);

  fireEvent.press(screen.getByText('Volver a entrar'));
  await waitFor(() => expect(sentTo(VIEW)).toHaveLength(2));
  expect(screen.getByText('Saldo 1')).toBeVisible();
  answer(page('Saldo 2').data);
  await screen.findByText('Saldo 2');
});

it.each([
  {kind: 'malformed', view: {data: {nonsense: 1}}},
  {kind: 'refused', view: {status: 403}},
])('offers another try for a $kind view', async ({view}) => {
  await openView(view, page('Saldo'));
  fireEvent.press(await screen.findByRole('button', {name: 'Intentar de nuevo'}));
  await screen.findByText('Saldo');
  expect(reported).toHaveBeenCalledWith('WALLET_VIEW_ERROR', expect.anything());
});

it('says at once that it can do nothing without a connection', async () => {
  answerWith({[VIEW]: [page('Saldo')]});
  await renderInApp(<Wallet />, {shop, isConnected: false});
  await screen.findByRole('button', {name: 'Intentar de nuevo'});
  await act(async () => setConnected(true));
  await screen.findByText('Saldo');
});

it.each(['javascript:alert(1)', 'file:///data/user', 'intent://pay#Intent;end', 'http://shop.example', 'nothing'])(
  'opens no %s',
  async (link) => {
    const open = jest.spyOn(links, 'open').mockReset().mockResolvedValue();
    const phone = {link: 'tel:+573001234567'};
    await openView(page(button('Abrir', 'openLink', {link}), button('Llamar', 'openLink', phone)));
    await act(async () => fireEvent.press(await screen.findByText('Abrir')));
    expect(open).not.toHaveBeenCalled();
    expect(reported).toHaveBeenCalledTimes(1);
    await act(async () => fireEvent.press(screen.getByText('Llamar')));
    expect(open).toHaveBeenCalledWith('tel:+573001234567');
  },
);

const alertWith = (message: unknown) => ({$do: [{action: 'openAlert', args: {type: 'danger', message}}]});

it('sends to the own back end only, and hands the answer on', async () => {
  const send = (url: string) => ({
    url,
    method: 'POST',
    json: {amount: 5},
    onSuccess: alertWith({$arg: '0.text'}),
    onError: alertWith({$arg: '0.message'}),
  });
  await openView(
    page(
      button('Propio', 'fetch', send('http://localhost:8080/orchestrator/pay')),
      button('Sin respuesta', 'fetch', {url: 'http://localhost:8080/orchestrator/pay', method: 'POST'}),
      button('Ajeno', 'fetch', send('http://localhost:8080.evil.example/pay')),
      {type: 'FetchButton', props: send('https://evil.example/pay'), children: ['Otro']},
    ),
  );
  answerWith({'POST /orchestrator/pay': [{data: {text: 'Listo'}}, {status: 404}]});

  fireEvent.press(await screen.findByText('Propio'));
  await screen.findByText('Listo');
  expect(sentTo('POST /orchestrator/pay')[0]).toMatchObject({
    body: {amount: 5},
    headers: {'content-type': 'application/json'},
  });
  fireEvent.press(screen.getByText('Propio'));
  await screen.findByText('Request failed with status [404]');
  fireEvent.press(screen.getByText('Sin respuesta'));
  await waitFor(() => expect(sentTo('POST /orchestrator/pay')).toHaveLength(3));

  for (const name of ['Ajeno', 'Otro']) {
    fireEvent.press(screen.getByText(name));
    await screen.findByText(/only send to the app/);
    expect(reported).toHaveBeenLastCalledWith('WALLET_ERROR', expect.anything());
  }
});

const PAY = 'POST /orchestrator/pay';
const leave = {action: 'navigate', args: {stack: 'Wallet', screen: 'wallet-home'}};
const say = (message: unknown) => ({action: 'openAlert', args: {type: 'warning', message}});
const save = (amount: number) => ({
  url: 'http://localhost:8080/orchestrator/pay',
  method: 'POST',
  json: {amount},
  write: 'create',
  onSuccess: {$do: [leave, say('Enviado')]},
  onAlreadyStored: {$do: [leave]},
  onError: {$do: [say('Error')]},
  onErrorCode: {GONE: {$do: [leave, say('Ya se envió')]}, NO_ANSWER: {$do: [say('No sabemos')]}},
});
const pressSave = async (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));

it.each([
  {answer: {data: {}}, said: 'Enviado', route: 'wallet-home'},
  {answer: {status: 409, data: {code: 'GONE'}}, said: 'Ya se envió', route: 'wallet-home'},
  {answer: {status: 400, data: {}}, said: 'Error'},
  {answer: {status: 0}, said: 'No sabemos'},
])('says "$said" after the answer $answer', async ({answer, said, route}) => {
  await openView(page(button('Enviar', 'fetch', save(5))));
  const start = currentRoute()?.name;
  answerWith({[PAY]: [answer], 'POST /core/v1/writes/close': [{data: {stored: false}}]});
  await pressSave('Enviar');
  // The wallet of this test lies below the one that was opened.
  await screen.findByText(said, {includeHiddenElements: true});
  expect(currentRoute()?.name).toBe(route ?? start);
});

it('tells of an answer that comes late, and leaves the user where he is by then', async () => {
  await openView(page(button('Enviar', 'fetch', save(5))));
  let answer = (_data: object) => {};
  answerWith({[PAY]: [{data: new Promise<object>((resolve) => (answer = resolve))}]});
  await pressSave('Enviar');
  act(() => navigationRef.navigate('B2B'));
  await act(async () => answer({}));
  await waitFor(() => expect(useToastStore.getState().toast.title).toBe('Enviado'));
  expect(currentRoute()?.name).toBe('B2B');
});

it('says that the first amount stands when it is corrected after a lost answer', async () => {
  await openView(page(button('Cuatro', 'fetch', save(4)), button('Seis', 'fetch', save(6))));
  answerWith({[PAY]: [{status: 0}, {data: {}}], 'POST /core/v1/writes/close': [{data: {stored: true}}]});
  await pressSave('Cuatro');
  await screen.findByText('No sabemos');
  await pressSave('Seis');
  await waitFor(() => expect(useToastStore.getState().toast.title).toBe('Ya estaba guardado'));
  expect(screen.queryByText('Enviado')).toBeNull();
  expect(currentRoute()?.name).toBe('wallet-home');

  const [first, second] = sentTo(PAY);
  expect(second).toEqual(first);
  expect(first?.headers['idempotency-key']).toBeTruthy();
});

it('navigates the app around the wallet', async () => {
  const args = {params: {transactionId: '12'}};
  await openView(page(button('Ver', 'navigate', {stack: 'Wallet', screen: 'transaction-detail', args})));
  fireEvent.press(await screen.findByText('Ver'));
  await waitFor(() => expect(currentRoute()).toMatchObject({name: 'transaction-detail', ...args}));
});
