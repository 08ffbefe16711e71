import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import type {Store} from '@/modules/core/stores/Store';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {ROLE} from '@/modules/core/tables/roles';
import {useToastStore} from '@/modules/core/toast/useToast';
import {useInventoryStore} from '@/modules/Inventory/stores/useInventoryStore';
import {useMovementsFiltersStore} from '@/modules/Movements/stores/useMovementsFiltersStore';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {photos} from '@/platform/photos';
import {
  answerWith,
  currentRoute,
  currentSession,
  expectToast,
  failRequests,
  openShop,
  press,
  renderInApp,
  setConnected,
  settle,
  type Shop,
} from '@/testing/renderInApp';

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const findEnabled = (name: string) => waitFor(() => expect(screen.getByRole('button', {name})).toBeEnabled());

const readStores = async (shop: Shop) => (await shop.get(`/core/users/${shop.userId}/stores`)).body as Store[];
const openSecondStore = async (shop: Shop, name = 'Café Luna') =>
  (await shop.post('/core/stores/stores/create-store', {name, countryId: 1})).body.store as Store;

/** The session starts again, in the store that was chosen. */
async function expectToOpen(storeId: string) {
  await waitFor(() => expect(currentSession()).toMatchObject({store: null, stores: null}));
  expect(await keyValueStorage.getItem('@SelectedStore')).toBe(storeId);
}

const NAME = 'Nombre del negocio';
const PHONE = 'Número de celular';
const FAILED = 'Algo salió mal. Vuelve a intentarlo en unos minutos.';

describe('a new store', () => {
  it('is created once with what was typed last, though the first answer was lost', async () => {
    const shop = await openShop();
    await renderInApp('NewStore', undefined, {shop});
    type(NAME, 'Café');
    type(PHONE, '3001112233');
    fireEvent.press(screen.getByTestId('storeType-input-button'));
    fireEvent.press(await screen.findByText('Licorería'));
    press('Continuar');
    await findEnabled('Guardar');

    failRequests({method: 'POST', path: '/core/stores', status: 'drop', afterwards: true, times: 3});
    press('Guardar');
    await expectToast(FAILED);

    type(NAME, 'Café Luna');
    await findEnabled('Guardar');
    press('Guardar');
    press('Guardar');
    await waitFor(() => expect(currentSession().store).toBeNull());

    const [, created, ...others] = await readStores(shop);
    expect(created).toMatchObject({name: 'Café Luna', phone: '3001112233', countryId: 1});
    expect(others).toEqual([]);
    await expectToOpen(created!.id);
  });
});

describe('the form of a store', () => {
  it.each(['NewStore', 'EditStore'] as const)('%s is not left by mistake', async (name) => {
    await renderInApp(name, undefined, {shop: await openShop()});
    await screen.findByLabelText(NAME);
    act(() => navigationRef.goBack());
    expect(currentRoute()?.name).toBe('Home');

    act(() => navigationRef.navigate(name));
    await screen.findByLabelText(NAME);
    await act(async () => type('Ciudad', 'Cali'));
    act(() => navigationRef.goBack());
    fireEvent.press(await screen.findByText('Salir sin guardar'));
    expect(currentRoute()?.name).toBe('Home');
  });

  it('says at once what is wrong with what is stored, and saves what is put right', async () => {
    const shop = await openShop({name: 'Tienda Sol'});
    await shop.put('/orchestrator/store/update', [
      {id: shop.store.id, phone: '+57300', document: '12', url_name: 'sol'},
    ]);
    await renderInApp('EditStore', undefined, {shop});
    expect(await screen.findByText('El número de teléfono solo debe contener números')).toBeVisible();

    type(PHONE, '300');
    type('Documento', '12a-3.4');
    await findEnabled('Guardar');
    press('Guardar');
    await expectToast('Información actualizada con éxito.');
    expect(await readStores(shop)).toMatchObject([{phone: '300', document: '12-34', urlName: 'sol'}]);
    expect(currentRoute()?.name).toBe('Home');
  });

  it('takes the letters of a tax id where there are some', async () => {
    const shop = await openShop({countryId: COUNTRIES.MÉXICO});
    await shop.put('/orchestrator/store/update', [{id: shop.store.id, phone: '5512345678'}]);
    await renderInApp('EditStore', undefined, {shop});
    type('Documento', 'Ñ&X 010101-000');
    await findEnabled('Guardar');
    press('Guardar');
    await expectToast('Información actualizada con éxito.');
    expect(await readStores(shop)).toMatchObject([{document: 'Ñ&X010101-000'}]);
  });

  it('saves only what was changed, and offers the number of the account to a store without one', async () => {
    const shop = await openShop();
    const change = (changes: object) => shop.put('/orchestrator/store/update', [{id: shop.store.id, ...changes}]);
    await change({city: 'Cali', phone: ''});
    await renderInApp('EditStore', undefined, {shop});
    await waitFor(() => expect(screen.getByLabelText('Ciudad')).toHaveProp('value', 'Cali'));
    type('Dirección', 'Calle 5');
    await findEnabled('Guardar');

    failRequests({path: '/orchestrator/store/update', status: 'drop', afterwards: true, times: 3});
    press('Guardar');
    await expectToast(FAILED);
    await change({city: 'Palmira'});

    type('Dirección', '');
    type('Correo', 'sol@example.com');
    await findEnabled('Guardar');
    press('Guardar');
    await expectToast('Información actualizada con éxito.');
    const [store] = await readStores(shop);
    expect(store).toMatchObject({address: '', city: 'Palmira', email: 'sol@example.com'});
    expect(currentSession().user?.phone).toBe(`+57${store!.phone}`);
  });

  it('can take back what was stored without an answer', async () => {
    const shop = await openShop({name: 'Tienda Sol'});
    await renderInApp('EditStore', undefined, {shop});
    await screen.findByDisplayValue('Tienda Sol');
    type(NAME, 'Tienda Luna');
    await findEnabled('Guardar');
    failRequests({path: '/orchestrator/store/update', status: 'drop', afterwards: true, times: 3});
    press('Guardar');
    await expectToast(FAILED);
    await settle();

    type(NAME, 'Tienda Sol');
    await findEnabled('Guardar');
    press('Guardar');
    await expectToast('Información actualizada con éxito.');
    expect(await readStores(shop)).toMatchObject([{name: 'Tienda Sol'}]);
  });

  it('keeps the stored picture and the chosen one when that cannot be uploaded', async () => {
    const shop = await openShop();
    const stored = {id: shop.store.id, phone: '300', image_url: 'http://localhost:8080/old.png'};
    await shop.put('/orchestrator/store/update', [stored]);
    jest
      .spyOn(photos, 'pick')
      .mockResolvedValue({uri: 'data:image/png;base64,AA==', type: 'image/png', fileName: 'new.png'});
    await renderInApp('EditStore', undefined, {shop});
    press('Cargar imagen');
    fireEvent.press(await screen.findByText('Seleccionar de la galería'));
    type('Ciudad', 'Cali');
    await findEnabled('Guardar');

    const failed = Array(3).fill({status: 503});
    answerWith({'POST /core/assets/upload': [...failed, {data: {url: 'http://localhost:8080/new.png'}}]});
    press('Guardar');
    await waitFor(() => expect(useToastStore.getState().toast.description).toMatch('No pudimos guardar la imagen'));
    expect(await readStores(shop)).toMatchObject([{city: 'Cali', imageUrl: stored.image_url}]);

    await findEnabled('Guardar');
    press('Guardar');
    await waitFor(() => expect(currentRoute()?.name).toBe('Home'));
    expect((await readStores(shop))[0]!.imageUrl).toMatch('new.png');
  });

  it.each([
    {permissions: ['SHOW_BUSINESS_INFO'], canSave: true},
    {permissions: [], canSave: false},
  ])(
    'offers those who work in the store with the rights $permissions what they may do',
    async ({permissions, canSave}) => {
      const shop = await (await openShop()).hire(ROLE.ADMIN);
      await renderInApp('EditStore', undefined, {shop, session: {permissions}});
      expect(screen.queryAllByText('Guardar')).toHaveLength(canSave ? 1 : 0);
      expect(screen.queryByText('Borrar negocio')).toBeNull();
      expect(screen.queryAllByText(/^No tienes permisos/)).toHaveLength(canSave ? 0 : 1);
    },
  );

  it('names a kind of business that is no longer offered', async () => {
    const shop = await openShop();
    await shop.put('/orchestrator/store/update', [{id: shop.store.id, phone: '300', store_type_id: 1}]);
    await renderInApp('EditStore', undefined, {shop});
    expect(screen.getByText('Supermercado o tienda de conveniencia')).toBeVisible();
    type('Ciudad', 'Cali');
    await findEnabled('Guardar');
  });
});

describe('a deleted store', () => {
  it.each([{isGoneAlready: false}, {isGoneAlready: true}])(
    'leads to the busiest of the others (gone already: $isGoneAlready)',
    async ({isGoneAlready}) => {
      const shop = await openShop();
      const [, luna] = [await openSecondStore(shop, 'Quieta'), await openSecondStore(shop)];
      const sale = {transactionTypeId: 1, transactionStatusId: 1, paymentTypeId: 1, value: 5, date: Date.now()};
      await shop.post('/core/transactions', {transaction: {...sale, storeId: luna.id}});
      if (isGoneAlready) await shop.delete('/orchestrator/store/delete', [shop.store.id]);

      await renderInApp('DeleteStore', {store: shop.store}, {shop});
      press('Eliminar negocio');
      press('Eliminar negocio');
      await expectToast('Negocio eliminado con éxito.');
      await expectToOpen(luna.id);
      expect((await readStores(shop)).map(({name}) => name)).toEqual(['Quieta', 'Café Luna']);
    },
  );

  it('stays when the back end refuses', async () => {
    const shop = await openShop();
    failRequests({path: '/orchestrator/store/delete', status: 400});
    await renderInApp('DeleteStore', {store: shop.store}, {shop});
    press('Eliminar negocio');
    await expectToast(FAILED);
    expect(currentRoute()?.name).toBe('Home');
    expect(currentSession().store).toEqual(shop.store);
  });
});

describe('the list of stores', () => {
  it('leads to another store, where nothing of this one is left', async () => {
    const shop = await openShop();
    const luna = await openSecondStore(shop);
    useInventoryStore.getState().setSearch('arroz');
    useMovementsFiltersStore.getState().setPaymentsFilter([{id: '1'}]);
    await renderInApp('StoreSelectModal', undefined, {shop});
    press(/^Café Luna/);
    await expectToOpen(luna.id);
    expect(useInventoryStore.getState().search).toBeUndefined();
    expect(useMovementsFiltersStore.getState().paymentsFilter).toEqual([]);
  });

  it('leads out of a store that was deleted on another phone', async () => {
    const shop = await openShop();
    const luna = await openSecondStore(shop);
    await shop.delete('/orchestrator/store/delete', [shop.store.id]);
    await renderInApp('StoreSelectModal', undefined, {shop});
    await waitFor(() => expect(currentSession().store).toBeNull());
    expect((await readStores(shop)).map(({id}) => id)).toEqual([luna.id]);
  });

  it('leaves nobody outside while there is no connection', async () => {
    const shop = await openShop();
    await openSecondStore(shop);
    await renderInApp('StoreSelectModal', undefined, {shop});
    act(() => setConnected(false));
    press(/^Café Luna/);
    await expectToast('Estás offline. Conéctate a Internet para poder acceder a esta función');
    expect(currentSession().store).toEqual(shop.store);
  });
});
