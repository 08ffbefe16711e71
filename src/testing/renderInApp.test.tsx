import {act, screen, waitFor} from '@testing-library/react-native';
import {useGetContacts} from '@/modules/Contact/hooks/useGetContacts';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {useSession} from '@/modules/core/session/SessionContext';
import {ROLE} from '@/modules/core/tables/roles';
import {answerWith, currentRoute, failRequests, openShop, renderHookInApp, renderInApp, type Shop} from './renderInApp';

let shop: Shop;

beforeAll(async () => {
  shop = await openShop();
});

async function record(description: string) {
  const sale = {transactionTypeId: 1, transactionStatusId: 1, paymentTypeId: 1, value: 900, date: Date.now()};
  const body = {transaction: {...sale, storeId: shop.store.id, description}};
  return (await shop.post('/core/transactions', body)).body.id as string;
}

it.each([
  {way: 'back', go: () => navigationRef.goBack(), tab: 'Home'},
  {way: 'to a tab', go: () => navigationRef.navigate('Balance'), tab: 'Balance'},
])('opens a screen by its name and leads $way', async ({go, tab}) => {
  await renderInApp('EditSale', {transactionId: await record('Mesa 4')}, {shop});
  expect(screen.getByTestId('concept-input')).toHaveProp('value', 'Mesa 4');

  act(go);
  await waitFor(() => expect(screen.queryByTestId('concept-input')).toBeNull());
  expect(currentRoute()?.name).toBe(tab);
});

it('runs hooks for whoever works in the store, also without an answer', async () => {
  const owner = await openShop({name: 'La Esquina'});
  const seller = await owner.hire(ROLE.EMPLOYEE_LIMITED);
  const marta = {name: 'Marta', phone: '300', countryId: 1, contactTypeId: 1, originId: 1};
  await owner.post(`/core/contacts/${owner.store.id}`, marta);

  const open = () =>
    renderHookInApp(() => ({session: useSession(), contacts: useGetContacts()}), {shop: seller}).result;
  const first = open();
  await waitFor(() => expect(first.current.contacts.data).toMatchObject([{name: 'Marta'}]));
  expect(first.current.session).toMatchObject({userType: ROLE.EMPLOYEE_LIMITED, store: {name: 'La Esquina'}});
  expect(first.current.session.isPermissionGranted('SHOW_INVENTORY')).toBe(true);
  expect(first.current.session.isPermissionGranted('SHOW_BUSINESS_INFO')).toBe(false);

  failRequests({path: '/core/contacts', status: 'drop'});
  act(() => void first.current.contacts.refetch());
  await waitFor(() => expect(first.current.contacts.isError).toBe(true));
});

it('waits for all but what the test holds back', async () => {
  const transactionId = await record('Mesa 5');
  const address = `/core/transactions/${transactionId}`;
  const {body} = await shop.get(address);
  let answer = () => {};
  answerWith({[`GET ${address}`]: [{data: new Promise((resolve) => (answer = () => resolve(body)))}]});

  await renderInApp('EditSale', {transactionId}, {shop});
  expect(screen.queryByTestId('concept-input')).toBeNull();
  answer();
  expect(await screen.findByTestId('concept-input')).toHaveProp('value', 'Mesa 5');
});

it('opens the signed-out screens with nobody signed in', async () => {
  await renderInApp('SignInPhone', {source: 'signin'});
  expect(currentRoute()?.name).toBe('SignInPhone');
  expect(screen.getByRole('button', {name: 'Continuar'})).toBeVisible();
});
