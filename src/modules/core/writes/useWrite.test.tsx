import {act, waitFor} from '@testing-library/react-native';
import type {InternalAxiosRequestConfig} from 'axios';
import {coreApi} from '@/modules/core/http/apiClients';
import {queryClient} from '@/modules/core/query/queryClient';
import {registeredClears} from '@/modules/core/session/onSessionEnd';
import {jsonStorage} from '@/modules/core/storage/jsonStorage';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import {useToastStore} from '@/modules/core/toast/useToast';
import {answerWith, failRequests, openShop, renderHookInApp, type Failure, type Shop} from '@/testing/renderInApp';
import {useLostWrites} from './useLostWrites';
import {useWrite} from './useWrite';
import type {WriteSteps} from './writeSteps';

let shop: Shop;
let sent: InternalAxiosRequestConfig[] = [];

beforeAll(async () => {
  shop = await openShop();
  coreApi.instance.interceptors.request.use((request) => {
    sent.push({...request, headers: request.headers.concat()});
    return request;
  });
});
beforeEach(async () => {
  sent = [];
  for (const {id} of await readSales()) await shop.delete(`/core/transactions/${id}`);
});

const list = () => `/core/transactions/stores/${shop.store.id}?startDate=0&endDate=${Date.now() * 2}`;
const readSales = async () => (await shop.get(list())).body as {id: string; value: number}[];
const readValues = async () => (await readSales()).map(({value}) => value);

/** A failed request is sent three times in all. */
const fail = (failure: Omit<Failure, 'status'> & Partial<Failure>) => failRequests({status: 503, times: 3, ...failure});

const sale = (value: number) => ({
  transaction: {
    storeId: shop.store.id,
    transactionTypeId: 1,
    transactionStatusId: 1,
    paymentTypeId: 1,
    date: Date.now(),
    value,
  },
});

const createSale = async (value: number, key: string, body = sale(value)) =>
  (await coreApi.post<{id: string}>('/transactions', body, {key})).data.id;
const changeSale = (id: string, value: number, key: string) =>
  coreApi.patch(`/transactions/${id}`, {transaction: {value}}, {key});

function open<Typed, Answer>(options: Omit<Parameters<typeof useWrite<Typed, Answer>>[0], 'refreshes'>) {
  const {result, unmount} = renderHookInApp(() => useWrite({refreshes: 'nothing', ...options}), {shop});
  return {press: (typed: Typed) => act(() => result.current.write(typed)), result, leave: unmount};
}

const openSale = (callbacks = {}) =>
  open({
    run: (value: number, {create}) =>
      create('sale', (key) => createSale(value, key), {change: (id, key) => changeSale(id, value, key)}),
    ...callbacks,
  });

const getToast = () => useToastStore.getState().toast.title;

const lost = {
  request: {method: 'POST', path: '/core/transactions'},
  answer: {method: 'POST', path: '/core/transactions', afterwards: true},
  change: {method: 'PATCH', path: '/core/transactions', afterwards: true},
  question: {method: 'POST', path: '/core/v1/writes/close', afterwards: true},
};

it.each([
  {typed: [10, 10], losing: ['request'] as const},
  {typed: [10, 20], losing: ['request'] as const},
  {typed: [10, 10], losing: ['answer'] as const},
  {typed: [10, 20], losing: ['answer'] as const},
  {typed: [10, 20, 10], losing: ['request', 'question'] as const},
  {typed: [10, 20, 10], losing: ['answer', 'question'] as const},
  {typed: [10, 20, 20], losing: ['answer', 'change'] as const},
  {typed: [10, 20, 30], losing: ['answer', 'change'] as const},
  {typed: [10, 20, 10], losing: ['answer', 'change'] as const},
])('leaves one sale with the last of $typed after losing $losing, whatever arrives late', async ({typed, losing}) => {
  const onSuccess = jest.fn();
  const onFailure = jest.fn();
  const {press} = openSale({onSuccess, onFailure});
  for (const [index, value] of typed.entries()) {
    if (losing[index]) fail(lost[losing[index]]);
    await press(value);
  }

  const wanted = typed.at(-1);
  expect(await readValues()).toEqual([wanted]);
  expect(onFailure).toHaveBeenCalledTimes(losing.length);
  expect(onSuccess).toHaveBeenCalledTimes(1);

  for (const request of [...sent]) await coreApi.instance.request(request).catch(() => {});
  expect(await readValues()).toEqual([wanted]);
});

it('takes each success for the end, so that the same can be stored again', async () => {
  const {press} = openSale();
  await press(10);
  await press(10);
  expect(await readValues()).toEqual([10, 10]);
});

const openSharedSale = () =>
  open({
    run: (value: number, {create}) => {
      const body = sale(value);
      return create('sale', (key) => createSale(value, key, body), {
        body,
        change: (id, key, was) => coreApi.patch(`/transactions/${id}`, {...body, was}, {key}),
      });
    },
  });

it.each([{typed: 10}, {typed: 20}])('stores a sale anew that somebody else has deleted: $typed', async ({typed}) => {
  const {press} = openSharedSale();
  fail(lost.answer);
  await press(10);
  const {id} = (await readSales())[0]!;
  await shop.delete(`/core/transactions/${id}`);
  await press(typed);
  expect(await readValues()).toEqual([typed]);

  for (const request of [...sent]) await coreApi.instance.request(request).catch(() => {});
  expect(await readValues()).toEqual([typed]);
});

it.each([
  {typed: 10, elsewhere: {value: 30}, stored: {value: 30}},
  {typed: 20, elsewhere: {description: 'Mesa 7'}, stored: {value: 20, description: 'Mesa 7'}},
])('corrects of a sale only what was typed anew: $stored', async ({typed, elsewhere, stored}) => {
  const {press} = openSharedSale();
  fail(lost.answer);
  await press(10);
  const {id} = (await readSales())[0]!;
  await shop.patch(`/core/transactions/${id}`, {transaction: elsewhere});
  await press(typed);
  expect(await readSales()).toMatchObject([stored]);
});

it('says that the first version stands where it may not be changed', async () => {
  const onAlreadyStored = jest.fn();
  const onSuccess = jest.fn();
  const {press} = openSale({onSuccess, onAlreadyStored, successToast: 'Guardado'});
  fail(lost.answer);
  await press(10);
  fail({...lost.change, status: 403, afterwards: false, times: 1});
  await press(20);

  const {id, value} = (await readSales())[0]!;
  expect(value).toBe(10);
  expect(onAlreadyStored).toHaveBeenCalledWith(id, 20);
  expect(onSuccess).not.toHaveBeenCalled();
  expect(getToast()).toBe('Ya estaba guardado');
});

it.each([
  {status: 403, toast: 'No tienes permisos para realizar esta acción'},
  {status: 400, toast: 'Inténtalo en unos minutos'},
] as const)('says of a write refused with $status: "$toast"', async ({status, toast}) => {
  const {press} = openSale({failureToast: 'Inténtalo en unos minutos'});
  fail({...lost.request, status, times: 1});
  await press(10);
  expect(getToast()).toBe(toast);
});

it('names the connection where no answer came', async () => {
  answerWith({'POST /core/transactions': [{status: 0}]});
  await openSale({failureToast: 'No se guardó'}).press(10);
  const description = 'Verifica tu conexión e inténtalo nuevamente.';
  expect(useToastStore.getState().toast).toMatchObject({title: 'No se guardó', description});
});

it('does nothing twice while it runs, and no step again that has succeeded', async () => {
  const upload = jest.fn(async () => 'address');
  const store = jest.fn().mockRejectedValueOnce(new Error('no answer')).mockResolvedValue('id');
  const {press, result} = open({
    run: async ({picture, name}: {picture: string; name: string}, steps) => {
      const address = await steps.for(picture).update('picture', upload);
      return steps.create('product', () => store(name, address));
    },
  });

  await act(async () => {
    void result.current.write({picture: 'a', name: 'Pan'});
    void result.current.write({picture: 'a', name: 'Pan'});
  });
  expect(store).toHaveBeenCalledTimes(1);
  await press({picture: 'a', name: 'Arroz'});
  expect(store).toHaveBeenLastCalledWith('Arroz', 'address');
  expect(upload).toHaveBeenCalledTimes(1);
});

it.each([
  {failure: lost.answer, stored: [10], toast: 'Tu último intento sí funcionó'},
  {failure: lost.request, stored: [], toast: 'Error'},
])('finds out what became of a form that was left without an answer: $toast', async ({failure, stored, toast}) => {
  const {press, leave} = openSale({failureToast: 'Error'});
  fail(failure);
  await press(10);
  leave();
  await waitFor(() => expect(sent.at(-1)?.url).toBe('/v1/writes/close'));
  await waitFor(() => expect(getToast()).toBe(toast));

  await coreApi.instance.request(sent[0]!).catch(() => {});
  expect(await readValues()).toEqual(stored);
});

it('finds out at the next start what became of a write during which the app ended', async () => {
  const keys = ['stored', 'never-sent'];
  await createSale(10, keys[0]!);
  await jsonStorage.setItem(STORAGE_KEYS.openWrites, keys);
  renderHookInApp(useLostWrites, {shop});
  await waitFor(() => expect(getToast()).toBe('Tu último intento sí funcionó'));
  await waitFor(async () => expect(await jsonStorage.getItem(STORAGE_KEYS.openWrites)).toEqual([]));

  await createSale(20, keys[1]!).catch(() => {});
  expect(await readValues()).toEqual([10]);
});

it('tells of a sale that stands without what belongs to it, when its form is left', async () => {
  const {press, leave} = open({
    async run(value: number, {create}) {
      await create('sale', (key) => createSale(value, key));
      await create('payment', () => Promise.reject(new Error('no answer')));
    },
    failureToast: 'Error',
  });
  await press(10);
  expect(getToast()).toBe('Error');
  leave();
  await waitFor(() => expect(getToast()).toBe('Tu último intento sí funcionó'));
});

it('loses no correction where nothing says what was typed', async () => {
  let value = 10;
  const {press} = open({
    run: (_typed: void, {create}) =>
      create('sale', (key) => createSale(value, key), {change: (id, key) => changeSale(id, value, key)}),
  });
  fail(lost.answer);
  await press();
  value = 20;
  await press();
  expect(await readValues()).toEqual([20]);
});

it('goes on with a write whose form is left meanwhile, but leads nowhere any more', async () => {
  const onSuccess = jest.fn();
  const {result, leave} = openSale({onSuccess, successToast: 'Guardado'});
  let writing: unknown;
  act(() => void (writing = result.current.write(10)));
  leave();
  await writing;
  expect(await readValues()).toEqual([10]);
  expect(getToast()).toBe('Guardado');
  expect(onSuccess).not.toHaveBeenCalled();
});

it('says nothing of a write that ends after its session', async () => {
  const {result} = openSale({successToast: 'Guardado'});
  let writing: unknown;
  act(() => void (writing = result.current.write(10)));
  await act(async () => {
    for (const clear of registeredClears()) await clear();
    await writing;
  });
  expect(await readValues()).toEqual([10]);
  expect(getToast()).not.toBe('Guardado');
});

it('takes a record for removed that is already gone', async () => {
  await openSale().press(10);
  const {id} = (await readSales())[0]!;
  const onSuccess = jest.fn();
  const remove = open({
    run: (saleId: string, steps) =>
      steps.remove('sale', (key) => coreApi.delete(`/transactions/${saleId}`, undefined, {key})),
    onSuccess,
  });
  await shop.delete(`/core/transactions/${id}`);
  await remove.press(id);
  expect(onSuccess).toHaveBeenCalled();
});

it('sends nothing without its key', async () => {
  const onFailure = jest.fn();
  const {press} = open({
    run: (value: number, {create}) => create('sale', () => coreApi.post('/transactions', sale(value))),
    onFailure,
  });
  await press(10);
  expect(onFailure.mock.lastCall[0].message).toMatch(/key/);
  expect(sent).toEqual([]);
});

describe('the change of a client whom another phone has open too', () => {
  const MARTA = {name: 'Marta', phone: '300', comments: 'Debe dos cajas', contactTypeId: 1};
  const CHANGED = 'Cambió mientras tanto';
  let id: string;

  beforeEach(async () => {
    const {body} = await shop.post(`/core/contacts/${shop.store.id}`, MARTA);
    id = (body as {id: string}[])[0]!.id;
  });
  afterEach(() => shop.delete(`/core/contacts/${shop.store.id}/${id}`));

  const path = () => `/contacts/${shop.store.id}/${id}`;
  const changeElsewhere = (changes: object) => shop.patch(`/core${path()}`, {...MARTA, ...changes});
  const readMarta = async () => {
    const {body} = await shop.get(`/core/contacts/${shop.store.id}`);
    return (body as {id: string}[]).find((contact) => contact.id === id);
  };
  const openMarta = () =>
    open({
      run: (typed: object, {change}) =>
        change('contact', {before: MARTA, after: {...MARTA, ...typed}, describe: ({phone}) => [phone]}, (body, key) =>
          coreApi.patch(path(), body, {key}),
        ),
      successToast: 'Guardado',
      failureToast: 'Error',
    });
  const loseAnswer = () => fail({method: 'PATCH', path: '/core/contacts', afterwards: true});

  it('keeps what the other one has changed', async () => {
    const {press} = openMarta();
    await changeElsewhere({phone: '311'});
    await press({name: 'Marta Ruiz'});
    expect(await readMarta()).toMatchObject({name: 'Marta Ruiz', phone: '311'});
    expect(getToast()).toBe('Guardado');
  });

  it('says what the other one has put there, and lets the next press count', async () => {
    const {press} = openMarta();
    await changeElsewhere({phone: '311'});
    await press({phone: '322'});
    expect(useToastStore.getState().toast).toMatchObject({
      title: CHANGED,
      description: 'Ahora dice: 311. Si guardas otra vez, queda lo que ves abajo.',
    });
    expect(await readMarta()).toMatchObject({phone: '311'});

    await press({phone: '322'});
    expect(await readMarta()).toMatchObject({phone: '322'});
  });

  it.each([
    {typed: ['322', '333'], phone: '333'},
    {typed: ['322', '300'], phone: '300'},
    {typed: ['322', '322'], phone: '322'},
    {typed: ['322', '333'], elsewhere: '344', phone: '344', toast: CHANGED},
    {typed: ['322', '322'], elsewhere: '344', phone: '344', toast: CHANGED},
  ])(
    'compares $typed with what was stored without an answer',
    async ({typed, elsewhere, phone, toast = 'Guardado'}) => {
      const {press} = openMarta();
      loseAnswer();
      await press({phone: typed[0]});
      if (elsewhere) await changeElsewhere({phone: elsewhere});
      await press({phone: typed[1]});
      expect(await readMarta()).toMatchObject({phone});
      expect(getToast()).toBe(toast);
    },
  );

  it('says so when another phone goes back to what this one had saved before', async () => {
    const {press} = openMarta();
    for (const phone of ['322', '333']) await press({phone});
    await changeElsewhere({phone: '322'});
    await press({phone: '344'});
    expect(await readMarta()).toMatchObject({phone: '322'});
    expect(getToast()).toBe(CHANGED);
  });

  it.each([
    {when: 'before the first press', isPressed: false},
    {when: 'after one without an answer', isPressed: true},
  ])('says that the client was deleted $when', async ({isPressed}) => {
    const {press} = openMarta();
    if (isPressed) {
      loseAnswer();
      await press({phone: '322'});
    }
    await shop.delete(`/core${path()}`);
    await press({phone: '322'});
    expect(getToast()).toBe('Ya no existe');
  });
});

it.each([
  {
    write: 'a change',
    run: async (_typed: void, {change}: WriteSteps) => {
      const ana = {id: 'ana', name: 'Ana', tasks: []};
      // The task gets its id only from the back end.
      const after = {...ana, name: 'Ana María', tasks: [{id: undefined}]};
      await change('employee', {before: ana, after}, async () => {});
    },
    shown: ['Ana María', 'Luis'],
  },
  {write: 'a deletion', run: async () => {}, shows: () => ({id: 'ana', record: null}), shown: ['Luis']},
])('lists show $write before they come in anew', async ({run, shows, shown}) => {
  const rows = [
    {id: 'ana', name: 'Ana', tasks: []},
    {id: 'luis', name: 'Luis', tasks: []},
  ];
  const toKey = (kind: string) => ['employees', kind] as const;
  const [list, paged, empty] = [toKey('list'), toKey('paged'), toKey('empty')];
  queryClient.setQueryData(list, rows);
  queryClient.setQueryData(paged, {pages: [{result: []}, {result: rows}]});
  queryClient.setQueryData(empty, [], {updatedAt: 1});

  const {result} = renderHookInApp(() => useWrite({run, refreshes: 'changeEmployees', shows}), {shop});
  await act(() => result.current.write());

  const saved = shown.map((name) => expect.objectContaining({name, tasks: []}));
  expect(queryClient.getQueryData(list)).toEqual(saved);
  expect(queryClient.getQueryData(paged)).toEqual({pages: [{result: []}, {result: saved}]});
  expect(queryClient.getQueryState(list)?.isInvalidated).toBe(true);
  // As if it had never been loaded.
  expect(queryClient.getQueryState(empty)?.dataUpdatedAt).toBe(0);
});
