import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openShop, press, pressEnabled, renderInApp, type Shop} from '@/testing/renderInApp';

let shop: Shop;

beforeAll(async () => {
  shop = await openShop();
});

const field = () => screen.getByRole('button', {name: /^Fecha/});

/** The 15th of next month, which is always to come. */
function pressLaterDay() {
  fireEvent.press(field());
  press('Mes siguiente');
  fireEvent.press(screen.getByRole('button', {name: /^15 de/}));
}

it.each(['CreateSale', 'TransactionNewExpense'] as const)(
  'dates only debts of %s later than today',
  async (screenName) => {
    await renderInApp(screenName, {}, {shop});
    expect(field()).toHaveTextContent(/Hoy/);
    pressLaterDay();
    expect(screen.getByRole('button', {name: /^15 de/})).toBeDisabled();
    screen.unmount();

    await renderInApp(screenName, {}, {shop});
    fireEvent.press(screen.getByRole('radio', {name: 'Deuda'}));
    pressLaterDay();
    expect(field()).toHaveTextContent(/15 /);
    fireEvent.press(screen.getByRole('radio', {name: 'Pagado'}));
    expect(field()).toHaveTextContent(/Hoy/);
  },
);

it('keeps the later day of a sale that was paid at once', async () => {
  const date = Date.now() + 40 * 86_400_000;
  const sale = {
    transactionTypeId: 1,
    transactionStatusId: 1,
    paymentTypeId: 1,
    value: 900,
    date,
    description: 'Mesa 4',
  };
  const {id} = (await shop.post('/core/transactions', {transaction: {...sale, storeId: shop.store.id}})).body;
  await renderInApp('EditSale', {transactionId: id}, {shop});
  fireEvent.press(screen.getByRole('radio', {name: 'Pagado'}));
  fireEvent.changeText(screen.getByTestId('concept-input'), 'Mesa 5');
  await pressEnabled(/Guardar/);
  await waitFor(async () =>
    expect((await shop.get(`/core/transactions/${id}`)).body.transaction).toMatchObject({date, description: 'Mesa 5'}),
  );
});
