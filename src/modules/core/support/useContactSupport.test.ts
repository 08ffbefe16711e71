import {act, waitFor} from '@testing-library/react-native';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {useToastStore} from '@/modules/core/toast/useToast';
import {outsideApps} from '@/platform/outsideApps';
import {openShop, renderHookInApp, setConnected} from '@/testing/renderInApp';
import {useContactSupport} from './useContactSupport';

const openChat = jest.spyOn(outsideApps, 'openChat').mockResolvedValue();

beforeEach(() => openChat.mockClear());

it.each([
  {name: undefined, greeting: 'Hola, soy de Colombia y necesito ayuda con ...'},
  {name: {firstName: 'Ana', lastName: ''}, greeting: 'Hola Ana de Colombia y necesito ayuda con ...'},
  {name: {firstName: 'Ana', lastName: 'Ruiz'}, greeting: 'Hola Ana Ruiz de Colombia y necesito ayuda con ...'},
])('writes "$greeting"', async ({name, greeting}) => {
  const shop = name && (await openShop(name));
  const {result} = renderHookInApp(() => ({write: useContactSupport(), ...useGlobalContext()}), {shop});
  await waitFor(() => expect(result.current.country.name).toBe('Colombia'));
  act(() => result.current.write());

  expect(openChat).toHaveBeenCalledWith({phone: result.current.country.support, text: greeting});
});

it('says that there is no connection when that was lost after the screen opened', async () => {
  const {result} = renderHookInApp(useContactSupport, {shop: await openShop()});
  act(() => setConnected(false));
  act(() => result.current());

  expect(openChat).not.toHaveBeenCalled();
  expect(useToastStore.getState().toast).toMatchObject({isOpen: true, type: 'danger'});
});
