/*
 * Checks the home screen that the backend puts together for different people and stores. Most
 * tests sign in, ask for the home and compare the kinds of its sections and the keys of their
 * blocks. Others compare the weekly figures with the statistics endpoint, fetch a banner's
 * picture, and try wrong keys and strangers. The backend is shared and reset before each test.
 */
import {ANA, LUIS, startTestBackend} from '../testClient';

const server = startTestBackend();
afterAll(server.stop);
beforeEach(server.backend.reset);

const COLOMBIA = 1;
const BRAZIL = 18;

interface Section {
  uiType: string;
  data: {id?: string; key?: string; imageUrl?: string};
  blocks: Section[] | null;
}

/**
 * The store has to be among those of the person; otherwise reading its id throws before any
 * request is sent.
 */
const signInTo = async (phone: string, store: string) => {
  const user = await server.signIn(phone);
  return {...user, storeId: user.stores.find(({name}) => name === store).id as string};
};

it.each([
  {
    who: 'the owner of a shop',
    phone: ANA,
    store: 'Tienda Sol',
    shows: {
      home_quick_access: ['sale', 'expense', 'stock', 'sale_history'],
      home_statistics: [],
      home_banners: ['sales', 'debts', 'stock'],
      home_suggested: [
        ...['debts', 'statistics', 'virtual_catalog', 'clients', 'providers', 'employees', 'my_money'],
        'virtual_assistant',
      ],
    },
  },
  {
    who: 'the owner of a restaurant',
    phone: ANA,
    store: 'Café Luna',
    query: 'experiments={}',
    shows: {
      home_quick_access: ['sale', 'expense', 'see_menu', 'sale_history'],
      home_statistics: [],
      home_banners: ['sales', 'debts'],
      home_suggested: [
        ...['tables', 'debts', 'statistics', 'digital_menu', 'clients', 'providers', 'employees', 'my_money'],
      ],
    },
  },
  {
    who: 'a seller',
    phone: LUIS,
    store: 'Tienda Sol',
    query: 'experiments=',
    shows: {
      home_quick_access: ['sale', 'expense', 'stock'],
      home_statistics: [],
      home_banners: [],
      home_suggested: ['debts', 'statistics', 'clients', 'providers', 'datafono'],
    },
  },
])('gives $who a home of their own', async ({phone, store, query, shows}) => {
  const {get, storeId} = await signInTo(phone, store);
  const experiments = encodeURIComponent('{"virtual_assistant_suggested_flag":true}');
  // Only a case without a query gets the flag for the assistant, which is why 'virtual_assistant'
  // is expected for the first case alone. An empty 'experiments=' is a query too and has to be
  // accepted.
  const {body} = await get(
    `/home-service/home?country=${COLOMBIA}&storeId=${storeId}&${query ?? `experiments=${experiments}`}`,
  );
  const sections = (body as Section[]).map(({uiType, blocks}) => [
    uiType,
    (blocks ?? []).map(({data}) => data.key ?? data.id),
  ]);
  // Turning the sections into an object leaves their order open, but the blocks within each must
  // come in the order given. Sections whose blocks are null count as empty.
  expect(Object.fromEntries(sections)).toEqual(shows);
});

it('shows somebody new the first tasks in their language, and no figures before there are any', async () => {
  const {get, createStore} = await server.signIn(ANA);
  const store = await createStore({name: 'Nova', countryId: BRAZIL});
  const read = async (query: string) =>
    (await get(`/home-service/home?country=${BRAZIL}&storeId=${store.id}&${query}`)).body as Section[];

  const home = await read('isNewOnboardingUser=true&hasCompletedWalkthrough=false');
  expect(home.map(({uiType}) => uiType)).toEqual([
    ...['onboarding_widget', 'home_quick_access', 'home_banners', 'home_suggested'],
  ]);
  // The empty objects match whatever the second and third task hold, but there must be exactly
  // three tasks.
  expect(home[0]?.data).toMatchObject({title: 'Primeiros passos', tasks: [{type: 'create_product'}, {}, {}]});
  // A new store has neither sales nor debts nor products, and nobody but its owner, so just these
  // two banners are left.
  expect(home[2]?.blocks).toMatchObject([{data: {id: 'products'}}, {data: {id: 'team'}}]);
  expect(await read('isNewOnboardingUser=true&hasCompletedWalkthrough=true')).toHaveLength(3);
});

it('sums the last seven days up as the statistics do', async () => {
  const {get, storeId} = await signInTo(ANA, 'Tienda Sol');
  const widget = await get(
    `/home-service/home/statistics-widget?storeId=${storeId}&countryId=${COLOMBIA}&timezone=America/Bogota`,
  );
  // Midnight in Bogota six days ago, so that today is the seventh day. At 02:00 UTC on 10 March it
  // is 21:00 on the 9th there, and the week starts on 3 March at 05:00 UTC. The fixed five hours
  // work because Colombia does not change its clocks.
  const startOfWeek = Math.floor((Date.now() - 5 * 3_600_000) / 86_400_000 - 6) * 86_400_000 + 5 * 3_600_000;
  const query = new URLSearchParams({
    startDate: new Date(startOfWeek).toISOString(),
    endDate: new Date(startOfWeek + 7 * 86_400_000 - 1).toISOString(),
    timezone: 'America/Bogota',
    dataTypes: 'soldProducts',
  });
  const {totalProfit, totalProfitMargin, soldProducts} = (await get(`/core/stats/sales/${storeId}?${query}`)).body;

  // The variation is shown without its sign: a margin of -12.4 becomes 12.
  expect(widget.body.cards).toMatchObject([
    {type: 'product', name: soldProducts[0].productName, value: soldProducts[0].totalSales},
    {type: 'earnings', value: totalProfit, variation: Math.abs(Math.round(totalProfitMargin))},
  ]);
});

it('draws the picture of a banner for whoever has its address', async () => {
  const {get, storeId} = await signInTo(ANA, 'Tienda Sol');
  const home: Section[] = (await get(`/home-service/home?country=${COLOMBIA}&storeId=${storeId}`)).body;
  const banners = home.find(({uiType}) => uiType === 'home_banners')?.blocks;
  // The request carries no key and no token, as an image is loaded by its address alone.
  const picture = await server.app.request(banners?.[0]?.data.imageUrl ?? '');
  // A WebP file starts with 'RIFF' and four bytes for its size, so its own name stands in bytes 8
  // to 11.
  const start = Buffer.from(await picture.arrayBuffer()).toString('latin1', 8, 12);
  expect([picture.headers.get('content-type'), start]).toEqual(['image/webp', 'WEBP']);
});

it('takes its own key and keeps strangers out', async () => {
  const {storeId} = await signInTo(ANA, 'Café Luna');
  const luis = await server.signIn(LUIS);
  const path = `/home-service/home?country=${COLOMBIA}&storeId=${storeId}`;
  // Luis is signed in but does not belong to this store, hence 403. With another key, or with no
  // key and token at all, the answer is 401.
  expect((await luis.get(path)).status).toBe(403);
  expect((await server.send('GET', path, undefined, {token: luis.token, key: 'app-key'})).status).toBe(401);
  expect((await server.send('GET', path)).status).toBe(401);
});
