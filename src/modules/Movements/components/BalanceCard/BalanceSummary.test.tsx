/*
 * Renders the balance card inside the app with a mocked repository, then the card's tooltip by
 * itself. The first half checks how figures are written and coloured, and what a failed request
 * shows before and after figures are known. The second half counts on what the device stores
 * between visits, so the order of its steps matters.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {colors} from 'native-ui-kit/theme/colors';
import {Text, View} from 'react-native';
import {queryClient} from '@/modules/core/query/queryClient';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {dateRangePickerStore} from '@/modules/Movements/stores/dateRangePickerStore';
import {apiTransactionsRepository} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {openShop, renderInApp, type Shop} from '@/testing/renderInApp';
import {BalanceSummary} from './BalanceSummary';
import {PosTooltip} from './PosTooltip';

let shop: Shop;

beforeAll(async () => {
  shop = await openShop();
});

const getBalance = jest.spyOn(apiTransactionsRepository, 'getBalance');
const showCard = () =>
  renderInApp(<BalanceSummary hasPOSTrx={false} handleDownloadReport={() => {}} handleViewReport={() => {}} />, {shop});

// The range is one whole day at five hours behind UTC. The reset also drops the answers set by the
// test before.
beforeEach(() => {
  getBalance.mockReset();
  dateRangePickerStore
    .getState()
    .setSelectedDate({startDate: '2024-05-13T05:00:00.000Z', endDate: '2024-05-14T04:59:59.999Z'});
});

const {tertiary, semantic} = colors;

// Zero counts as a loss in colour, since profit starts above it. Expenses of zero lose their minus
// but keep the space in front.
it.each([
  {balanceTotal: 5000, expensesTotal: 8000, balance: '$5.000', expenses: '- $8.000', color: tertiary.tertiary_600},
  {balanceTotal: 0, expensesTotal: 3, balance: '$0', expenses: '- $3', color: semantic.danger.danger_500},
  {balanceTotal: -20.5, expensesTotal: 0, balance: '$-20,5', expenses: ' $0', color: semantic.danger.danger_500},
])('writes a balance of $balanceTotal', async ({balance, expenses, color, ...totals}) => {
  getBalance.mockResolvedValue({salesTotal: 13_000, ...totals});
  await showCard();

  expect(screen.getByText(balance)).toHaveStyle({color});
  // The default normalizer trims text, which would hide the space at the start of " $0".
  expect(screen.getByText(expenses, {normalizer: (text) => text})).toBeVisible();
});

it('tells of a failure as long as no figures are known, and asks for the lists again too', async () => {
  getBalance.mockRejectedValue(new Error('No connection'));
  await showCard();
  // The last list belongs to another store and must stay untouched by the retry.
  const lists = [
    ['get-incomes', shop.store.id],
    ['get-expenses', shop.store.id],
    ['get-incomes', 's2'],
  ] as const;
  // A query has to be in the cache before it can be marked as invalidated.
  for (const list of lists) queryClient.setQueryData(list, []);
  const retry = screen.getByText('Intentar de nuevo');
  expect(screen.queryByText(/\$/)).toBeNull();

  getBalance.mockResolvedValue({salesTotal: 9, expensesTotal: 2, balanceTotal: 7});
  fireEvent.press(retry);
  expect(await screen.findByText('$7')).toBeVisible();
  expect(lists.map((list) => queryClient.getQueryState(list)?.isInvalidated)).toEqual([true, true, false]);

  // Forgets the earlier calls, so that the next check speaks of this refetch alone. Its failure
  // must leave the known $7 on the screen.
  getBalance.mockClear().mockRejectedValue(new Error('No connection'));
  await act(() => queryClient.refetchQueries({queryKey: ['balance']}));
  expect(getBalance).toHaveBeenCalled();
  expect(screen.getByText('$7')).toBeVisible();
});

describe('the hint at reports of card sales', () => {
  // Answers each measurement with a view of 300 by 50, 600 down the page.
  beforeAll(() => {
    jest
      .spyOn(View.prototype as unknown as View, 'measure')
      .mockImplementation((report) => report(0, 0, 300, 50, 0, 600));
  });

  // Unmounting ends the visit, so the next one mounts the tooltip anew and asks the storage again.
  const visit = async (countryId: number = COUNTRIES.COLOMBIA) => {
    const tooltip = (
      <PosTooltip hasPOSTrx>
        <Text>Balance</Text>
      </PosTooltip>
    );
    await renderInApp(tooltip, {shop: {...shop, user: {...shop.user, country_id: countryId}}});
    const isShown = screen.queryByText('Descarga tus reportes de ventas con datáfono.') !== null;
    screen.unmount();
    return isShown;
  };

  // The visit before the walkthrough isn't counted, so all four showings are left. The fifth visit
  // of the loop reads a count of 4 and stays without the hint.
  it('waits for the walkthrough, then shows four times', async () => {
    expect(await visit()).toBe(false);
    await keyValueStorage.setItem('movementsWalkthroughShown', 'true');
    const visits = [];
    // Each visit is awaited before the next, as it has to read the count that the last one wrote.
    for (let count = 0; count < 6; count++) visits.push(await visit());
    expect(visits).toEqual([true, true, true, true, false, false]);
  });

  // With the walkthrough over, it is the country that keeps the hint away.
  it('stays away from users outside Colombia', async () => {
    await keyValueStorage.setItem('movementsWalkthroughShown', 'true');
    expect(await visit(COUNTRIES.BRASIL)).toBe(false);
  });
});
