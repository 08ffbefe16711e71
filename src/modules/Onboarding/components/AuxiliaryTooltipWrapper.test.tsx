import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Text, View} from 'react-native';
import {useFeatureOnboardingStore} from '@/modules/Onboarding/hooks/useFeatureOnboardingStore';
import {openShop, renderInApp} from '@/testing/renderInApp';
import {AuxiliaryTooltipWrapper} from './AuxiliaryTooltipWrapper';

const isHintOpen = () => useFeatureOnboardingStore.getState().auxiliaryTooltips.create_product;

it('lets the press that closes it end before the sheets open that wait for it', async () => {
  jest
    .spyOn(View.prototype as unknown as View, 'measure')
    .mockImplementation((report) => report(0, 0, 300, 50, 0, 600));
  await renderInApp(
    <AuxiliaryTooltipWrapper taskType="create_product" text="Aquí puedes seguir">
      <Text>Inventario</Text>
    </AuxiliaryTooltipWrapper>,
    {shop: await openShop()},
  );
  act(() => void useFeatureOnboardingStore.getState().setAuxiliaryTooltip('create_product', true));
  expect(screen.getByText('Aquí puedes seguir')).toBeOnTheScreen();

  fireEvent(screen.getByText('Inventario'), 'startShouldSetResponderCapture');
  expect(screen.queryByText('Aquí puedes seguir')).toBeNull();
  expect(isHintOpen()).toBe(true);
  await waitFor(() => expect(isHintOpen()).toBe(false));
});
