import {renderMovements} from '@/modules/Movements/testing/renderMovements';
import {act, fireEvent, screen, within} from '@testing-library/react-native';
import {apiContactsRepository} from '@/modules/Contact/repositories/apiContactsRepository';
import type {StoreContact} from '@/modules/Contact/types';
import {storeEmployeesRepository} from '@/modules/Employees/repositories/storeEmployeesRepository';
import {SelectedFilters} from '@/modules/Movements/components/SelectedFilters/SelectedFilters';
import {useMovementsFiltersStore} from '@/modules/Movements/stores/useMovementsFiltersStore';
import {FiltersPage} from './FiltersPage';

const mockSession = {userType: 1, store: {id: 's1'}};
const mockStoreType = {isRestaurant: false};
const mockGoBack = jest.fn();
jest.mock('@/modules/core/session/SessionContext', () => ({useSession: () => mockSession}));
jest.mock('@/modules/core/stores/useIsStoreTypeRestaurant', () => ({
  useIsStoreTypeRestaurant: () => mockStoreType,
}));
jest.mock('@/modules/Transactions/hooks/usePaymentMethods', () => ({
  usePaymentMethods: () => [
    {id: 1, name: 'Efectivo'},
    {id: 13, name: 'Nequi'},
  ],
}));
jest.mock('@react-navigation/native', () => ({useNavigation: () => ({goBack: mockGoBack})}));

const getContacts = jest.spyOn(apiContactsRepository, 'getContacts');
const getEmployees = jest.spyOn(storeEmployeesRepository, 'getStoreEmployees');

const contacts = ['Marta Ruiz', 'Mario Paz', 'Óscar Gil'].map((name, index) => ({id: `c${index}`, name, phone: '300'}));

const filters = useMovementsFiltersStore.getState;
const button = (name: string | RegExp) => screen.getByRole('button', {name});
const press = (name: string | RegExp) => fireEvent.press(button(name));
const tick = async (name: string) => fireEvent.press(await screen.findByRole('checkbox', {name}));
const search = (text: string) => fireEvent.changeText(screen.getByLabelText('Buscar'), text);

beforeEach(() => {
  act(() => filters().resetFilters());
  Object.assign(mockSession, {userType: 1});
  mockStoreType.isRestaurant = false;
  getContacts.mockReset().mockResolvedValue(contacts as StoreContact[]);
});

it('filters by payment methods at once, until they are pressed again or all filters are cleared', () => {
  renderMovements(<FiltersPage />);
  expect(button('Filtrar')).toBeDisabled();

  for (const name of ['Nequi', 'Efectivo']) fireEvent.press(screen.getByRole('checkbox', {name}));
  expect(filters().paymentsFilter).toEqual([{id: '13'}, {id: '1'}]);
  fireEvent.press(screen.getByRole('checkbox', {name: 'Nequi', checked: true}));
  expect(filters().paymentsFilter).toEqual([{id: '1'}]);

  press('Filtrar');
  expect(mockGoBack).toHaveBeenCalledTimes(1);
  press('Limpiar filtros');
  expect(screen.queryByRole('checkbox', {checked: true})).toBeNull();
  expect(button('Filtrar')).toBeDisabled();
});

it('takes over the people that are confirmed, also those that the search hides', async () => {
  renderMovements(<FiltersPage />);
  press('Clientes');
  await tick('Óscar Gil');
  search('MAR');
  expect(screen.queryByText('Óscar Gil')).toBeNull();
  await tick('Mario Paz');
  expect(filters().clientsFilter).toEqual([]);
  press('Confirmar');
  expect(filters().clientsFilter).toEqual([{id: 'c2'}, {id: 'c1'}]);
  expect(within(button(/^Clientes/)).getByText('2 seleccionados')).toBeTruthy();
});

it('starts each choice from the filters, drops one that is closed, and takes over one that was emptied', async () => {
  filters().setProvidersFilter([{id: 'c0'}]);
  renderMovements(<FiltersPage />);
  expect(within(button(/^Proveedores/)).getByText('1 seleccionado')).toBeTruthy();

  press(/^Proveedores/);
  await tick('Mario Paz');
  press('Cerrar');
  expect(filters().providersFilter).toEqual([{id: 'c0'}]);

  press(/^Proveedores/);
  expect(screen.getByRole('checkbox', {name: 'Mario Paz', checked: false})).toBeTruthy();
  fireEvent.press(screen.getByRole('checkbox', {name: 'Marta Ruiz', checked: true}));
  press('Confirmar');
  expect(filters().providersFilter).toEqual([]);

  press('Proveedores');
  expect(button('Confirmar')).toBeDisabled();
});

it.each([
  {isRestaurant: false, details: ['+571', 'Administrador', 'Vendedor', 'Cocinero']},
  {isRestaurant: true, details: ['+571', 'Administrador', 'Mesero', '+574']},
])('lists who works in the store (a restaurant: $isRestaurant)', async ({isRestaurant, details}) => {
  mockStoreType.isRestaurant = isRestaurant;
  const employee = {permissions: [], enabled: true};
  getEmployees.mockResolvedValue([
    {...employee, id: 'e1', userId: 'u1', name: 'Ana', phone: '+571', role: 1},
    {...employee, id: 'e2', userId: 'u2', name: 'Eva', phone: '+572', role: 2},
    {...employee, id: 'e3', name: 'Luis', phone: '+573', role: 4},
    {...employee, id: 'e4', userId: 'u4', name: 'Noé', phone: '+574', role: 6},
    {...employee, id: 'e5', userId: 'u5', name: 'Pía', phone: '+575', role: 4, enabled: false},
  ]);
  renderMovements(<FiltersPage />);
  press('Empleados');

  for (const name of ['Ana', 'Luis']) await tick(name);
  for (const detail of details) expect(screen.getByText(detail)).toBeTruthy();
  expect(screen.queryByText('Pía')).toBeNull();
  press('Confirmar');
  expect(filters().employeesFilter).toEqual([{id: 'u1'}, {id: 'e3'}]);
});

it('tells a list that is loading, one that failed and one without a match apart', async () => {
  getContacts.mockRejectedValueOnce(new Error('No connection'));
  renderMovements(<FiltersPage />);
  press('Clientes');
  expect(screen.getByTestId('loading-spinner')).toBeTruthy();

  fireEvent.press(await screen.findByRole('button', {name: 'Intentar de nuevo'}));
  await screen.findByText('Marta Ruiz');
  search('Zoe');
  expect(screen.getByText('No encontramos resultados')).toBeTruthy();
});

it('offers a seller no other employees, and nobody a change while offline', () => {
  mockSession.userType = 4;
  filters().setPaymentsFilter([{id: '1'}]);
  renderMovements(<FiltersPage />, {isConnected: false});

  expect(screen.queryByText('Empleados')).toBeNull();
  const controls = [...screen.getAllByRole('checkbox'), ...screen.getAllByRole('button')];
  expect(controls).toHaveLength(6);
  for (const control of controls) expect(control).toBeDisabled();
});

it('names the filters in use in a fixed order and clears them together', () => {
  renderMovements(<SelectedFilters />);
  expect(screen.toJSON()).toBeNull();

  act(() => filters().setProvidersFilter([{id: 'c0'}]));
  act(() => filters().setEmployeesFilter([{id: 'u1'}]));
  act(() => filters().setPaymentsFilter([{id: '1'}]));
  act(() => filters().setClientsFilter([{id: 'c1'}]));
  expect(screen.getByText('Filtrado por: Clientes, Métodos de pago, Empleados, Proveedores')).toBeTruthy();

  press('Limpiar filtros');
  expect(screen.toJSON()).toBeNull();
  expect(filters()).toMatchObject({clientsFilter: [], paymentsFilter: [], employeesFilter: [], providersFilter: []});
});
