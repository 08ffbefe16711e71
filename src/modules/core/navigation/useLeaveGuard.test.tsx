import {useNavigation} from '@react-navigation/native';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {PrimaryButton} from 'native-ui-kit';
import {currentRoute, openShop, renderInApp, type Shop} from '@/testing/renderInApp';
import {updates} from '@/platform/updates';
import {restartApp} from './restartApp';
import {useLeaveGuard} from './useLeaveGuard';

const emptyForm = jest.fn();

function ChangedForm() {
  const navigation = useNavigation();
  useLeaveGuard({hasUnsavedChanges: true, isSaving: false, onDiscard: emptyForm});
  return <PrimaryButton text="Volver" onPress={navigation.goBack} />;
}

it('lets a changed form go only when the user says so', async () => {
  await renderInApp(<ChangedForm />, {shop: await openShop()});
  const form = currentRoute();
  const press = async (name: string) => fireEvent.press(await screen.findByText(name));

  await press('Volver');
  await press('Cancelar');
  expect(currentRoute()).toEqual(form);
  expect(emptyForm).not.toHaveBeenCalled();

  await press('Volver');
  await press('Salir sin guardar');
  expect(currentRoute()?.name).toBe('Home');
  expect(emptyForm).toHaveBeenCalledTimes(1);
});

it('starts the app anew under a changed form only when the user says so', async () => {
  const restart = jest.spyOn(updates, 'restart').mockRejectedValue(new Error('offline'));
  await renderInApp(<ChangedForm />, {shop: await openShop()});
  const form = currentRoute();
  const restartAnd = async (answer: string) => {
    act(restartApp);
    await act(async () => fireEvent.press(await screen.findByText(answer)));
    expect(currentRoute()).toEqual(form);
  };

  await restartAnd('Cancelar');
  expect(restart).not.toHaveBeenCalled();
  await restartAnd('Recargar');
  expect(restart).toHaveBeenCalledTimes(1);

  // The form is still there, and guarded as before.
  fireEvent.press(screen.getByText('Volver'));
  expect(currentRoute()?.name).toBe('ConfirmDiscard');
});

it.each<{form: string; field: string; open: (shop: Shop) => Promise<unknown>}>([
  {form: 'an expense', field: 'Concepto', open: (shop) => renderInApp('TransactionNewExpense', undefined, {shop})},
  {form: 'a client', field: 'Nombre', open: (shop) => renderInApp('AddContactV2', {contact_type_id: 1}, {shop})},
  {
    form: 'a category',
    field: 'Nombre de la categoría',
    open: (shop) => renderInApp('CreateCategoryPage', undefined, {shop}),
  },
])('asks before $form is dropped that was typed in', async ({field, open}) => {
  await open(await openShop());
  const form = currentRoute();
  const goBack = () => fireEvent.press(screen.getAllByTestId('go-back-icon').at(-1)!);
  const type = (text: string) => act(async () => fireEvent.changeText(screen.getByLabelText(field), text));

  await type('Luz');
  goBack();
  expect(currentRoute()?.name).toBe('ConfirmDiscard');
  fireEvent.press(await screen.findByText('Cancelar'));
  expect(currentRoute()).toEqual(form);

  await type('');
  goBack();
  expect(currentRoute()?.name).toBe('Home');
});
