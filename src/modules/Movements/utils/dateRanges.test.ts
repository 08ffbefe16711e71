/*
 * Checks which periods `generateIntervals` offers, where each begins and ends, and that
 * `findPosition` finds them again. Most cases run in the zone of this process; those about clock
 * changes start a Node process for each zone. Periods are expected newest first throughout.
 */
import {execFileSync} from 'node:child_process';
import {findPosition, generateIntervals} from './dateRanges';

type Options = Partial<Parameters<typeof generateIntervals>[0]>;
/**
 * Fixes today at Wednesday 15 May 2024 unless a case brings its own, since the options are spread
 * last.
 */
const list = (options: Options) => generateIntervals({kind: 'day', today: new Date(2024, 4, 15), ...options});

/** So late in the evening that west of Greenwich it is the next day in UTC. */
const createdAt = new Date(2024, 4, 12, 23, 30).toISOString();
/**
 * A creation date later than today must still leave the current period on offer.
 */
const tomorrow = new Date(2024, 4, 16, 12).toISOString();

// The week of 12 May, a Sunday, is offered whole although the store began on its last day. Going
// back from 31 March must not skip or repeat a month, as February has no 31st, and 2024 has a 29
// February.
it.each<Options & {labels: string[]}>([
  {kind: 'day', createdAt, labels: ['15 may', '14 may', '13 may', '12 may']},
  {kind: 'week', createdAt, labels: ['13 may - 19 may', '06 may - 12 may']},
  {kind: 'month', createdAt, labels: ['mayo']},
  {kind: 'year', createdAt, labels: ['2024']},
  {kind: 'personalized', createdAt, labels: []},
  {kind: 'day', createdAt: tomorrow, labels: ['15 may']},
  {kind: 'week', createdAt: tomorrow, labels: ['13 may - 19 may']},
  {
    kind: 'month',
    today: new Date(2024, 2, 31),
    createdAt: new Date(2023, 10, 30).toISOString(),
    locale: 'pt-BR',
    labels: ['março', 'fevereiro', 'janeiro', 'dezembro', 'novembro'],
  },
  {
    kind: 'day',
    today: new Date(2024, 2, 1),
    createdAt: new Date(2024, 1, 28).toISOString(),
    locale: 'pt-BR',
    labels: ['01 mar', '29 fev', '28 fev'],
  },
])('offers $labels to a store of $createdAt', ({labels, ...options}) => {
  expect(list(options).map(({label}) => label)).toEqual(labels);
});

it.each([
  {kind: 'day', count: 31},
  {kind: 'week', count: 31},
  {kind: 'month', count: 13},
  {kind: 'year', count: 3},
] as const)('goes back by $count of the kind $kind without a date of creation', ({kind, count}) => {
  expect(list({kind})).toHaveLength(count);
  // A date that can't be read counts as none, so the list is as long as without one.
  expect(list({kind, createdAt: 'unknown'})).toHaveLength(count);
});

it('begins and ends each period with whole days of this device', () => {
  // Monday at midnight to the last millisecond of Sunday, in local time.
  const [start, end] = [new Date(2024, 4, 13), new Date(2024, 4, 19, 23, 59, 59, 999)];
  expect(list({kind: 'week'})[0]).toMatchObject({
    id: start.getTime(),
    startDate: start.toISOString(),
    endDate: end.toISOString(),
  });
});

it.each([
  // Clocks that change at midnight, that skipped a whole day, that change at another hour or never.
  'America/Santiago',
  'America/Sao_Paulo',
  'Pacific/Apia',
  'Europe/Madrid',
  'America/Bogota',
])('leaves no instant out between the days of %s', (TZ) => {
  // Runs as text in another process because the zone is set through `TZ` when that starts. The
  // path is relative, so the tests must run from the root of the project.
  const script = `
    const {findPosition, generateIntervals} = require('./src/modules/Movements/utils/dateRanges.ts');
    const today = new Date(2024, 9, 1);
    const days = generateIntervals({kind: 'day', today, createdAt: '2011-01-01T12:00:00Z'});
    console.log(JSON.stringify({days, september13: findPosition(days, '2024-09-13')}));
  `;
  // `tsx/cjs` lets plain Node require a TypeScript file; the result comes back as JSON on standard
  // output.
  const output = execFileSync(process.execPath, ['--require', 'tsx/cjs', '-e', script], {env: {...process.env, TZ}});
  const {days, september13}: {days: ReturnType<typeof list>; september13: number} = JSON.parse(String(output));

  // From 2011 to October 2024 there are about 5020 days; the bound keeps the loop below from
  // passing on a short list.
  expect(days.length).toBeGreaterThan(5000);
  // After `slice(1)`, `index` points at the next newer day: the older one's last millisecond plus
  // 1 must be the newer one's start.
  days.slice(1).forEach(({endDate}, index) => expect(Date.parse(endDate) + 1).toBe(days[index]!.id));
  // JavaScript reads a bare date as midnight UTC, still 12 September in the Americas, yet the 13th
  // must be found.
  expect(days[september13]!.label).toBe('13 sep');
});

it.each(['day', 'week', 'month', 'year'] as const)('finds a %s by its first day', (kind) => {
  const intervals = list({kind});
  // Looking up each start in turn must give 0, 1, 2 and so on, so no period is taken for its
  // neighbor.
  expect(intervals.map(({startDate}) => findPosition(intervals, startDate))).toEqual([...intervals.keys()]);
  // 2019 lies before the oldest period of each kind, even of the three years on offer.
  expect(findPosition(intervals, '2019-01-01')).toBe(-1);
  expect(findPosition(intervals, '')).toBe(-1);
});
