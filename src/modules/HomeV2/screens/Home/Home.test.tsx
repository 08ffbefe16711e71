/*
 * Renders the Home tab within the test app and checks the way from the layout request to what is
 * on screen. Some tests let the request go out and read it from `network.sent`; others replace
 * `getSDUIHome`, through `answerWithLayout` or with a promise they settle themselves. `afterEach`
 * takes these replacements away and resets the language, so that no test depends on the one
 * before.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {i18n} from '@/modules/core/language/i18n';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {homeService} from '@/modules/HomeV2/repositories/homeService';
import {network} from '@/testing/network';
import {currentRoute, failRequests, openShop, renderInApp, setConnected} from '@/testing/renderInApp';
import {HomeLoad} from './HomeLoad';

/**
 * The question mark has to follow `/home` directly, so an address such as
 * `/home-service/home/statistics-widget` isn't counted as a layout request.
 */
const LAYOUT = /^GET \/home-service\/home\?/;
const readLayoutRequests = () => network.sent.filter(({address}) => LAYOUT.test(address));

/**
 * `more` is spread last, so a test can replace the empty id and the null `blocks`, or add
 * `offlineSupport`.
 */
const node = (uiType: string, data: object = {}, more: object = {}) => ({id: '', uiType, data, blocks: null, ...more});
const card = (key: string, title = key) => node('quick_access', {key, title, type: 'default'});

/**
 * The cast lets a test answer with something that is no layout at all, such as an object with a
 * message.
 */
const answerWithLayout = (data: unknown) =>
  jest
    .spyOn(homeService, 'getSDUIHome')
    .mockResolvedValue({data} as Awaited<ReturnType<typeof homeService.getSDUIHome>>);

afterEach(async () => {
  jest.restoreAllMocks();
  await i18n.changeLanguage('es');
});

it('asks for the layout of the user in this store, with the key of the home service', async () => {
  const shop = await openShop();
  await renderInApp(<HomeLoad />, {shop, flags: {virtual_assistant_suggested_flag: 'blue'}});

  const [request] = readLayoutRequests();
  // `slice(4)` cuts off "GET " and leaves the path. The host is there only because `URL` can't
  // parse a path without a base.
  const query = Object.fromEntries(new URL(request!.address.slice(4), 'http://home').searchParams);
  // `toEqual` compares the whole query, so an additional parameter fails the test too. The flag
  // that was set to "blue" must not turn up among the experiments.
  expect(query).toEqual({
    country: '1',
    userId: shop.userId,
    storeId: shop.store.id,
    experiments: '{"cs_new_home":true}',
    appOs: 'ios',
    userRole: '1',
    isNewOnboardingUser: 'false',
    hasCompletedWalkthrough: 'false',
    timezone: 'America/Bogota',
    version: 'v12',
    appVersion: '3.0.0',
  });
  expect(request!.headers).toMatchObject({authorization: `Bearer ${shop.token}`, 'x-api-key': 'home-key'});
  expect(request!.headers).not.toHaveProperty('user-uid');
  expect(await screen.findByText('Ver inventario')).toBeOnTheScreen();
});

interface Outage {
  problem: string;
  prepare: () => void;
  isConnected?: boolean;
  titles?: string[];
}

it.each<Outage>([
  {problem: 'the home service is down', prepare: () => failRequests({path: '/home-service/home', status: 503})},
  {problem: 'it sends no layout', prepare: () => void answerWithLayout({message: 'Bad gateway'})},
  {problem: 'there is no connection', prepare: () => {}, isConnected: false},
  {
    problem: 'there is none in Brazil',
    // Set before the render, so that the first layout is built with Portuguese titles from the
    // start.
    prepare: () => void i18n.changeLanguage('pt'),
    isConnected: false,
    titles: ['Registrar Venda', 'Funcionários'],
  },
])('has a first layout of its own while $problem', async (outage) => {
  const {prepare, isConnected, titles = ['Registrar Venta', 'Empleados']} = outage;
  const shop = await openShop();
  prepare();
  await renderInApp(<HomeLoad />, {shop, isConnected});

  for (const title of titles) expect(await screen.findByText(title)).toBeOnTheScreen();
  // The first test finds this text when the service answers, so its absence shows that the layout
  // on screen isn't the one from the service.
  expect(screen.queryByText('Ver inventario')).toBeNull();
});

it('keeps the last layout in view while a newer one is on its way, also under other flags', async () => {
  const shop = await openShop();
  answerWithLayout([card('stock', 'Ayer')]);
  await renderInApp(<HomeLoad />, {shop});
  // The first round is there only to leave a held layout behind; the second one has to start from
  // it.
  screen.unmount();

  // The promise's executor runs at once and puts its `resolve` into `answer`, so the test decides
  // when the service responds.
  let answer = (_: unknown) => {};
  jest.spyOn(homeService, 'getSDUIHome').mockReturnValue(new Promise((resolve) => (answer = resolve)) as never);
  // Awaited only after the answer was given, so the search for "Ayer" takes place while the
  // request is still open.
  const drawing = renderInApp(<HomeLoad />, {shop, flags: {virtual_assistant_suggested_flag: false}});
  expect(await screen.findByText('Ayer')).toBeOnTheScreen();

  await act(async () => answer({data: [card('stock', 'Hoy')]}));
  await drawing;
  expect(await screen.findByText('Hoy')).toBeOnTheScreen();
});

it('asks anew when the user comes back from where something may have changed', async () => {
  await renderInApp(<HomeLoad />, {shop: await openShop()});
  expect(readLayoutRequests()).toHaveLength(1);

  // Leaves Home for another screen and returns. The count of 2 below is the request of the first
  // render plus the one for coming back.
  act(() => navigationRef.navigate('B2B'));
  expect(await screen.findByText('Esta sección no está disponible')).toBeOnTheScreen();
  act(() => navigationRef.goBack());
  await waitFor(() => expect(readLayoutRequests()).toHaveLength(2));
});

it('draws what it knows of a layout and leaves the rest out', async () => {
  // The first three entries are no usable nodes. The unknown kind must still show the sale card in
  // it, "constructor" is a name that plain objects inherit, so a careless lookup by key would find
  // something, and the title that is an object can't be drawn as text. The repurchase section has
  // to go because its flag is off.
  answerWithLayout([
    null,
    'banner',
    {},
    node('from_the_future', {}, {blocks: [card('sale', 'Vender'), node('also_new')]}),
    node('suggested_action', {key: 'constructor', title: {es: 'No es un texto'}}),
    node('home_section', {title: 'De nuevo'}, {id: 'repurchase_section', blocks: [card('stock', 'Comprar')]}),
    node('home_section', {title: 'Mi negocio'}, {blocks: [card('unknown', 'Sin destino')]}),
  ]);
  // Keeps logged errors out of the test output; `restoreAllMocks` brings the real function back.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await renderInApp(<HomeLoad />, {shop: await openShop(), flags: {cs_repurchase: false}});

  expect(await screen.findByText('Vender')).toBeOnTheScreen();
  expect(screen.getByText('Mi negocio')).toBeOnTheScreen();
  expect(screen.queryByText('Comprar')).toBeNull();
  // A key without a destination may be pressed, but must not be taken for the name of a route.
  fireEvent.press(screen.getByText('Sin destino'));
  expect(currentRoute()?.name).not.toBe('unknown');
});

// Only "stock" has `offlineSupport`, so it alone is left without a connection. Without permissions
// "sale" and "expense" drop out, while "datafono" stays.
it.each([
  {case: 'without a connection', isConnected: false, enabled: ['stock']},
  {case: 'without the right to sell', permissions: [], enabled: ['stock', 'datafono']},
  {case: 'otherwise', enabled: ['sale', 'expense', 'stock', 'datafono']},
])('offers what can be used $case', async ({isConnected, permissions, enabled}) => {
  const cards = [card('sale'), card('expense'), {...card('stock'), offlineSupport: true}];
  const shop = await openShop();
  answerWithLayout([...cards, node('suggested_action', {key: 'datafono', title: 'datafono'})]);
  // An empty list is truthy, so `permissions: []` does reach the session; where a case names none,
  // `session` is undefined.
  await renderInApp(<HomeLoad />, {shop, session: permissions && {permissions}});
  await screen.findByText('sale');
  // Cut only after the cards are drawn, so the case tests the cards and not the loading of the
  // layout.
  if (isConnected === false) act(() => setConnected(false));

  const names = ['sale', 'expense', 'stock', 'datafono'];
  // `filter` keeps the order of `names`, so `enabled` has to list its entries in that same order.
  expect(names.filter((name) => screen.queryByRole('button', {name, disabled: false}))).toEqual(enabled);
});
