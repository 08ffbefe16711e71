/*
 * Presses cards by their Spanish titles in the rendered app, then the continue button, and reads
 * the outcome from the onboarding store and the current route.
 */
import {fireEvent, screen} from '@testing-library/react-native';
import {useOnboardingStore} from '@/modules/Onboarding/hooks/useOnboardingStore';
import {currentRoute, openAccount, renderInApp} from '@/testing/renderInApp';

const press = (name: string) => fireEvent.press(screen.getByTestId(`option-card-${name}`));
const goOn = () => fireEvent.press(screen.getByTestId('continue-button'));

// Ids are stored in the order of the presses, and a second press takes a choice back: 1, 2, 1
// leaves [2]. 'Ninguno' is 4; it replaces the others and is replaced by them.
it.each([
  {presses: ['Comida preparada y bebidas', 'Productos'], stored: [3, 1]},
  {presses: ['Productos', 'Servicios', 'Productos'], stored: [2]},
  {presses: ['Productos', 'Ninguno'], stored: [4]},
  {presses: ['Ninguno', 'Servicios'], stored: [2]},
])('takes $presses for $stored', async ({presses, stored}) => {
  await renderInApp('ChoiceMacrocategory', undefined, {shop: await openAccount()});
  presses.forEach(press);
  goOn();
  expect(useOnboardingStore.getState().data.macrocategory.macrocategories).toEqual(stored);
  expect(currentRoute()?.name).toBe('StoreTypeSelection');
});

it('wants an answer', async () => {
  await renderInApp('ChoiceMacrocategory', undefined, {shop: await openAccount()});
  // Selected and deselected again, so the choice is empty on continuing.
  press('Ninguno');
  press('Ninguno');
  goOn();
  expect(currentRoute()?.name).toBe('ChoiceMacrocategory');
  screen.getByText('Selecciona una opción para continuar');
  press('Servicios');
  expect(screen.queryByText('Selecciona una opción para continuar')).toBeNull();
});
