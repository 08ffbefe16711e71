import type {StoreTypeKeys} from '@/data/storeTypes/storeTypeRows';
import {createUserTallimo} from '@/modules/Auth/session/createUserTallimo';
import {getCountries} from '@/modules/core/country/getCountries';
import {apiStoresRepository} from '@/modules/core/stores/apiStoresRepository';
import type {Store} from '@/modules/core/stores/Store';
import {COUNTRIES} from '@/modules/core/tables/countries';
import type {ROLE} from '@/modules/core/tables/roles';
import {findStoreType} from '../../local-backend/books/storeTypes';
import type {Failure} from '../../local-backend/services/switches';
import {startTestBackend} from '../../local-backend/testClient';
import {signIn} from './identity';
import {network} from './network';

/** The back end of this test file. */
export const server = startTestBackend('empty');

network.answer = async ({address}, init) => {
  const response = await server.app.request(address.split(' ')[1]!, init, {});
  if (response.headers.has('x-hono-already-sent')) throw new TypeError('Network request failed');
  return response;
};

afterEach(() => server.backend.switches.restore());
afterAll(server.stop);

/** Makes requests fail from now on, or so many times; "drop" breaks the connection. It ends with the test. */
export const failRequests = (failure: Failure) => void server.backend.switches.failures.unshift({...failure});

let phones = 0;
const newPhone = () => `+57300${String(5_550_000 + ++phones)}`;

interface NewShop extends Partial<Pick<Store, 'name' | 'countryId'>> {
  type?: keyof typeof StoreTypeKeys;
  firstName?: string;
  lastName?: string;
  /** Ids of products that can be sold. */
  products?: string[];
}

/** Somebody new with a store of their own, where nothing is recorded yet. They are signed in. */
export async function openShop({
  firstName = 'Ana',
  lastName = 'Ruiz',
  name = 'Nueva',
  countryId = COUNTRIES.COLOMBIA,
  type = 'other',
  products = [],
}: NewShop = {}) {
  const phone = newPhone();
  const owner = await server.signUp(phone);
  await owner.patch(`/core/users/${owner.userId}`, {firstName, lastName, countryId});
  const storeTypeId = findStoreType(countryId, type)?.id;
  await owner.post('/core/stores/stores/create-store', {name, countryId, storeTypeId});
  const shop = await start(owner, phone);
  const [storeId, now] = [shop.store.id, Date.now()];
  for (const id of products) {
    server.backend.db.insert('products', {id, storeId, name: id, createdAt: now, updatedAt: now});
  }

  return {
    ...shop,
    /** The same store for somebody new who works there. They are signed in. */
    async hire(role: ROLE) {
      const employee = {name: 'Luis Paz', phone: newPhone(), role};
      await owner.post(`/core/employees/create-employee/${shop.store.id}`, employee);
      return start(await server.signUp(employee.phone), employee.phone);
    },
  };
}

/** Somebody new who has yet to create a store. They are signed in. */
export async function openAccount() {
  const phone = newPhone();
  return enter(await server.signUp(phone), phone);
}

type Visitor = Awaited<ReturnType<typeof server.signUp>>;

/** Signs in and loads the user and their stores, as the start of the app does. */
async function enter(visitor: Visitor, phoneNumber: string) {
  const {uid, token, userId} = visitor;
  const providerData = [{providerId: 'phone'}];
  const account = {uid, displayName: null, email: null, phoneNumber, photoURL: null, providerData};
  signIn({account, token});

  const countries = getCountries();
  const user = await createUserTallimo({account, signInMethod: 'phone', countryId: COUNTRIES.COLOMBIA, countries});
  return {...visitor, account, user, stores: await apiStoresRepository.getStores({userId})};
}

async function start(visitor: Visitor, phoneNumber: string) {
  // An introduction would cover the screen that is tested.
  const props = {product_variant_modal_showed: true};
  await visitor.post('/core/user/set-props/firstTimes', {userId: visitor.userId, props});
  const account = await enter(visitor, phoneNumber);
  const store = account.stores[0]!;
  const {body} = await visitor.get(`/core/permissions/${account.userId}/${store.id}`);
  return {...account, store, permissions: body.permissions as string[]};
}

export type {Failure};
export type Newcomer = Awaited<ReturnType<typeof enter>>;
export type Shop = Awaited<ReturnType<typeof start>>;
