/*
 * Runs the backend through its HTTP routes and checks what a client sees of store types, opening
 * hours, finding a store and suspending an account. One server serves all tests and is reset
 * before each, so they can create stores and change accounts without disturbing one another.
 * Expected ids and addresses come from the data that a reset puts in place.
 */
import {ANA, LUIS, startTestBackend} from '../testClient';

const server = startTestBackend();
afterAll(server.stop);
beforeEach(server.backend.reset);

const COLOMBIA = 1;
const BRAZIL = 18;
const SPAIN = 20;
/**
 * Like Spain, this country has no rows in the app's table and borrows Mexico's, here with
 * Portuguese names.
 */
const PORTUGAL = 21;

describe('the store types that somebody can pick', () => {
  const search = async (query: string) => {
    const ana = await server.signIn(ANA);
    const {body} = await ana.get(`/core/store-types/search?${query}`);
    return body as {id: number; name: string; type_key: string}[];
  };

  it('are the same in both lists, without the one for all others', async () => {
    const ana = await server.signIn(ANA);
    const listed = (await ana.get(`/orchestrator/store/store_types?countryID=${COLOMBIA}&isVisible=true`)).body;
    const found = await search(`country_id=${COLOMBIA}&query=`);

    // Compares pairs in order, so both routes have to list the same types in the same sequence.
    expect(found.map(({id, type_key}) => [id, type_key])).toEqual(
      listed.map(({id, typeKey}: {id: number; typeKey: string}) => [id, typeKey]),
    );
    expect(found.map(({type_key}) => type_key)).not.toContain('other');
  });

  // Rows without a country use Colombia. The two spellings of "papelaria" differ by a letter, not
  // just an accent, so each is found only where that language is used.
  it.each([
    {query: 'query=ferreteria', finds: ['hardwareStore']},
    {query: 'query=PANADERÍA', finds: ['restaurant']},
    {query: 'query=papelaria', country: BRAZIL, finds: ['papeleriaMicelanea']},
    {query: 'query=papelería', country: SPAIN, finds: ['papeleriaMicelanea']},
    {query: 'query=papelaria', country: PORTUGAL, finds: ['papeleriaMicelanea']},
    {query: 'macrocategories=3', finds: ['liquorStore', 'restaurant']},
    {query: 'macrocategories=2,3&query=restau', finds: ['restaurant']},
    {query: 'macrocategories=4&query=personal', finds: ['pharmacy', 'personal']},
    {query: 'query=nada parecido', finds: []},
  ])('are found by $query', async ({query, country = COLOMBIA, finds}) => {
    expect((await search(`country_id=${country}&${query}`)).map(({type_key}) => type_key)).toEqual(finds);
  });
});

it('keeps one record for each day of the week, for those who work in the store', async () => {
  const ana = await server.signIn(ANA);
  const store = await ana.createStore();
  const path = `/core/stores/${store.id}/hours`;
  // The day and closing time are fixed, so only the opening time tells two records apart.
  const day = (openTime: string) => ({dayOfWeek: 'TUESDAY', slots: [{openTime, closeTime: '17:00:00'}]});

  const empty = (await ana.get(path)).body;
  expect(empty).toHaveLength(7);
  // The week starts on Monday, which is why Tuesday is read at index 1 below.
  expect(empty[0]).toEqual({dayOfWeek: 'MONDAY', slots: []});

  // The second post for the same day has to replace the first, leaving nine o'clock.
  for (const openTime of ['08:00:00', '09:00:00']) await ana.post(path, day(openTime));
  const stored = (await ana.get(path)).body[1];
  expect(stored).toMatchObject({id: expect.any(String), ...day('09:00:00')});
  await ana.put(`${path}/${stored.id}`, {...stored, slots: []});
  expect((await ana.get(path)).body[1]).toEqual({...stored, slots: []});

  // Brings back the slots that were just emptied, as the menu page is expected to show them.
  await ana.put(`${path}/${stored.id}`, stored);
  await ana.put('/orchestrator/store/update', [{id: store.id, url_name: 'nueva'}]);
  const menu = await (await server.app.request('/menu/nueva')).text();
  expect(menu).toContain('Martes: 09:00 a 17:00');
  expect(menu).toContain('Todavía no hay productos aquí');

  expect((await ana.post(path, day('25:00:00'))).status).toBe(400);
  const luis = await server.signIn(LUIS);
  // A signed-in user from outside the store may neither read nor change the hours.
  expect([(await luis.get(path)).status, (await luis.put(`${path}/${stored.id}`, stored)).status]).toEqual([403, 403]);
});

it('finds a store with its menu address for its people alone', async () => {
  const ana = await server.signIn(ANA);
  const find = `/orchestrator/store/find?ids=${ana.stores[1].id}`;
  expect((await ana.get(find)).body).toMatchObject([{id: ana.stores[1].id, urlName: 'cafe-luna'}]);
  expect((await (await server.signIn(LUIS)).get(find)).status).toBe(403);
});

it('suspends an account and lets it go on', async () => {
  const ana = await server.signIn(ANA);
  const readStatus = async () => (await ana.get(`/orchestrator/users/user-status/${ana.userId}`)).body.id;

  // Leaving out "suspended" suspends the account; letting it go on takes an explicit false.
  await server.send('POST', '/control/suspend', {phone: '3001234567'});
  expect(await readStatus()).toBe(5);
  await server.send('POST', '/control/suspend', {phone: ANA, suspended: false});
  expect(await readStatus()).toBe(1);
});
