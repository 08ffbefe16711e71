/*
 * Checks that the first tasks greet a new owner once. The same account opens the element twice,
 * and between the two the test clears only what is on screen, so anything remembered about the
 * greeting carries over.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {useModalPriorityStore} from '@/modules/HomeV2/hooks/useModalPriorityStore';
import {useFeatureOnboardingStore} from '@/modules/Onboarding/hooks/useFeatureOnboardingStore';
import {currentRoute, openShop, renderInApp} from '@/testing/renderInApp';
import {InitTaskFlow} from './InitTaskFlow';

it('greets a new owner with the first tasks, and never again', async () => {
  const shop = await openShop();
  // Set before rendering, and not set again for the second visit.
  useFeatureOnboardingStore.getState().setNewOnboardingUser(shop.userId, true);
  await renderInApp(<InitTaskFlow />, {shop});
  fireEvent.press(await screen.findByText('Crea tu primera venta'));
  expect(currentRoute()).toMatchObject({name: 'NewSaleBottomSheet', params: {featureOnboardingOrigin: 'widget'}});

  // Ends the first visit; a modal left active would make the check below fail.
  screen.unmount();
  useModalPriorityStore.getState().clearActiveModal();
  await renderInApp(<InitTaskFlow />, {shop});
  await waitFor(() =>
    expect(useModalPriorityStore.getState()).toMatchObject({activeModal: null, registeredModals: []}),
  );
  // The route is still that of the tested element, so nothing has navigated away.
  expect(currentRoute()?.name).toBe('TestedElement');
});
