import {startBackEnd} from '@/modules/Auth/testing/backEnd';
import '@/modules/core/language/addSignedInTexts';
import {useNavigation} from '@react-navigation/native';
import {QueryClient, QueryClientProvider} from '@tanstack/react-query';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit';
import {useState} from 'react';
import type {StoreContact} from '@/modules/Contact/types';
import {useSession, type Session} from '@/modules/core/session/SessionContext';
import {transactionStore} from '@/modules/Transactions/stores/transactionStore';
import {InputCustomerSelect} from './InputCustomerSelect';

jest.mock('@/platform/buildConfiguration', () => ({buildConfiguration: {CORE_API_URL: '/core'}}));
jest.mock('@/platform/identity', () => ({identity: {currentAccount: () => null, onAccountChange: () => {}}}));
jest.mock('@/modules/core/session/SessionContext');
jest.mock('@react-navigation/native');

const CLIENTS = 'GET /core/contacts/store?contactTypeId=1';
const client = (name: string, contactTypeId = 1): StoreContact => ({
  id: name,
  name,
  phone: '300',
  countryId: 1,
  contactTypeId,
});
const mariana = client('Mariana');

const navigate = jest.fn();
jest.mocked(useSession).mockReturnValue({store: {id: 'store'}} as Session);
jest.mocked(useNavigation, {shallow: true}).mockReturnValue({navigate});

beforeEach(() => transactionStore.getState().resetState());

function Form() {
  const [customer, setCustomer] = useState<StoreContact>();
  return <InputCustomerSelect customer={customer} onSelect={setCustomer} />;
}

function openForm() {
  const queryClient = new QueryClient({defaultOptions: {queries: {retry: false, gcTime: Infinity}}});
  render(
    <QueryClientProvider client={queryClient}>
      <ThemeProvider>
        <Form />
      </ThemeProvider>
    </QueryClientProvider>,
  );
}

const shownClient = () => screen.getByRole('button', {name: /^Cliente/});
const create = (contact: StoreContact) => act(() => transactionStore.getState().setContact(contact));

it('finds a client by any part of the name', async () => {
  startBackEnd({[CLIENTS]: [{data: [mariana, client('ANA'), client('Luis')]}]});
  openForm();
  fireEvent.press(shownClient());
  await screen.findByRole('radio', {name: 'Luis'});

  fireEvent.changeText(screen.getByTestId('search-input'), 'ana');
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  fireEvent.press(screen.getByRole('radio', {name: 'Mariana'}));
  expect(shownClient()).toHaveTextContent('ClienteMariana');
});

it('takes only a client that is created while the form is open', async () => {
  startBackEnd({[CLIENTS]: [{data: [mariana]}]});
  create(mariana);
  openForm();
  await act(async () => {});
  expect(shownClient()).toHaveTextContent('ClienteSelecciona un cliente');

  create(client('Molinos S. A.', 2));
  expect(shownClient()).toHaveTextContent('ClienteSelecciona un cliente');

  create(client('Rosa'));
  expect(shownClient()).toHaveTextContent('ClienteRosa');
});

it('says that the clients could not be loaded and tries again', async () => {
  startBackEnd({[CLIENTS]: [{status: 400}, {data: [mariana]}]});
  openForm();
  fireEvent.press(shownClient());
  fireEvent.press(await screen.findByRole('button', {name: 'Intentar de nuevo'}));
  expect(await screen.findByRole('radio', {name: 'Mariana'})).toBeTruthy();
});
