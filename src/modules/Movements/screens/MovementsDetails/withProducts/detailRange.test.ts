/*
 * Checks how a range is named and how it is turned into a request: each kind of range, the sign of
 * the timezone and a range without usable dates. Dates are built from local parts, so the results
 * hold in whatever zone the tests run.
 */
import {formatDate} from '@/modules/core/format/formatDate';
import {createProfitsBalanceRequest, getDateBadge} from './detailRange';

/**
 * Monday to Sunday, from the first to the last millisecond; months count from 0, so 0 is January.
 */
const [start, end] = [new Date(2024, 0, 8), new Date(2024, 0, 14, 23, 59, 59, 999)];
const dateRangeData = {startDate: start, endDate: end, startDateTp: Number(start), endDateTp: Number(end)};

it.each([
  {dateType: 'day', badge: 'lunes 08 ene 2024', sent: 'day'},
  {dateType: 'week', badge: '08 ene - 14 ene', sent: 'isoWeek'},
  {dateType: 'month', badge: 'enero 2024', sent: 'month'},
  {dateType: 'year', badge: '2024', sent: 'year'},
  {dateType: 'personalized', badge: '08 ene - 14 ene', sent: 'personalized'},
] as const)('names a range of the kind "$dateType" and asks for its earnings', ({dateType, badge, sent}) => {
  const params = {dateRangeData, dateType};
  expect(getDateBadge(params, (date, formatStr) => formatDate({date, formatStr}))).toBe(badge);
  // Only the week changes its name on the way out, from `week` to `isoWeek`.
  expect(createProfitsBalanceRequest('s1', params)).toMatchObject({
    dateInit: Number(start),
    dateEnd: Number(end),
    storeId: 's1',
    dateType: sent,
  });
});

it.each([
  {offset: 300, timezone: '0500'},
  {offset: -300, timezone: '0500'},
  {offset: -330, timezone: '0530'},
])('sends the offset of $offset minutes without its sign', ({offset, timezone}) => {
  // `getTimezoneOffset` counts the other way round: 300 means five hours behind UTC. 300 and -300
  // therefore both end as `0500`.
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(offset);
  expect(createProfitsBalanceRequest('s1', {dateRangeData, dateType: 'day'}).timezone).toBe(timezone);
  jest.restoreAllMocks();
});

it('takes now for a range that is missing', () => {
  // Stops the clock 700 ms into a second, to show that the request cuts now down to whole seconds.
  jest.useFakeTimers({now: new Date(2024, 4, 15, 12, 0, 0, 700)});
  const now = Number(new Date(2024, 4, 15, 12));
  // An invalid date is NaN as a number, so it falls back to now just as a missing one does.
  const params = {dateRangeData: {startDate: new Date(NaN)}, dateType: 'day'} as const;
  expect(getDateBadge(params, (date, formatStr) => formatDate({date, formatStr}))).toBe('miércoles 15 may 2024');
  expect(createProfitsBalanceRequest('s1', params)).toMatchObject({dateInit: now, dateEnd: now});
  jest.useRealTimers();
});
