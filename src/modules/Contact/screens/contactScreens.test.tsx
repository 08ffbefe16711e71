import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {transactionStore} from '@/modules/Cart/transactionStore';
import type {StoreContact} from '@/modules/Contact/types';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {queryClient} from '@/modules/core/query/queryClient';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {ROLE} from '@/modules/core/tables/roles';
import {useToastStore} from '@/modules/core/toast/useToast';
import {contacts as contactBook} from '@/platform/contacts';
import {fileSharing} from '@/platform/fileSharing';
import {
  expectRoute,
  expectToast,
  failRequests,
  openShop,
  press,
  pressEnabled,
  renderInApp,
  server,
  settle,
  type Shop,
} from '@/testing/renderInApp';

jest.mock('@/platform/contacts', () => ({
  contacts: {askForAccess: jest.fn(async () => 'granted'), getAll: jest.fn(async () => [])},
}));

const CLIENT = {contact_type_id: 1};
const SUPPLIER = {contact_type_id: 2};

jest.mock('@/platform/viewCapture', () => ({viewCapture: {capture: async () => 'card.png'}}));
jest.mock('@/platform/fileSharing', () => ({fileSharing: {share: jest.fn(async () => ({success: true}))}}));

beforeEach(() => jest.clearAllMocks());

type OpenShop = Awaited<ReturnType<typeof openShop>>;

const readContacts = async (shop: OpenShop) =>
  (await shop.get(`/core/contacts/${shop.store.id}`)).body as StoreContact[];

async function store(shop: OpenShop, contact: Partial<StoreContact>) {
  const body = {phone: '300', countryId: 1, contactTypeId: 1, originId: 1, ...contact};
  return (await shop.post(`/core/contacts/${shop.store.id}`, body)).body[0] as StoreContact;
}

const findButton = (name: string | RegExp) => screen.findByRole('button', {name});
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

const NAME = 'Nombre';
const PHONE = 'Número de celular de tu cliente';

describe('the list', () => {
  it('finds by name, and tells no match from an empty list', async () => {
    const shop = await openShop();
    await store(shop, {name: 'Marta Gómez'});
    await store(shop, {name: 'Luis Paz', phone: '301'});
    await renderInApp('ContactV2', CLIENT, {shop});
    expect(screen.getByText('2 agregados')).toBeVisible();

    act(() => navigationRef.setParams({topbarSearch: 'GÓM'} as never));
    expect(screen.getByText('1 agregado')).toBeVisible();
    expect(screen.queryByText('Luis Paz')).toBeNull();

    act(() => navigationRef.setParams({topbarSearch: '300'} as never));
    expect(screen.getByText('No se encontraron resultados')).toBeVisible();
  });

  it.each([
    {params: CLIENT, shown: '0 agregados'},
    {params: SUPPLIER, shown: 'Aún no tienes proveedores'},
  ])('shows "$shown" only once the answer is there', async ({params, shown}) => {
    const shop = await openShop();
    failRequests({path: '/core/contacts', status: 503});
    await renderInApp('ContactV2', params, {shop});
    expect(screen.queryByText(shown)).toBeNull();

    server.backend.switches.restore();
    press('Intentar de nuevo');
    expect(await screen.findByText(shown)).toBeVisible();
  });
});

describe('a new contact', () => {
  async function openForm(shop: OpenShop) {
    await renderInApp('ContactV2', CLIENT, {shop});
    press('Agregar cliente');
    fireEvent.press(await screen.findByTestId('add-contact-button'));
    await screen.findByLabelText(NAME);
  }

  it('is stored once with what was typed last here and elsewhere, though the first answer was lost', async () => {
    const shop = await openShop();
    await openForm(shop);
    expect(screen.getByRole('button', {name: 'Crear cliente'})).toBeDisabled();

    type(NAME, ' Marta ');
    type(PHONE, '3001');
    await waitFor(() => expect(screen.getByRole('button', {name: 'Crear cliente'})).toBeEnabled());
    failRequests({method: 'POST', path: '/core/contacts', status: 'drop', afterwards: true, times: 3});
    press('Crear cliente');
    await expectToast('Error al crear el cliente');

    const [{id}] = (await readContacts(shop)) as [StoreContact];
    await shop.patch(`/core/contacts/${shop.store.id}/${id}`, {name: 'Marta Ruiz', contactTypeId: 1});
    type(PHONE, '3002');
    await waitFor(() => expect(screen.getByRole('button', {name: 'Crear cliente'})).toBeEnabled());
    press('Crear cliente');
    press('Crear cliente');
    await expectToast('Cliente creado exitosamente');
    await expectRoute('ContactV2');

    const stored = await readContacts(shop);
    expect(stored).toMatchObject([{name: 'Marta Ruiz', phone: '3002', countryId: 1, contactTypeId: 1, document: null}]);
    expect(transactionStore.getState().contact).toMatchObject({id: stored[0]!.id, name: 'Marta'});
  });

  it('closes no screen that was opened while it was being saved', async () => {
    const shop = await openShop();
    await openForm(shop);
    type(NAME, 'Marta');
    type(PHONE, '3001');
    await waitFor(() => expect(screen.getByRole('button', {name: 'Crear cliente'})).toBeEnabled());
    press('Crear cliente');
    act(() => navigationRef.navigate('ImportContactV2', CLIENT));
    await expectToast('Cliente creado exitosamente');
    expect(navigationRef.getCurrentRoute()?.name).toBe('ImportContactV2');

    act(() => navigationRef.goBack());
    expect(await screen.findByLabelText(NAME)).toHaveProp('value', '');
  });

  it('keeps the form when the name is taken, by a supplier too', async () => {
    const shop = await openShop();
    await store(shop, {name: 'Marta', contactTypeId: 2});
    await openForm(shop);
    type(NAME, 'marta');
    type(PHONE, '3001');
    await waitFor(() => expect(screen.getByRole('button', {name: 'Crear cliente'})).toBeEnabled());
    press('Crear cliente');
    await expectToast('Ya existe un cliente o proveedor con este nombre o número de teléfono');
    expect(screen.getByLabelText(NAME)).toHaveProp('value', 'marta');
  });

  it("starts with the store's country, and loses a document that another country lacks", async () => {
    const shop = await openShop({countryId: COUNTRIES.BRASIL});
    await renderInApp('AddContactV2', CLIENT, {shop});
    press('Tipo de documento');
    fireEvent.press(screen.getByRole('radio', {name: 'CPF'}));
    expect(screen.getByText('CPF')).toBeVisible();

    press('Brasil +55');
    press('Colombia +57');
    press('Colombia +57');
    press('Brasil +55');
    expect(screen.queryByText('CPF')).toBeNull();
  });
});

describe('a stored contact', () => {
  const openDetail = async (shop: Shop, name: string) => {
    await renderInApp('ContactV2', CLIENT, {shop});
    press(new RegExp(name));
    await findButton('Editar');
  };

  async function sellOnCredit(shop: OpenShop, contactId: string, value: number, date = Date.now()) {
    const sale = {transactionTypeId: 1, transactionStatusId: 2, paymentTypeId: 6, description: 'Mercado'};
    const transaction = {...sale, value, contactId, date, storeId: shop.store.id};
    return (await shop.post('/core/transactions', {transaction})).body.id as string;
  }

  it('owes all its debts, also those that are not loaded yet, less what was paid', async () => {
    const shop = await openShop();
    const marta = await store(shop, {name: 'Marta'});
    const firstDay = Date.UTC(2026, 1, 3, 12);
    const debts = await Promise.all(
      Array.from({length: 21}, (_, day) => sellOnCredit(shop, marta.id, 100.1, firstDay + day * 86_400_000)),
    );
    const payment = {id: debts[0], transactionId: debts[0], value: 30.3, date: Date.now(), paymentTypeId: 1};
    const settled = await sellOnCredit(shop, marta.id, 500, firstDay);
    const settlement = {...payment, id: settled, transactionId: settled, value: 500};
    await shop.post(
      '/core/payments',
      [payment, settlement].map((paid) => ({...paid, userId: shop.userId, description: ''})),
    );
    await openDetail(shop, 'Marta');
    expect(await screen.findByText('$2.071,8')).toBeVisible();
    expect(screen.getByText('21')).toBeVisible();

    press('Enviar recordatorio de pago');
    await expectRoute('ReminderBottomSheet');
    expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
      contactName: 'Marta',
      totalTransactions: 2602.1,
      totalPayments: 530.3,
      paymentsNumber: 21,
    });
    expect(await screen.findByText('Tienes 21 pagos pendientes desde el día 03 feb 2026.')).toBeOnTheScreen();
    for (const sum of ['$2.102,1', '$30,3']) expect(await screen.findByText(sum)).toBeOnTheScreen();

    press('Enviar recordatorio');
    await waitFor(() => expect(fileSharing.share).toHaveBeenCalled());
    const {url, message} = jest.mocked(fileSharing.share).mock.calls[0]![0];
    expect(await url).toBe('card.png');
    expect(message).toMatch(/Hola Marta,[^]*pago pendiente de \n\*\$2\.071,8\* con/);
  });

  it('counts as free of debts only once the balance says so', async () => {
    const shop = await openShop();
    await store(shop, {name: 'Marta'});
    failRequests({path: '/core/balance', status: 503});
    await openDetail(shop, 'Marta');
    expect(await findButton('Intentar de nuevo')).toBeVisible();
    expect(screen.queryByText('Este cliente no tiene deudas pendientes.')).toBeNull();

    server.backend.switches.restore();
    press('Intentar de nuevo');
    expect(await screen.findByText('Este cliente no tiene deudas pendientes.')).toBeVisible();
  });

  it('is changed without bringing back what another phone has changed since', async () => {
    const shop = await openShop();
    const marta = await store(shop, {name: 'Marta', documentTypeId: 1, document: '1', comments: 'Paga los lunes'});
    await openDetail(shop, 'Marta');
    press('Editar');
    expect(await screen.findByLabelText(NAME)).toHaveProp('value', 'Marta');

    expect(screen.getByText('Cédula de Ciudadanía')).toBeVisible();
    const elsewhere = {...marta, documentTypeId: null, document: '2'};
    await shop.patch(`/core/contacts/${shop.store.id}/${marta.id}`, elsewhere);
    type(NAME, 'Marta Gómez');
    await act(() => queryClient.invalidateQueries({queryKey: ['clients']}));
    await waitFor(() => expect(screen.getByLabelText('Número de documento')).toHaveProp('value', '2'));
    expect(screen.queryByText('Cédula de Ciudadanía')).toBeNull();
    await pressEnabled('Guardar cambios');
    await expectToast('Cambios guardados con éxito');
    await expectRoute('ContactV2');
    expect(await readContacts(shop)).toMatchObject([
      {id: marta.id, name: 'Marta Gómez', document: '2', comments: 'Paga los lunes'},
    ]);
  });

  it('says so when somebody else has deleted it', async () => {
    const shop = await openShop();
    const marta = await store(shop, {name: 'Marta'});
    await openDetail(shop, 'Marta');
    press('Editar');
    await screen.findByLabelText(NAME);
    // What still loads would tell of it before the form does.
    await settle();
    await shop.delete(`/core/contacts/${shop.store.id}/${marta.id}`);
    await pressEnabled('Guardar cambios');
    expect(await screen.findByText('Este cliente ya no está en tu lista')).toBeVisible();
  });

  it('says which fields it lacks', async () => {
    const shop = await openShop();
    const {id} = await store(shop, {name: 'Marta', phone: ''});
    await renderInApp('EditContactV2', {...CLIENT, contactId: id}, {shop});
    expect(await screen.findByText('Este campo es obligatorio')).toBeVisible();
    expect(screen.getByRole('button', {name: 'Guardar cambios'})).toBeDisabled();
  });

  it("isn't changed or deleted by who may not", async () => {
    const shop = await openShop();
    await store(shop, {name: 'Marta'});
    await openDetail(await shop.hire(ROLE.EMPLOYEE_LIMITED), 'Marta');
    for (const action of ['Editar', 'Eliminar']) {
      act(() => useToastStore.getState().hideToast());
      press(action);
      await expectToast('No tienes permisos para realizar esta acción');
      expect(navigationRef.getCurrentRoute()?.name).toBe('ContactDetailV2');
    }
  });

  it.each([
    {from: 'its page', open: () => {}, ask: 'Eliminar'},
    {from: 'its form', open: () => press('Editar'), ask: 'Eliminar cliente'},
  ])('is deleted from $from, which leads back to the list', async ({open, ask}) => {
    const shop = await openShop();
    await store(shop, {name: 'Marta'});
    await openDetail(shop, 'Marta');
    open();
    fireEvent.press(await findButton(ask));
    await findButton('Sí, eliminar');
    failRequests({method: 'DELETE', path: '/core/contacts', status: 503, times: 3});
    press('Sí, eliminar');
    await expectToast('Ocurrió un error');
    await expectRoute('DeleteContactBottomSheetV2');

    await waitFor(() => expect(screen.getByRole('button', {name: 'Sí, eliminar'})).toBeEnabled());
    press('Sí, eliminar');
    await expectToast('Cliente eliminado exitosamente');
    await expectRoute('ContactV2');
    expect(await screen.findByText('0 agregados')).toBeVisible();
  });
});

describe("the phone's contacts", () => {
  const entry = (id: string, ...phoneNumbers: string[]) => ({id, displayName: id, phoneNumbers});
  const open = (shop: OpenShop) => renderInApp('ImportContactV2', CLIENT, {shop});

  it('are added with one press, by their number when they have no name, and say so when the store has them', async () => {
    const shop = await openShop();
    await store(shop, {name: 'Marta', phone: '3001'});
    await store(shop, {name: 'Sin número', phone: ''});
    jest
      .mocked(contactBook.getAll)
      .mockResolvedValueOnce([
        {id: 'nameless', phoneNumbers: ['30 02', '9']},
        entry('Marta T.', '+57 30-01'),
        entry('Zoe'),
      ]);
    await open(shop);
    expect(screen.getAllByRole('button', {name: /^Agregar /}).map((button) => button.props.accessibilityLabel)).toEqual(
      ['Agregar 3002', 'Agregar Zoe'],
    );

    press('Agregar 3002');
    press('Agregar Zoe');
    await expectToast('Cliente creado exitosamente');
    expect(await findButton('Agregado 3002')).toBeVisible();
    const names = (await readContacts(shop)).map(({name, phone}) => [name, phone]);
    expect(names).toEqual([
      ['3002', '3002'],
      ['Marta', '3001'],
      ['Sin número', ''],
    ]);
  });

  it.each([
    {answer: 'denied' as const, canAsk: true},
    {answer: 'blocked' as const, canAsk: false},
  ])('stay unread while access is $answer', async ({answer, canAsk}) => {
    jest.mocked(contactBook.askForAccess).mockResolvedValueOnce(answer);
    await open(await openShop());
    expect(screen.queryByRole('button', {name: 'Solicitar permisos'}) !== null).toBe(canAsk);
    expect(contactBook.getAll).not.toHaveBeenCalled();
  });
});
