import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {queryClient} from '@/modules/core/query/queryClient';
import {refreshAfter} from '@/modules/core/query/staleFamilies';
import {apiTransactionsRepository} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {failRequests, openShop, renderInApp, type Shop} from '@/testing/renderInApp';

let shop: Shop;
beforeAll(async () => void (shop = await openShop()));

const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 150)));
const getTab = (name: string) => screen.getByRole('tab', {name});

it.each([
  {moment: 'right after an expense has led here', leaves: false},
  {moment: 'after a quick look at another tab as well', leaves: true},
])('shows the sales when their tab is pressed $moment', async ({leaves}) => {
  await renderInApp('WelcomeTabs', {screen: 'Balance'}, {shop});
  act(() => navigationRef.navigate('Balance', {tabId: '1'}));
  if (leaves) {
    act(() => navigationRef.navigate('Debts'));
    await pause();
    act(() => navigationRef.navigate('Balance'));
    expect(getTab('Egresos')).toBeSelected();
  }
  fireEvent.press(getTab('Ingresos'));
  await pause();
  expect(getTab('Ingresos')).toBeSelected();
});

it('keeps the buttons where a thumb may be, whichever list is shown', async () => {
  await renderInApp('WelcomeTabs', {screen: 'Balance'}, {shop});
  const button = await screen.findByTestId('new-expense-action-button');
  fireEvent.press(getTab('Egresos'));
  await pause();
  expect(screen.getByTestId('new-expense-action-button')).toBe(button);
});

it('never says that there is nothing while the first entry of the day is on its way', async () => {
  const getPage = jest.spyOn(apiTransactionsRepository, 'getPaginatedTransactions').mockResolvedValue({result: []});
  await renderInApp('WelcomeTabs', {screen: 'Balance'}, {shop});
  fireEvent.press(getTab('Egresos'));
  const nothing = 'No tienes registros creados en esta fecha.';
  expect(await screen.findByText(nothing)).toBeVisible();

  let answer = () => {};
  getPage.mockImplementation(() => new Promise((resolve) => (answer = () => resolve({result: []}))));
  act(() => refreshAfter('createExpense', queryClient));
  await waitFor(() => expect(screen.queryByText(nothing)).toBeNull());

  await act(async () => answer());
  expect(await screen.findByText(nothing)).toBeVisible();
  getPage.mockRestore();
});

it('brings the balance back too when the failed list is tried again', async () => {
  queryClient.clear();
  for (const path of ['/core/balance/', '/core/transactions/stores/']) failRequests({path, status: 400, times: 1});
  await renderInApp('WelcomeTabs', {screen: 'Balance'}, {shop});
  const failure = 'Ocurrió un error al cargar la información';
  expect(await screen.findByText(failure)).toBeVisible();

  await screen.findByText('Ocurrió un error al cargar tus transacciones');
  fireEvent.press(screen.getAllByRole('button', {name: 'Intentar de nuevo'}).at(-1)!);
  await waitFor(() => expect(screen.queryByText(failure)).toBeNull());
});
