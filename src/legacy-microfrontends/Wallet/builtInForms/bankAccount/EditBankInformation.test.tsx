/*
 * Fills in the bank account form as a user would, then checks which account numbers can be saved,
 * what is sent and what the user is told. fillIn does the shared steps, so the cases differ only
 * in the number or in the server's answer.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {answerWith, currentRoute, openShop, sentTo} from '@/testing/renderInApp';
import {renderInWallet} from '../../testing/renderInWallet';
import {EditBankInformation} from './EditBankInformation';

const REQUEST = 'POST /orchestrator/bank-info/create-or-update';

const press = (role: 'button' | 'radio', name: string | RegExp) =>
  act(async () => fireEvent.press(screen.getByRole(role, {name})));

/**
 * The bank list has to be opened before a bank in it can be pressed. The shop is returned so that
 * a test can compare its store id with the request.
 */
async function fillIn(accountNumber: string) {
  const shop = await openShop();
  await renderInWallet(<EditBankInformation />, {shop});
  await press('button', /Banco/);
  await press('button', 'NEQUI');
  await press('radio', 'Ahorros');
  await act(async () => fireEvent.changeText(screen.getByLabelText('Número de cuenta'), accountNumber));
  return shop;
}

const save = () => screen.getByRole('button', {name: 'Guardar cuenta'});

// Spaces and hyphens do not count: '1234 5678-9012 3456' has 19 characters but 16 digits and
// passes, while 17 digits or a letter block saving.
it.each([
  {accountNumber: '', canSave: false},
  {accountNumber: '1234567890123456', canSave: true},
  {accountNumber: '1234 5678-9012 3456', canSave: true},
  {accountNumber: '12345678901234567', canSave: false},
  {accountNumber: '12345678x', canSave: false},
])('takes the number "$accountNumber": $canSave', async ({accountNumber, canSave}) => {
  await fillIn(accountNumber);
  expect(save().props.accessibilityState.disabled).toBe(!canSave);
});

// A 400 is a clear refusal, whereas after a 503 the outcome is unknown, so that message asks the
// user to check before saving again.
it.each([
  {status: 200, message: 'La información de tu cuenta bancaria se actualizó exitosamente'},
  {status: 503, message: 'Aún no sabemos si se guardó tu cuenta bancaria. Revísala antes de hacerlo otra vez.'},
  {status: 400, message: 'No se guardó la información de tu cuenta bancaria, por favor intenta nuevamente'},
])('saves once for two quick presses and says how that went with $status', async ({status, message}) => {
  const {store} = await fillIn('1234567890');
  answerWith({[REQUEST]: [{status, data: {}}], 'POST /core/v1/writes/close': [{data: {stored: false}}]});
  // The handler is read once and called twice in the same act, so the second call comes before a
  // redraw could disable the button.
  const {onClick} = save().props;
  await act(async () => {
    onClick();
    onClick();
  });

  expect(await screen.findByText(message)).toBeTruthy();
  expect(currentRoute()?.name).toBe('bank-information');
  // The list holds a single body, so a second request would fail the test. Account type 1 is the
  // 'Ahorros' chosen in fillIn.
  expect(sentTo(REQUEST).map(({body}) => body)).toEqual([
    {storeId: store.id, active: true, bankId: 38, accountTypeId: 1, accountNumber: '1234567890'},
  ]);
});
