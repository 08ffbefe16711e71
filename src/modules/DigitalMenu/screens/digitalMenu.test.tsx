import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {getENV} from '@/modules/core/config/env';
import {useToastStore} from '@/modules/core/toast/useToast';
import {getDomainWithoutPrefix} from '@/modules/DigitalMenu/utils/menuAddress';
import {fileSharing} from '@/platform/fileSharing';
import {
  answerWith,
  currentRoute,
  currentSession,
  expectToast,
  failRequests,
  openShop,
  press,
  renderInApp,
  sentTo,
} from '@/testing/renderInApp';

type OpenShop = Awaited<ReturnType<typeof openShop>>;

const findButton = (name: string) => screen.findByRole('button', {name});

const FAILED = 'Ocurrió un error al cargar la información';

async function openShopAt(urlName: string) {
  const shop = await openShop();
  await shop.put('/orchestrator/store/update', [{id: shop.store.id, url_name: urlName}]);
  return shop;
}

describe('the way to the code', () => {
  it.each([
    {case: 'the stored address', stored: 'sol', screen: 'MenuQR', storeUrl: /\/menu\/sol$/},
    {
      case: 'the remembered address while the store cannot be read',
      remembered: 'luna',
      screen: 'MenuQR',
      storeUrl: /\/menu\/luna$/,
    },
    {case: 'the page that gives it one', screen: 'MenuLink', storeUrl: /\/menu\/$/},
  ])('leads to $case', async ({stored, remembered, screen: name, storeUrl}) => {
    const shop = stored ? await openShopAt(stored) : await openShop();
    if (remembered) failRequests({path: '/orchestrator/store/find', status: 503});
    await renderInApp('MenuConfig', undefined, {
      shop,
      session: {store: {...shop.store, urlName: remembered ?? null}},
    });
    fireEvent.press(await findButton('Compartir QR'));
    expect(currentRoute()).toMatchObject({
      name,
      params: {storeId: shop.store.id, storeUrl: expect.stringMatching(storeUrl)},
    });
  });
});

describe('the address of the menu', () => {
  const LABEL = 'Modifica y comparte tu link';
  const TAKEN = 'Esta URL ya está en uso, elige otra';

  async function openAddress(shop: OpenShop, storeUrlName = 'sol') {
    await renderInApp('MenuLink', {storeId: shop.store.id, storeUrlName, storeUrl: ''}, {shop});
  }
  const type = (slug: string) => fireEvent.changeText(screen.getByLabelText(LABEL), slug);
  const readSlug = async ({store, get}: OpenShop) =>
    (await get(`/orchestrator/store/find?ids=${store.id}`)).body[0].urlName;

  it('is none that another store has, also when it was taken since the check', async () => {
    const shop = await openShopAt('sol-1');
    await openShopAt('luna-1');
    await openAddress(shop, 'sol-1');
    expect(screen.getByRole('button', {name: 'Guardar'})).toBeDisabled();

    type('luna-1');
    press('Guardar');
    expect(await screen.findByText(TAKEN)).toBeVisible();
    expect(sentTo('PUT /orchestrator/store/update')).toEqual([]);

    type('café luna');
    press('Guardar');
    expect(await screen.findByText(/^Usa solo letras sin tilde/)).toBeVisible();

    type('luna');
    expect(screen.queryByText(TAKEN)).toBeNull();
    type('luna-1');
    answerWith({'POST /core/inventory/validate-url': [{data: {available: true}}]});
    press('Guardar');
    expect(await screen.findByText(TAKEN)).toBeVisible();
    expect(await readSlug(shop)).toBe('sol-1');
  });

  it('is the one that another phone has given the store since the page before was loaded', async () => {
    await openAddress(await openShopAt('la-nueva'), 'la-vieja');
    expect(screen.getByLabelText(LABEL)).toHaveProp('value', 'la-nueva');
  });

  it.each([
    {stored: 'sol-2', lost: 'el-sol', then: 'el-sol'},
    {stored: 'sol-8', lost: 'el-sol-8', then: 'sol-8'},
  ])('can be saved as $then after $lost was stored without an answer', async ({stored, lost, then}) => {
    const shop = await openShopAt(stored);
    await openAddress(shop, stored);
    type(lost);
    failRequests({method: 'PUT', path: '/orchestrator/store/update', status: 'drop', afterwards: true, times: 3});
    press('Guardar');
    await expectToast(FAILED);
    expect(await readSlug(shop)).toBe(lost);

    type(then);
    press('Guardar');
    await waitFor(() => expect(currentSession().store?.urlName).toBe(then));
    expect(await readSlug(shop)).toBe(then);
    await waitFor(() => expect(screen.getByRole('button', {name: 'Guardar'})).toBeDisabled());
  });

  it('says which one another phone has given the store, and gives way to the next press', async () => {
    const shop = await openShopAt('sol-6');
    await openAddress(shop, 'sol-6');
    await shop.put('/orchestrator/store/update', [{id: shop.store.id, url_name: 'la-otra'}]);
    type('la-mia');
    press('Guardar');
    await expectToast('Cambió mientras tanto');
    expect(useToastStore.getState().toast.description).toContain('la-otra');
    expect(screen.queryByText(TAKEN)).toBeNull();
    expect(await readSlug(shop)).toBe('la-otra');
    expect(currentSession().store?.urlName).toBe('la-otra');

    press('Guardar');
    await waitFor(async () => expect(await readSlug(shop)).toBe('la-mia'));
  });

  it('is free for the store that another phone has given it to', async () => {
    const shop = await openShopAt('sol-7');
    await openAddress(shop, 'sol-7');
    await shop.put('/orchestrator/store/update', [{id: shop.store.id, url_name: 'la-misma'}]);
    type('la-misma');
    press('Guardar');
    await waitFor(() => expect(currentSession().store?.urlName).toBe('la-misma'));
    expect(screen.queryByText(TAKEN)).toBeNull();
  });

  it('can be given other capitals', async () => {
    const shop = await openShopAt('sol-5');
    await openAddress(shop, 'sol-5');
    type('Sol-5');
    press('Guardar');
    await waitFor(async () => expect(await readSlug(shop)).toBe('Sol-5'));
  });

  it('is shared once the store has it', async () => {
    const share = jest.spyOn(fileSharing, 'share').mockResolvedValue({success: true, message: ''});
    const shop = await openShopAt('sol-4');
    await openShopAt('luna-4');
    await openAddress(shop, 'sol-4');
    type('luna-4');
    press('Compartir');
    expect(await screen.findByText(TAKEN)).toBeVisible();
    expect(screen.getByRole('button', {name: 'Compartir'})).toBeDisabled();

    type('el-sol-4');
    press('Compartir');
    await waitFor(() => expect(share).toHaveBeenCalled());
    expect(share.mock.calls).toEqual([[{message: expect.stringMatching(/\/menu\/el-sol-4$/)}]]);
    expect(await readSlug(shop)).toBe('el-sol-4');
  });

  it.each([
    {path: '/core/inventory/validate-url', status: 503, says: FAILED},
    {path: '/orchestrator/store/update', status: 403, says: 'No tienes permisos para realizar esta acción'},
  ])('is not called taken when $path fails with $status', async ({says, ...failure}) => {
    await openAddress(await openShop());
    type('el-sol-3');
    failRequests(failure);
    press('Guardar');
    await expectToast(says);
    expect(screen.queryByText(TAKEN)).toBeNull();
  });

  it.each([
    {url: 'https://menu.tallimo.example', domain: 'tallimo.example', shown: 'tallimo.example/menu/'},
    {url: 'http://localhost:8080', domain: '', shown: 'localhost:8080/menu/'},
  ])('begins with $shown', ({url, domain, shown}) => {
    jest.replaceProperty(getENV(), 'DIGITAL_MENU_URL', url);
    jest.replaceProperty(getENV(), 'DIGITAL_MENU_DOMAIN', domain);
    expect(getDomainWithoutPrefix()).toBe(shown);
  });
});

describe('the opening hours', () => {
  const readDays = async ({store, get}: OpenShop) =>
    (await get(`/core/stores/${store.id}/hours`)).body as {dayOfWeek: string; slots: object[]}[];
  const slot = (openTime: string, closeTime: string) => ({openTime: `${openTime}:00`, closeTime: `${closeTime}:00`});
  const toggle = (day: string) => fireEvent.press(screen.getByLabelText(`Cerrado, ${day}`));

  it('keep what could not be saved of them, and save the rest', async () => {
    const shop = await openShop();
    await shop.post(`/core/stores/${shop.store.id}/hours`, {dayOfWeek: 'MONDAY', slots: []});
    await renderInApp('MenuSchedules', undefined, {shop});
    for (const day of ['Lunes', 'Martes', 'Domingo']) {
      press(day);
      toggle(day);
    }
    toggle('Domingo');
    failRequests({method: 'PUT', path: '/core/stores', status: 503, times: 3});
    press('Guardar');
    await expectToast(FAILED);
    const saved = (await readDays(shop)).filter(({slots}) => slots.length > 0);
    expect(saved).toMatchObject([{dayOfWeek: 'TUESDAY', slots: [slot('08:00', '17:00')]}]);

    await waitFor(() => expect(screen.getByRole('button', {name: 'Guardar'})).toBeEnabled());
    expect(screen.getByLabelText('Cerrado, Lunes')).not.toBeChecked();
    expect(screen.getByLabelText('Cerrado, Martes')).not.toBeChecked();
    press('Guardar');
    await waitFor(() => expect(screen.getByRole('button', {name: 'Guardar'})).toBeDisabled());
    expect((await readDays(shop)).map(({slots}) => slots.length)).toEqual([1, 1, 0, 0, 0, 0, 0]);
  });

  it('can be put back after a lost answer, also when nothing more can be read', async () => {
    const shop = await openShop();
    await shop.post(`/core/stores/${shop.store.id}/hours`, {dayOfWeek: 'MONDAY', slots: []});
    await renderInApp('MenuSchedules', undefined, {shop});
    press('Lunes');
    toggle('Lunes');
    failRequests({method: 'PUT', path: '/core/stores', status: 'drop', afterwards: true, times: 3});
    failRequests({method: 'GET', path: '/core/stores', status: 'drop', times: 3});
    press('Guardar');
    await expectToast(FAILED);

    toggle('Lunes');
    await waitFor(() => expect(screen.getByRole('button', {name: 'Guardar'})).toBeEnabled());
    press('Guardar');
    await waitFor(async () => expect((await readDays(shop))[0]).toMatchObject({slots: []}));
  });

  it('say what another phone has made of a day, and let the next press count', async () => {
    const shop = await openShop();
    await renderInApp('MenuSchedules', undefined, {shop});
    press('Lunes');
    toggle('Lunes');
    await shop.post(`/core/stores/${shop.store.id}/hours`, {dayOfWeek: 'MONDAY', slots: [slot('06:00', '12:00')]});
    press('Guardar');
    await expectToast('Cambió mientras tanto');
    expect((await readDays(shop))[0]).toMatchObject({slots: [slot('06:00', '12:00')]});

    await waitFor(() => expect(screen.getByRole('button', {name: 'Guardar'})).toBeEnabled());
    press('Guardar');
    await waitFor(async () => expect((await readDays(shop))[0]).toMatchObject({slots: [slot('08:00', '17:00')]}));
  });

  it('may end past midnight, and say so', async () => {
    const shop = await openShop();
    const night = {dayOfWeek: 'FRIDAY', slots: [slot('18:00', '02:00')]};
    await shop.post(`/core/stores/${shop.store.id}/hours`, night);
    await renderInApp('MenuSchedules', undefined, {shop});
    press('Viernes');
    expect(screen.getAllByText('Cierra al día siguiente')).toHaveLength(1);
    press(/^Cierre/);
    fireEvent.press(await screen.findByRole('radio', {name: '01 AM'}));
    press('Confirmar');

    press('Sábado');
    fireEvent.press(screen.getAllByRole('button', {name: /^Apertura/})[1]!);
    fireEvent.press(await screen.findByRole('radio', {name: '09 AM'}));
    fireEvent.press(screen.getByRole('radio', {name: '30'}));
    press('Confirmar');
    press('Guardar');
    await waitFor(() => expect(screen.getByRole('button', {name: 'Guardar'})).toBeDisabled());
    const stored = await readDays(shop);
    expect(stored.slice(4)).toMatchObject([
      {slots: [slot('18:00', '01:00')]},
      {slots: [slot('09:30', '17:00')]},
      {slots: []},
    ]);
  });
});
