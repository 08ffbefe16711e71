import {act} from '@testing-library/react-native';
import {dateRangePickerStore} from '@/modules/Movements/stores/dateRangePickerStore';
import {useMovementsFiltersStore} from '@/modules/Movements/stores/useMovementsFiltersStore';
import {generateIntervals} from '@/modules/Movements/utils/dateRanges';
import {openShop, renderHookInApp, type Shop} from '@/testing/renderInApp';
import {useShowMovement, type SavedMovement} from './useShowMovement';

const CASH = 1;
const today = new Date(2024, 4, 15, 12);
const createdAt = new Date(2024, 4, 1).toISOString();
const store = dateRangePickerStore.getState;

let shop: Shop;

beforeAll(async () => {
  shop = await openShop();
});
beforeEach(() => {
  jest.useFakeTimers({now: today});
  store().reset();
});
afterEach(() => jest.useRealTimers());

function show(movement: Partial<SavedMovement>) {
  const session = {store: {...shop.store, createdAt}};
  const {result} = renderHookInApp(useShowMovement, {shop, session});
  act(() => result.current({paymentTypeId: CASH, ...movement}));
}

function chooseOwnRange(first: number, last: number) {
  store().setDateRangeType('personalized');
  store().setSelectedDate({
    startDate: new Date(2024, 4, first).toISOString(),
    endDate: new Date(2024, 4, last, 23, 59).toISOString(),
  });
}

it.each([
  {sold: 'in it', date: new Date(2024, 4, 3), kind: 'personalized', from: new Date(2024, 4, 2)},
  {sold: 'just now', date: undefined, kind: 'day', from: new Date(2024, 4, 15)},
  {sold: 'on another day', date: new Date(2024, 4, 10, 9), kind: 'day', from: new Date(2024, 4, 10)},
  {
    sold: 'before the store had the app',
    date: new Date(2024, 3, 20, 9),
    kind: 'personalized',
    from: new Date(2024, 3, 20),
  },
])("leaves a range of one's own for what was sold $sold", ({date, kind, from}) => {
  chooseOwnRange(2, 4);
  show({date});
  expect(store()).toMatchObject({dateRangeType: kind, selectedDate: {startDateTp: from.getTime()}});

  // The strip of days, drawn after that, keeps the choice.
  if (kind === 'day') store().setSelectedInterval(generateIntervals({kind, today, createdAt}));
  expect(store().selectedDate?.startDateTp).toBe(from.getTime());
});

it('clears only the filters that hide it', () => {
  const filters = {
    clientsFilter: [{id: 'marta'}],
    providersFilter: [],
    paymentsFilter: [{id: String(CASH)}],
    employeesFilter: [{id: 'luis'}],
  };
  const left = (movement: Partial<SavedMovement>) => {
    useMovementsFiltersStore.setState(filters);
    show(movement);
    return useMovementsFiltersStore.getState();
  };

  expect(left({contactId: 'marta', userId: 'luis'})).toMatchObject(filters);
  expect(left({contactId: 'marta'})).toMatchObject(filters);
  expect(left({userId: 'luis'})).toMatchObject({...filters, clientsFilter: []});
  expect(left({contactId: 'marta', userId: 'ana'})).toMatchObject({...filters, employeesFilter: []});
  expect(left({contactId: 'marta', paymentTypeId: 2})).toMatchObject({...filters, paymentsFilter: []});
});
