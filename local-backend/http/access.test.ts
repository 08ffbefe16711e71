import {gunzipSync} from 'node:zlib';
import {ANA, createClient, LUIS, startTestBackend} from '../testClient';

const server = startTestBackend();
afterAll(server.stop);
beforeEach(server.backend.reset);

describe('one-time codes', () => {
  const NO_CODE = {status: 400, body: {error: 'There is no active code for this phone number'}};

  it.each([
    {phone: ANA, path: 'authentication/signin-otp', source: 'signinOtp'},
    {phone: '+573110000001', path: 'authentication/signup-otp', source: 'signupOtp'},
  ])('can be checked again for ten minutes at $path, for their phone alone', async ({phone, path, source}) => {
    const code = await server.askForCode(phone, source);
    const confirm = () => server.confirm(path, code);
    const readAccount = (token: string) => JSON.parse(atob(token.split('.')[1]!)).sub;

    expect(await server.confirm(path, {...code, phoneNumber: LUIS})).toMatchObject(NO_CODE);
    const [first, second] = [await confirm(), await confirm()];
    expect(first.body).toMatchObject({valid: true});
    expect(readAccount(second.body.token)).toBe(readAccount(first.body.token));

    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10 * 60_000);
    expect(await confirm()).toMatchObject(NO_CODE);
    jest.restoreAllMocks();
  });

  it.each([
    {phone: ANA, text: 'es tu código'},
    {phone: '+5511987654321', text: 'é o seu código'},
  ])('come to $phone in its language', async ({phone, text}) => {
    await server.askForCode(phone, 'signupOtp');
    expect(server.backend.outbox.list()[0]?.text).toContain(text);
  });

  it('end after five wrong tries, even for the right one', async () => {
    const code = await server.askForCode(ANA);
    const wrong = {...code, code: code.code === '000000' ? '111111' : '000000'};
    for (let count = 0; count < 5; count++) {
      expect((await server.confirm('authentication/signin-otp', wrong)).body).toEqual({valid: false});
    }
    expect((await server.confirm('authentication/signin-otp', code)).body.error).toBe('Max check attempts reached');
  });

  describe('from many addresses', () => {
    const HOME = '10.0.0.1';
    const askFrom = async (remoteAddress: string) => {
      const env = {incoming: {socket: {remoteAddress}}};
      const {send} = createClient((path, init) => server.app.request(path, init, env));
      return (await send('POST', '/core/v1/otp/send', {phoneNumber: ANA, source: 'signinOtp', channel: 'sms'})).body;
    };
    const strangers = Array.from({length: 7}, (_, index) => `10.0.1.${index}`);
    const REFUSED = {error: 'Max send attempts reached'};
    const signInAtHome = async () => {
      const {sid} = await askFrom(HOME);
      const {code} = server.backend.outbox.list()[0]!;
      const {body} = await server.confirm('authentication/signin-otp', {phoneNumber: ANA, sid, code});
      expect(body.valid).toBe(true);
    };
    afterEach(() => jest.restoreAllMocks());

    it('are sent six times in all, then every ten minutes for one guess', async () => {
      const answers = [];
      for (const address of strangers) answers.push(await askFrom(address));
      expect(answers.map(({remainingAttempts}) => remainingAttempts)).toEqual([5, 4, 3, 2, 1, 1, undefined]);
      expect(answers[6]).toMatchObject(REFUSED);

      jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10 * 60_000);
      const {sid} = await askFrom('10.0.2.1');
      expect(await askFrom('10.0.2.2')).toMatchObject(REFUSED);
      const guess = () => server.confirm('authentication/signin-otp', {phoneNumber: ANA, sid, code: 'wrong'});
      expect([(await guess()).body.valid, (await guess()).status]).toEqual([false, 429]);
    });

    it('are sent six times a day to where one was confirmed lately, whatever strangers ask for', async () => {
      await signInAtHome();
      for (const address of strangers) await askFrom(address);
      const answers = [];
      for (let count = 0; count < 7; count++) answers.push(await askFrom(HOME));
      expect(answers.map(({remainingAttempts}) => remainingAttempts)).toEqual([5, 4, 3, 2, 1, 0, 0]);
      expect(answers[6]).toEqual({remainingAttempts: 0, blockedByAttempts: true});

      server.backend.db.run('UPDATE codes SET sentAt = sentAt - :days', {days: 90 * 24 * 60 * 60_000});
      for (const address of strangers) await askFrom(address);
      expect(await askFrom(HOME)).toMatchObject(REFUSED);
    });
  });

  it.each([
    {phoneNumber: '+57', status: 422, error: 'Invalid phone number'},
    {
      phoneNumber: '+573110000000',
      status: 400,
      error: 'There is no user record corresponding to the provided identifier.',
    },
  ])('are refused to $phoneNumber', async ({phoneNumber, status, error}) => {
    const answer = await server.send('POST', '/core/v1/otp/send', {phoneNumber, source: 'signinOtp'});
    expect(answer).toMatchObject({status, body: {error}});
  });
});

describe('who may see what', () => {
  it('asks for the service key and a living token', async () => {
    const ana = await server.signIn(ANA);
    const path = `/core/users/${ana.userId}/stores`;

    expect((await server.send('GET', path)).status).toBe(401);
    expect((await server.send('GET', path, undefined, {token: ana.token, key: 'other'})).status).toBe(401);
    expect((await server.send('GET', path, undefined, {token: `${ana.token}x`})).status).toBe(401);

    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61 * 60_000);
    expect((await ana.get(path)).status).toBe(401);
    jest.restoreAllMocks();
    const {status, headers} = await ana.get(path);
    expect([status, headers.get('cache-control')]).toEqual([200, 'no-store']);
  });

  it('keeps records from everybody else', async () => {
    const ana = await server.signIn(ANA);
    const stranger = await server.signUp('+573110000001');
    const shop = ana.stores[0].id;
    const {id: sale} = (await ana.get(`/core/transactions/stores/${shop}?${server.today()}`)).body[0];

    const answers = await Promise.all([
      stranger.get(`/orchestrator/users/info/${ana.uid}`),
      stranger.get(`/core/users/${ana.userId}/stores`),
      stranger.patch(`/core/users/${ana.userId}`, {firstName: 'Eva'}),
      stranger.post('/core/user/props/firstTimes', {id: ana.userId}),
      stranger.get(`/core/transactions/stores/${shop}?${server.today()}`),
      stranger.get(`/core/transactions/${sale}`),
      stranger.delete(`/core/transactions/${sale}`),
      stranger.get(`/core/contacts/${shop}`),
      stranger.get(`/core/v3/products/summary?storeId=${shop}`),
      stranger.put('/orchestrator/store/update', [{id: shop, name: 'Mine'}]),
      stranger.delete('/orchestrator/store/delete', [shop]),
    ]);
    expect(answers.map(({status}) => status)).toEqual(answers.map(() => 403));
  });

  it('shows a seller only the own movements, whatever is asked for', async () => {
    const ana = await server.signIn(ANA);
    const luis = await server.signIn(LUIS);
    const shop = luis.stores[0];
    const range = `startDate=0&endDate=${Date.now()}`;

    expect(luis.stores.map(({name, userType}) => ({name, userType}))).toEqual([{name: 'Tienda Sol', userType: 4}]);
    const rows = (await luis.get(`/core/transactions/stores/${shop.id}?${range}&userId=${ana.userId}`)).body;
    expect(new Set(rows.map(({userId}: {userId: string}) => userId))).toEqual(new Set([luis.userId]));

    const whole = (await ana.get(`/core/balance/${shop.id}?${range}`)).body;
    const own = (await ana.get(`/core/balance/${shop.id}?${range}&userId=${luis.userId}`)).body;
    expect((await luis.get(`/core/balance/${shop.id}?${range}`)).body).toEqual(own);
    expect(own.sales).toBeLessThan(whole.sales);
    const {sales} = (await luis.get(`/core/balance/${shop.id}/details?${range}`)).body;
    expect(sales.amount).toBe(own.sales);
  });

  it('refuses a seller what only the rights allow', async () => {
    const luis = await server.signIn(LUIS);
    const shop = luis.stores[0].id;
    const own = (await luis.get(`/core/transactions/stores/${shop}?startDate=0&endDate=${Date.now()}`)).body[0];

    expect((await luis.get(`/core/transactions/${own.id}`)).status).toBe(200);
    expect((await luis.delete(`/core/transactions/${own.id}`)).status).toBe(403);
    expect((await luis.put('/orchestrator/store/update', [{id: shop, name: 'Mine'}])).status).toBe(403);
    expect((await luis.delete('/orchestrator/store/delete', [shop])).status).toBe(403);
    const day = {dayOfWeek: 'MONDAY', slots: []};
    const [{id: monday}] = (await luis.get(`/core/stores/${shop}/hours`)).body;
    expect((await luis.post(`/core/stores/${shop}/hours`, day)).status).toBe(403);
    expect((await luis.put(`/core/stores/${shop}/hours/${monday}`, day)).status).toBe(403);
    expect(
      (await luis.post(`/core/employees/create-employee/${shop}`, {name: 'Eva', phone: '+573110000002', role: 2}))
        .status,
    ).toBe(403);
  });
});

it('gives an invited employee the store at the first sign-in', async () => {
  const ana = await server.signIn(ANA);
  const shop = ana.stores[0].id;
  const phone = '+573110000003';
  await ana.post(`/core/employees/create-employee/${shop}`, {
    name: 'Eva Roa',
    phone,
    phoneCode: '+57',
    numberPhone: '3110000003',
    role: 4,
  });

  const eva = await server.signUp(phone);
  expect((await eva.get(`/core/users/${eva.userId}/stores`)).body).toMatchObject([{id: shop, userType: 4}]);
  const employees = (await ana.get(`/core/employees/get-employees/${shop}?onlyEmployees=true`)).body;
  expect(employees.at(-1)).toMatchObject({employee: {name: 'Eva Roa', userId: eva.userId, status: 2}, enabled: true});
});

it('ends the places of somebody who deletes the account, who can be added again', async () => {
  const ana = await server.signIn(ANA);
  const shop = ana.stores[0].id;
  const employee = {name: 'Eva Roa', phone: '+573110000003', role: 4};
  const add = () => ana.post(`/core/employees/create-employee/${shop}`, employee);
  const listPhones = async () =>
    (await ana.get(`/core/employees/get-employees/${shop}`)).body.map(({employee: {phone}}: any) => phone);

  await add();
  await (await server.signUp(employee.phone)).post('/orchestrator/users/deactivate');
  expect(await listPhones()).not.toContain(employee.phone);

  const eva = await server.signUp(employee.phone);
  expect((await eva.get(`/core/users/${eva.userId}/stores`)).body).toEqual([]);
  expect(await add()).toMatchObject({status: 201, body: {userId: eva.userId}});
  expect((await eva.get(`/core/users/${eva.userId}/stores`)).body).toMatchObject([{id: shop}]);
});

it('shows the name that an owner chose after opening the store', async () => {
  const owner = await server.signUp('+573110000004');
  const store = await owner.createStore();
  await owner.patch(`/core/users/${owner.userId}`, {firstName: 'Eva', lastName: 'Roa'});
  expect((await owner.get(`/core/employees/get-employees/${store.id}`)).body).toMatchObject([
    {employee: {name: 'Eva Roa'}},
  ]);
});

it('lets nobody pass on a right that they lack', async () => {
  const ana = await server.signIn(ANA);
  const path = '/core/employees';
  const shop = ana.stores[0].id;
  const employee = {name: 'Eva', phone: '+573110000005', role: 2, permissions: ['SHOW_INVENTORY', 'OPEN_BOX']};
  const create = async (who: typeof ana, changes: object) =>
    (await who.post(`${path}/create-employee/${shop}`, {...employee, ...changes})).body;

  await create(ana, {});
  const eva = {...(await server.signUp(employee.phone)), stores: []};
  const added = await create(eva, {phone: '+573110000006', permissions: ['OPEN_BOX', 'SHOW_BUSINESS_INFO']});
  expect(added.permissions).toEqual(['OPEN_BOX']);
  expect(await create(eva, {phone: '+573110000009', role: 1})).not.toHaveProperty('id');
  expect((await create(eva, {phone: '+573110000007', permissions: undefined})).permissions).toEqual([
    'OPEN_BOX',
    'SHOW_INVENTORY',
  ]);

  const sections = (await eva.get(`/core/permissions/get-all-permissions?storeId=${shop}`)).body;
  expect(sections.map(({permissions}: any) => permissions)).toEqual([[{id: 'OPEN_BOX'}], [{id: 'SHOW_INVENTORY'}]]);

  const seller = await create(ana, {phone: '+573110000008', permissions: ['CLOSE_BOX']});
  const changes = {...seller, permissions: ['CLOSE_BOX', 'REPORT_BOX', 'OPEN_BOX']};
  expect((await eva.post(`${path}/update-employee/${shop}`, changes)).body.permissions).toEqual([
    'CLOSE_BOX',
    'OPEN_BOX',
  ]);
});

it('answers nonsense plainly', async () => {
  const ana = await server.signIn(ANA);
  const [shop, cafe] = ana.stores;
  const search = `/core/v3/products/summary?storeId=${shop.id}&search=`;
  expect([
    (await ana.get(search + 'ñ'.repeat(200))).status,
    (await ana.get(search + 'ñ'.repeat(3_000))).status,
  ]).toEqual([200, 400]);
  const withoutAddress = [shop, cafe].map(({id}) => ({id, url_name: ''}));
  expect((await ana.put('/orchestrator/store/update', withoutAddress)).body).toMatchObject([
    {urlName: null},
    {urlName: null},
  ]);
});

it.each([
  {path: '/core/v3/products', body: `{"name": "${'x'.repeat(1_048_576)}"}`, status: 413},
  {path: '/core/v3/products', body: '['.repeat(9_000) + ']'.repeat(9_000), status: 400},
  {
    path: '/orchestrator/categories/create',
    body: JSON.stringify(Array(1_001).fill({name: 'x', store_id: 'x'})),
    status: 400,
  },
  {path: '/collector/crash-log', body: `{"name": "x", "data": ${'['.repeat(9_000) + ']'.repeat(9_000)}}`, status: 400},
  {path: '/collector/api/1/envelope/', body: '{}\n{"type": "event"}\n{"message": {"a": 1}}', status: 400},
  {path: '/collector/api/1/envelope/', body: '{}\nnonsense\n{}', status: 400},
  {path: '/collector/product-analytics', body: JSON.stringify({events: Array(100_000).fill(1)}), status: 400},
])(
  'answers $status in few words to a body that nobody sends in earnest, and shows codes as before',
  async ({path, body, status}) => {
    const {token} = await server.signIn(ANA);
    const headers = {'x-api-key': 'app-key', Authorization: `Bearer ${token}`, 'Content-Length': String(body.length)};
    const answer = await server.app.request(path, {method: 'POST', body, headers}, {});
    expect(answer.status).toBe(status);
    expect((await answer.text()).length).toBeLessThan(5_000);
    expect(await (await server.app.request('/outbox', {}, {})).text()).toContain('es tu código');
  },
);

it('packs what it answers where the browser can open it', async () => {
  const {token, userId} = await server.signIn(ANA);
  const headers = {'x-api-key': 'app-key', Authorization: `Bearer ${token}`, 'Accept-Encoding': 'gzip, br'};
  const answer = await server.app.request(`/core/users/${userId}/stores`, {headers});
  expect(answer.headers.get('content-encoding')).toBe('gzip');
  expect(JSON.parse(gunzipSync(await answer.arrayBuffer()).toString())).toHaveLength(2);
});

it.each([
  {asker: 'the machine itself', remoteAddress: '::ffff:127.0.0.1', status: 200},
  {asker: 'another one', remoteAddress: '192.168.1.7', status: 403},
  {asker: 'one that has hung up', remoteAddress: undefined, status: 403},
])('answers $status to $asker that wants the codes', async ({remoteAddress, status}) => {
  const env = {incoming: {socket: {remoteAddress}}};
  expect((await server.app.request('/outbox.json', {}, env)).status).toBe(status);
});

it('closes control and outbox to pages from elsewhere', async () => {
  const headers = {Origin: 'https://elsewhere.example'};
  expect((await server.send('POST', '/control/reset', {}, {headers})).status).toBe(403);
  expect((await server.send('GET', '/outbox.json', undefined, {headers})).status).toBe(403);
  expect((await server.send('GET', 'http://elsewhere.example/outbox.json')).status).toBe(403);
});
