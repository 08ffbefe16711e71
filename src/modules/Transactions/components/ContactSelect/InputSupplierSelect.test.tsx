import {act, fireEvent, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {transactionStore} from '@/modules/Cart/transactionStore';
import type {StoreContact} from '@/modules/Contact/types';
import {answerWith, openShop, renderInApp, type Shop} from '@/testing/renderInApp';
import {InputCustomerSelect} from './InputCustomerSelect';

let shop: Shop;

beforeAll(async () => {
  shop = await openShop();
});

const client = (name: string, contactTypeId = 1): StoreContact => ({
  id: name,
  name,
  phone: '300',
  countryId: 1,
  contactTypeId,
});
const mariana = client('Mariana');

type Answers = Parameters<typeof answerWith>[0][string];
const answerClients = (...answers: Answers) =>
  answerWith({[`GET /core/contacts/${shop.store.id}?contactTypeId=1`]: answers});

function Form() {
  const [customer, setCustomer] = useState<StoreContact>();
  return <InputCustomerSelect customer={customer} onSelect={setCustomer} />;
}

const openForm = () => renderInApp(<Form />, {shop});

const shownClient = () => screen.getByRole('button', {name: /^Cliente/});
const create = (contact: StoreContact) => act(() => transactionStore.getState().setContact(contact));

it('finds a client by any part of the name', async () => {
  answerClients({data: [mariana, client('ANA'), client('Luis')]});
  await openForm();
  fireEvent.press(shownClient());
  await screen.findByRole('radio', {name: 'Luis'});

  fireEvent.changeText(screen.getByTestId('search-input'), 'ana');
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  fireEvent.press(screen.getByRole('radio', {name: 'Mariana'}));
  expect(shownClient()).toHaveTextContent('ClienteMariana');
});

it('marks only the chosen one of two clients with the same name', async () => {
  answerClients({data: [mariana, {...mariana, id: 'another'}]});
  await openForm();
  fireEvent.press(shownClient());
  fireEvent.press((await screen.findAllByRole('radio'))[1]!);
  fireEvent.press(shownClient());
  const [first, second] = await screen.findAllByRole('radio');
  expect(first).not.toBeChecked();
  expect(second).toBeChecked();
});

it('takes only a client that is created while the form is open', async () => {
  answerClients({data: [mariana]});
  create(mariana);
  await openForm();
  expect(shownClient()).toHaveTextContent('ClienteSelecciona un cliente');

  create(client('Molinos S. A.', 2));
  expect(shownClient()).toHaveTextContent('ClienteSelecciona un cliente');

  create(client('Rosa'));
  expect(shownClient()).toHaveTextContent('ClienteRosa');
});

it('finds whom another phone has saved since the form was opened', async () => {
  answerClients({data: [mariana]}, {data: [mariana, client('Luis')]});
  await openForm();
  fireEvent.press(shownClient());
  fireEvent.press(await screen.findByRole('radio', {name: 'Mariana'}));
  expect(shownClient()).toHaveTextContent('ClienteMariana');

  fireEvent.press(shownClient());
  expect(await screen.findByRole('radio', {name: 'Luis'})).toBeTruthy();
});

it('says that the clients could not be loaded and tries again', async () => {
  answerClients({status: 400}, {data: [mariana]});
  await openForm();
  fireEvent.press(shownClient());
  fireEvent.press(await screen.findByRole('button', {name: 'Intentar de nuevo'}));
  expect(await screen.findByRole('radio', {name: 'Mariana'})).toBeTruthy();
});
