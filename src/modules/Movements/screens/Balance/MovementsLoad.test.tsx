import {act, waitFor} from '@testing-library/react-native';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {currentRoute, currentSession, openShop, renderInApp} from '@/testing/renderInApp';
import {MovementsLoad} from './MovementsLoad';

it('asks for a missing name when no other sheet is in front', async () => {
  await renderInApp(<MovementsLoad />, {shop: await openShop()});
  act(() => navigationRef.navigate('NewSaleBottomSheet'));
  const {user, setUser} = currentSession();
  act(() => setUser({...user!, first_name: ''}));
  expect(currentRoute()?.name).toBe('NewSaleBottomSheet');

  act(() => navigationRef.goBack());
  await waitFor(() => expect(currentRoute()?.name).toBe('CompleteProfileModal'));
});
