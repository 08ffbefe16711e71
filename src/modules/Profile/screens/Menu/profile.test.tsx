import {screen, waitFor} from '@testing-library/react-native';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {useToastStore} from '@/modules/core/toast/useToast';
import {useUserStore} from '@/modules/Profile/hooks/useUserStore';
import {device} from '@/platform/device';
import {identity} from '@/platform/identity';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {notices} from '@/platform/notices';
import {printer} from '@/platform/printer';
import {pushMessages} from '@/platform/pushMessages';
import {currentSession, failRequests, openShop, press, renderInApp, sentTo, type Shop} from '@/testing/renderInApp';
import {pascalCase} from './pascalCase';

let shop: Shop;

beforeEach(async () => {
  shop = await openShop();
});
afterEach(() => jest.restoreAllMocks());

/** Answers the next question with its last button. */
const agree = () =>
  jest.spyOn(notices, 'ask').mockImplementation(({buttons}) => {
    buttons.at(-1)!.onPress?.();
  });

const expectNobodySignedIn = async () => {
  await waitFor(() => expect(currentSession().user).toBeNull());
  expect(identity.currentAccount()).toBeNull();
  expect(await keyValueStorage.getItem('session-owner')).toBeNull();
  expect(useUserStore.getState().user).toEqual({});
};

it.each([
  {store: {}, platformName: 'android' as const, rows: [1, 15, 8, 9, 20, 10, 11, 14, 13]},
  {store: {}, platformName: 'ios' as const, rows: [1, 8, 9, 20, 10, 11, 14, 13]},
  {store: {type: 'personal' as const}, platformName: 'android' as const, rows: [4, 5, 8, 9, 20, 10, 11, 14, 13]},
  {store: {countryId: COUNTRIES.BRASIL}, platformName: 'ios' as const, rows: [1, 20, 10, 11, 14, 13]},
])('offers a store like $store on $platformName the rows $rows', async ({store, platformName, rows}) => {
  jest.replaceProperty(device, 'platformName', platformName);
  jest.replaceProperty(printer, 'isAvailable', platformName === 'android');
  await renderInApp('Profile', undefined, {shop: await openShop(store)});

  const shown = screen.getAllByTestId(/^list-item-#/).map(({props}) => Number(props.testID.split('#')[1]));
  expect(shown).toEqual(rows);
});

it.each([
  {name: 'JOSÉ MARÍA', shown: 'José María'},
  {name: 'ana-lucía', shown: 'Ana-Lucía'},
  {name: "d'ávila 2", shown: "D'Ávila 2"},
  {name: null, shown: ''},
])('writes $name as "$shown"', ({name, shown}) => expect(pascalCase(name)).toBe(shown));

it('signs out without a connection and while a service fails', async () => {
  useUserStore.getState().setUser({firstName: 'Ana'});
  await renderInApp('Profile', undefined, {shop, isConnected: false});
  jest.spyOn(pushMessages, 'deleteToken').mockRejectedValue(new Error('no'));
  const show = jest.spyOn(notices, 'show');
  agree();
  press('Cerrar sesión');
  await expectNobodySignedIn();
  await waitFor(() => expect(show).toHaveBeenLastCalledWith('Sesión finalizada'));
});

describe('closing the account', () => {
  beforeEach(() => jest.replaceProperty(device, 'platformName', 'ios'));

  it.each([400, 503])('keeps the user signed in when the back end answers %s, and says so', async (status) => {
    await renderInApp('Profile', undefined, {shop});
    failRequests({path: '/orchestrator/users/deactivate', status});
    agree();
    press('¿Quieres eliminar tu cuenta?');
    await waitFor(() => expect(useToastStore.getState().toast.title).toBe('No pudimos eliminar tu cuenta'));
    expect(currentSession().user).toMatchObject({id: shop.userId});
    expect(await keyValueStorage.getItem('session-owner')).toBe(shop.uid);
  });

  it('signs out once it is done', async () => {
    await renderInApp('Profile', undefined, {shop});
    agree();
    press('¿Quieres eliminar tu cuenta?');
    await expectNobodySignedIn();
    expect(sentTo('POST /orchestrator/users/deactivate')).toHaveLength(1);
    expect((await shop.get(`/core/users/${shop.userId}`)).status).toBe(401);
  });
});
