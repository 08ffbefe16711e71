import {act, screen} from '@testing-library/react-native';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {queryClient} from '@/modules/core/query/queryClient';
import {failRequests, openShop, press, renderInApp, server} from '@/testing/renderInApp';

it('neither counts the part of a long list that the device has kept nor takes it for the whole', async () => {
  const shop = await openShop();
  const add = (name: string, phone: string) =>
    shop.post(`/core/contacts/${shop.store.id}`, {name, phone, contactTypeId: 1});
  const {body: kept} = await add('Marta', '300');
  await add('Luis', '301');
  queryClient.setQueryData(['clients', shop.store.id], kept, {updatedAt: 1});

  failRequests({path: '/core/contacts', status: 503});
  await renderInApp('ContactV2', {contact_type_id: 1}, {shop});
  expect(screen.getByText('Marta')).toBeVisible();
  expect(screen.queryByText('1 agregado')).toBeNull();
  act(() => navigationRef.setParams({topbarSearch: 'Luis'} as never));
  expect(screen.queryByText('No se encontraron resultados')).toBeNull();

  server.backend.switches.restore();
  press('Intentar de nuevo');
  expect(await screen.findByText('Luis')).toBeVisible();
  expect(screen.getByText('1 agregado')).toBeVisible();
});
