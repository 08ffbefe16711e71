import {act, fireEvent, screen, within} from '@testing-library/react-native';
import {apiContactsRepository} from '@/modules/Contact/repositories/apiContactsRepository';
import type {StoreContact} from '@/modules/Contact/types';
import {ROLE} from '@/modules/core/tables/roles';
import {storeEmployeesRepository} from '@/modules/Employees/repositories/storeEmployeesRepository';
import {SelectedFilters} from '@/modules/Movements/screens/Balance/SelectedFilters';
import {useMovementsFiltersStore} from '@/modules/Movements/stores/useMovementsFiltersStore';
import {currentRoute, openShop, renderInApp, type Shop} from '@/testing/renderInApp';

let shop: Shop;

beforeAll(async () => {
  shop = await openShop();
});

const openFilters = (options?: object) => renderInApp('filtersV2', undefined, {shop, ...options});

const getContacts = jest.spyOn(apiContactsRepository, 'getContacts');
const getEmployees = jest.spyOn(storeEmployeesRepository, 'getStoreEmployees');

const contacts = ['Marta Ruiz', 'Mario Paz', 'Óscar Gil'].map((name, index) => ({id: `c${index}`, name, phone: '300'}));

const filters = useMovementsFiltersStore.getState;
const button = (name: string | RegExp) => screen.getByRole('button', {name});
const press = (name: string | RegExp) => fireEvent.press(button(name));
const tick = async (name: string) => fireEvent.press(await screen.findByRole('checkbox', {name}));
const search = (text: string) => fireEvent.changeText(screen.getByLabelText('Buscar'), text);

beforeEach(() => {
  filters().resetFilters();
  getContacts.mockReset().mockResolvedValue(contacts as StoreContact[]);
});

it('filters by payment methods at once, until they are pressed again or all filters are cleared', async () => {
  await openFilters();
  expect(button('Filtrar')).toBeDisabled();

  for (const name of ['Nequi', 'Efectivo']) fireEvent.press(screen.getByRole('checkbox', {name}));
  expect(filters().paymentsFilter).toEqual([{id: '13'}, {id: '1'}]);
  fireEvent.press(screen.getByRole('checkbox', {name: 'Nequi', checked: true}));
  expect(filters().paymentsFilter).toEqual([{id: '1'}]);

  press('Limpiar filtros');
  expect(screen.queryByRole('checkbox', {checked: true})).toBeNull();
  expect(button('Filtrar')).toBeDisabled();

  fireEvent.press(screen.getByRole('checkbox', {name: 'Nequi'}));
  press('Filtrar');
  expect(currentRoute()?.name).toBe('Home');
});

it('takes over the people that are confirmed, also those that the search hides', async () => {
  await openFilters();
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
  await openFilters();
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
  const restaurant = isRestaurant ? await openShop({type: 'restaurant'}) : shop;
  const employee = {permissions: [], enabled: true};
  getEmployees.mockResolvedValue([
    {...employee, id: 'e1', userId: 'u1', name: 'Ana', phone: '+571', role: 1},
    {...employee, id: 'e2', userId: 'u2', name: 'Eva', phone: '+572', role: 2},
    {...employee, id: 'e3', name: 'Luis', phone: '+573', role: 4},
    {...employee, id: 'e4', userId: 'u4', name: 'Noé', phone: '+574', role: 6},
    {...employee, id: 'e5', userId: 'u5', name: 'Pía', phone: '+575', role: 4, enabled: false},
  ]);
  await openFilters({shop: restaurant});
  press('Empleados');

  for (const name of ['Ana', 'Luis']) await tick(name);
  for (const detail of details) expect(screen.getByText(detail)).toBeTruthy();
  expect(screen.queryByText('Pía')).toBeNull();
  press('Confirmar');
  expect(filters().employeesFilter).toEqual([{id: 'u1'}, {id: 'e3'}]);
});

it('tells a list that is loading, one that failed and one without a match apart', async () => {
  // The first try and three more.
  for (let count = 0; count < 4; count++) getContacts.mockRejectedValueOnce(new Error('No connection'));
  await openFilters();
  press('Clientes');
  expect(screen.getByTestId('loading-spinner')).toBeTruthy();

  fireEvent.press(await screen.findByRole('button', {name: 'Intentar de nuevo'}));
  await screen.findByText('Marta Ruiz');
  search('Zoe');
  expect(screen.getByText('No encontramos resultados')).toBeTruthy();
});

it('offers a seller no other employees, and nobody a change while offline', async () => {
  filters().setPaymentsFilter([{id: '1'}]);
  await openFilters({session: {userType: ROLE.EMPLOYEE_LIMITED}, isConnected: false});

  expect(screen.queryByText('Empleados')).toBeNull();
  const back = button('Atrás');
  const controls = [...screen.getAllByRole('checkbox'), ...screen.getAllByRole('button')];
  expect(controls).toHaveLength(8);
  for (const control of controls) if (control !== back) expect(control).toBeDisabled();
});

it('names the filters in use in a fixed order and clears them together', async () => {
  await renderInApp(<SelectedFilters />, {shop});
  const isNothingNamed = () => screen.queryByText(/^Filtrado por/) === null;
  expect(isNothingNamed()).toBe(true);

  act(() => filters().setProvidersFilter([{id: 'c0'}]));
  act(() => filters().setEmployeesFilter([{id: 'u1'}]));
  act(() => filters().setPaymentsFilter([{id: '1'}]));
  act(() => filters().setClientsFilter([{id: 'c1'}]));
  expect(screen.getByText('Filtrado por: Clientes, Métodos de pago, Empleados, Proveedores')).toBeTruthy();

  press('Limpiar filtros');
  expect(isNothingNamed()).toBe(true);
  expect(filters()).toMatchObject({clientsFilter: [], paymentsFilter: [], employeesFilter: [], providersFilter: []});
});
