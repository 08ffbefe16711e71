import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {queryClient} from '@/modules/core/query/queryClient';
import {ROLE} from '@/modules/core/tables/roles';
import type {StoreEmployee} from '@/modules/Employees/types';
import {useEmployee} from '@/modules/Employees/hooks/useEmployee';
import {
  expectRoute,
  expectToast,
  failRequests,
  openShop,
  renderHookInApp,
  renderInApp,
  sentTo,
  server,
} from '@/testing/renderInApp';

type OpenShop = Awaited<ReturnType<typeof openShop>>;

let shop: OpenShop;

beforeEach(async () => {
  shop = await openShop();
});

const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', {name}));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const check = async (name: string) => fireEvent.press(await screen.findByRole('checkbox', {name}));

const MARTA = {name: 'Marta', phone: '+525512345678', role: ROLE.EMPLOYEE_LIMITED, permissions: ['SHOW_INVENTORY']};

const add = async (employee: object) =>
  (await shop.post(`/core/employees/create-employee/${shop.store.id}`, employee)).body as StoreEmployee;
const readEmployees = async () => {
  const {body} = await shop.get(`/core/employees/get-employees/${shop.store.id}?onlyEmployees=true`);
  return body.map(({employee}: {employee: StoreEmployee}) => employee) as StoreEmployee[];
};

it('adds a seller with the rights that are ticked, after a failure with all that was typed', async () => {
  await renderInApp('employees', undefined, {shop});
  expect(screen.getByText('No tienes empleados creados')).toBeVisible();
  await press('Crear empleado');
  await expectRoute('employeeDetail');
  await press('Crear empleado');
  await waitFor(() => expect(screen.getAllByText('Este campo es obligatorio')).toHaveLength(3));

  type('Nombre del empleado', 'João Gonçalves');
  type('Número de celular', '300 999 887');
  expect(await screen.findByText(/no es válido/)).toBeVisible();
  type('Número de celular', '300 999 8877');
  expect(screen.queryByText(/no es válido/)).toBeNull();
  await press('Rol');
  await press(/Vendedor/);
  await press('Inventario');
  await check('Ver inventario');
  await check('Reportes');
  await press('Modificar permisos');
  await expectRoute('employeeDetail');

  failRequests({path: '/core/employees/create', status: 400, times: 1});
  await press('Crear empleado');
  await press('Confirmar');
  await expectToast('Lo siento, tuvimos problemas con tu solicitud');
  await expectRoute('employeeDetail');

  failRequests({path: '/core/employees/create', status: 'drop', afterwards: true, times: 3});
  await press('Crear empleado');
  await press('Confirmar');
  await waitFor(() => expect(sentTo(`POST /core/employees/create-employee/${shop.store.id}`)).toHaveLength(4));
  await waitFor(() => expect(screen.getByRole('button', {name: 'Confirmar'})).toBeEnabled());
  // The first try was stored, and another phone deletes it.
  const [{id}] = (await readEmployees()) as [StoreEmployee];
  await shop.post(`/core/employees/delete-employee/${shop.store.id}`, {id});
  await press('Confirmar');
  await expectRoute('employees');

  const [employee, ...others] = await readEmployees();
  expect(others).toEqual([]);
  expect(employee).toMatchObject({name: 'João Gonçalves', phone: '+573009998877', role: ROLE.EMPLOYEE_LIMITED});
  expect(employee?.permissions).toContain('DOWNLOAD_INVENTORY_REPORT');
  expect(employee?.permissions).not.toContain('SHOW_INVENTORY');
  await waitFor(() => expect(screen.getByText('+573009998877')).toBeVisible());
});

it('changes a name without touching the number or what another phone has changed', async () => {
  const marta = await add(MARTA);
  await renderInApp('employees', undefined, {shop});
  const changeElsewhere = (permissions: string[]) =>
    shop.post(`/core/employees/update-employee/${shop.store.id}`, {...marta, role: ROLE.ADMIN, permissions});
  await changeElsewhere(['OPEN_BOX', 'SHOW_INVENTORY']);

  await press('Editar Marta');
  expect(await screen.findByDisplayValue('Administrador')).toBeVisible();
  expect(screen.getByLabelText('Número de celular')).toHaveProp('value', '5512345678');
  type('Nombre del empleado', 'Marta Gil');
  await changeElsewhere(['OPEN_BOX']);
  await press('Confirmar');
  await expectRoute('confirmEmployee');
  await press('Confirmar');
  await expectRoute('employees');

  const kept = {name: 'Marta Gil', phone: MARTA.phone, role: ROLE.ADMIN, permissions: ['OPEN_BOX']};
  expect(await readEmployees()).toMatchObject([kept]);
});

it('gives a right without bringing back one that another phone has taken away', async () => {
  const marta = await add({...MARTA, permissions: ['SHOW_INVENTORY', 'OPEN_BOX']});
  await renderInApp('employees', undefined, {shop});
  await press('Editar Marta');
  await press('Rol');
  await press(/Vendedor/);
  await press('Reportes');
  await check('Descargar reporte de inventario');
  await press('Modificar permisos');
  await shop.post(`/core/employees/update-employee/${shop.store.id}`, {...marta, permissions: ['SHOW_INVENTORY']});
  await act(() => queryClient.invalidateQueries());
  await press('Confirmar');
  await expectRoute('confirmEmployee');
  await press('Confirmar');
  await expectRoute('employees');
  expect((await readEmployees())[0]?.permissions.sort()).toEqual(['DOWNLOAD_INVENTORY_REPORT', 'SHOW_INVENTORY']);
});

it('lets nobody in with a mistyped number that was stored without an answer', async () => {
  await renderInApp('employeeDetail', undefined, {shop});
  type('Nombre del empleado', 'Rosa');
  type('Número de celular', '3009998800');
  await press('Rol');
  await press(/Vendedor/);
  await press('Cerrar');
  failRequests({path: '/core/employees/create', status: 'drop', afterwards: true, times: 3});
  await press('Crear empleado');
  await press('Confirmar');
  await expectToast('Lo siento, tuvimos problemas con tu solicitud');

  await press('Editar');
  type('Número de celular', '3009998811');
  await press('Crear empleado');
  await press('Confirmar');
  await expectRoute('employees');
  expect(await readEmployees()).toMatchObject([{phone: '+573009998811'}]);
});

it('deletes an employee once', async () => {
  await add(MARTA);
  await renderInApp('employees', undefined, {shop});
  await press('Editar Marta');
  type('Nombre del empleado', 'Marta Gil');
  await press('Eliminar empleado');
  expect(await screen.findByText('¿Estás seguro que deseas eliminar a Marta?')).toBeOnTheScreen();
  await press('Sí, eliminar');
  await press('Sí, eliminar');
  await expectRoute('employees');
  expect(await screen.findByText('No tienes empleados creados')).toBeVisible();
  expect(sentTo(`POST /core/employees/delete-employee/${shop.store.id}`)).toHaveLength(1);
});

it('asks before a chosen role is dropped, but not before an empty form is', async () => {
  await renderInApp('employeeDetail', undefined, {shop});
  await press('Atrás');
  await expectRoute('Home');
  screen.unmount();

  await renderInApp('employeeDetail', undefined, {shop});
  await press('Rol');
  await press(/Vendedor/);
  await press('Cerrar');
  await press('Atrás');
  await press('Salir sin guardar');
  await expectRoute('Home');
});

it('shows who is still there after a deletion whose answer was lost', async () => {
  await add(MARTA);
  await renderInApp('employees', undefined, {shop});
  await press('Editar Marta');
  await press('Eliminar empleado');
  failRequests({path: '/core/employees/delete-employee', status: 'drop', afterwards: true, times: 3});
  await press('Sí, eliminar');
  await expectRoute('employees');
  expect(await screen.findByText('No tienes empleados creados')).toBeVisible();
});

it('lets sellers look and administrators change all but themselves', async () => {
  await add(MARTA);
  const seller = await shop.hire(ROLE.EMPLOYEE_LIMITED);
  await renderInApp('employees', undefined, {shop: seller});
  expect(screen.getByText('Marta')).toBeVisible();
  expect(screen.queryByRole('button', {name: /Editar|Crear/})).toBeNull();
  screen.unmount();

  await renderInApp('employees', undefined, {shop: await shop.hire(ROLE.ADMIN)});
  expect(screen.getAllByRole('button', {name: /^Editar/})).toHaveLength(2);
  expect(screen.getByRole('button', {name: 'Crear empleado'})).toBeEnabled();
});

it('tells an empty team from one that could not be loaded', async () => {
  failRequests({path: '/core/employees', status: 503});
  await renderInApp('employees', undefined, {shop});
  expect(screen.queryByText('No tienes empleados creados')).toBeNull();
  server.backend.switches.restore();
  await press('Intentar de nuevo');
  expect(await screen.findByText('No tienes empleados creados')).toBeVisible();
});

it('still names who has left beside what they recorded', async () => {
  const {userId} = await shop.hire(ROLE.EMPLOYEE_LIMITED);
  const [{id}] = (await readEmployees()) as [StoreEmployee];
  await shop.post(`/core/employees/delete-employee/${shop.store.id}`, {id});
  expect(await readEmployees()).toEqual([]);

  const {result} = renderHookInApp(() => useEmployee({transactionUserId: userId}), {shop});
  await waitFor(() => expect(result.current).toBe('Luis Paz'));
});
