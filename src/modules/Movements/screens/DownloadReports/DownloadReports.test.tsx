/*
 * Drives the reports sheet in the test app with the file platform mocked, and checks the requests
 * sent, the files saved and opened, the message shown and the route left behind. It covers the
 * balance files, the card terminal report, the choice between file and e-mail, and the e-mail
 * form. One shop serves all the tests, and the mocks' calls are cleared before each so that counts
 * start at zero.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {endOfDay} from 'date-fns/endOfDay';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {COUNTRIES} from '@/modules/core/tables/countries';
import type {DateRangeType} from '@/modules/Movements/types';
import {files} from '@/platform/files';
import {
  answerWith,
  currentRoute,
  failRequests,
  openShop,
  press,
  renderInApp,
  sentTo,
  type Shop,
} from '@/testing/renderInApp';

// Jest lifts this call above the imports, so the sheet and this test get the same mock.
jest.mock('@/platform/files');

/**
 * The keys pdf and xlsx equal the formats in the table below, which look up their address by them.
 */
const ADDRESSES = {
  pdf: 'POST /orchestrator/reports/v3/generate-pdf/balance',
  xlsx: 'POST /orchestrator/reports/v3/generate-excel/balance',
  pos: 'POST /orchestrator/generate_report/generate-report-transaction',
};
const FAILURE = /^Ocurrió un error al intentar descargar tu reporte/;

let shop: Shop;

beforeAll(async () => {
  // The slash is there on purpose, as it can't stand in a file name: the saved file is expected to
  // say 24_7.
  shop = await openShop({name: 'Esquina 24/7'});
});
beforeEach(() => jest.clearAllMocks());

/**
 * Gives the same two moments as ISO text and as milliseconds. The end moves to the last
 * millisecond of its day, so that day counts in full.
 */
const createRange = (start: Date, end: Date) => ({
  startDate: start.toISOString(),
  endDate: endOfDay(end).toISOString(),
  startDateTp: start.getTime(),
  endDateTp: endOfDay(end).getTime(),
});
/**
 * Months count from 0 in Date, so 2 is March.
 */
const march = createRange(new Date(2026, 2, 1), new Date(2026, 2, 31));

interface Opening {
  rangeType?: DateRangeType;
  rangeDate?: typeof march;
  hasPOSTrx?: boolean;
  visitor?: Shop;
}

/**
 * Only hasPOSTrx has no default here, so the sheet's own default applies when a test leaves it
 * out.
 */
const openReports = ({rangeType = 'month', rangeDate = march, hasPOSTrx, visitor = shop}: Opening = {}) =>
  renderInApp('reportsDrawer', {rangeType, rangeDate, hasPOSTrx}, {shop: visitor});

it.each([
  {row: 'Descargar balance en PDF', format: 'pdf'},
  {row: 'Descargar balance en Excel', format: 'xlsx'},
] as const)('"$row" saves one file, closes the sheet and opens the file', async ({row, format}) => {
  await openReports();
  press(/^Reporte de balance/);
  expect(screen.getByText('Vas a descargar el reporte del mes “marzo”')).toBeVisible();
  // Kept in a variable so that the same button can be pressed twice in a row, before the first
  // download is done.
  const button = screen.getByRole('button', {name: row});
  fireEvent.press(button);
  fireEvent.press(button);

  expect(await screen.findByText('Reporte descargado con éxito.')).toBeVisible();
  expect(currentRoute()?.name).toBe('Home');
  // Only the number of digits is checked, not their value. The backslashes are doubled because the
  // pattern is built from a string.
  const path = expect.stringMatching(new RegExp(`^/downloads/tallimo/Esquina 24_7-balance-\\d{12}\\.${format}$`));
  expect(files.download).toHaveBeenCalledTimes(1);
  expect(files.download).toHaveBeenCalledWith(expect.stringMatching(new RegExp(`\\.${format}$`)), path);
  await waitFor(() => expect(files.open).toHaveBeenCalledWith(path));
  // A list of exactly one body also shows that the second press sent no request.
  expect(sentTo(ADDRESSES[format]).map(({body}) => body)).toEqual([
    {
      payload: {
        storeId: shop.store.id,
        userId: shop.userId,
        firstDate: march.startDateTp,
        secondDate: march.endDateTp,
        type: 'month',
        timezone: expect.any(String),
        locale: 'es-CO',
        zoom: '30%',
      },
    },
  ]);
});

it('says when a file is lost, and closes no screen that was opened meanwhile', async () => {
  // The promise runs its function at once and puts its reject in here, so the test decides when
  // the download fails.
  let lose = () => {};
  const loss = new Promise<void>((_, reject) => (lose = () => reject(new Error('lost'))));
  jest.mocked(files.download).mockReturnValueOnce(loss);
  await openReports();
  press(/^Reporte de balance/);
  press('Descargar balance en PDF');
  // The download must be under way before the sheet is closed, or the loss would not meet it
  // midway.
  await waitFor(() => expect(files.download).toHaveBeenCalled());
  act(() => navigationRef.goBack());
  act(() => navigationRef.navigate('filtersV2'));

  lose();
  expect(await screen.findByText(FAILURE)).toBeVisible();
  // Going back blindly after the work would have closed this screen in place of the sheet.
  expect(currentRoute()?.name).toBe('filtersV2');
  expect(files.open).not.toHaveBeenCalled();
});

// Only the country differs between the first two cases and only the kind of range between the
// first and the third, so each condition is tested by itself.
it.each([
  {rangeType: 'week', countryId: COUNTRIES.COLOMBIA, isEnabled: true},
  {rangeType: 'week', countryId: COUNTRIES.BRASIL, isEnabled: false},
  {rangeType: 'personalized', countryId: COUNTRIES.COLOMBIA, isEnabled: false},
] as const)('reports the card terminal of a $rangeType in country $countryId: $isEnabled', async (options) => {
  const {countryId, isEnabled, rangeType} = options;
  answerWith({[ADDRESSES.pos]: [{data: {url: 'https://files.test/a1.pdf'}}]});
  const visitor = {...shop, user: {...shop.user, country_id: countryId}};
  await openReports({rangeType, hasPOSTrx: true, visitor});
  // The terminal's card is the second one. It is pressed in the disabled cases too, where no
  // request may follow.
  fireEvent.press(screen.getAllByTestId('report-card')[1]!);

  // This address takes calendar days, unlike the balance reports, which take milliseconds.
  const days = {storeId: shop.store.id, startDate: '2026-03-01', endDate: '2026-03-31'};
  if (isEnabled) await waitFor(() => expect(files.open).toHaveBeenCalled());
  expect(sentTo(ADDRESSES.pos).map(({body}) => body)).toEqual(isEnabled ? [days] : []);
});

// For a range of one's own the limit lies between 31 and 32 days. Day 32 of January rolls over to
// 1 February, and day 365 is 31 December 2026.
it.each([
  {rangeType: 'month', days: 31, isSent: false},
  {rangeType: 'personalized', days: 31, isSent: false},
  {rangeType: 'personalized', days: 32, isSent: true},
  {rangeType: 'year', days: 365, isSent: true},
] as const)('sends a $rangeType range of $days days by e-mail: $isSent', async ({rangeType, days, isSent}) => {
  await openReports({rangeType, rangeDate: createRange(new Date(2026, 0, 1), new Date(2026, 0, days))});
  expect(screen.queryByTestId('email-input') !== null).toBe(isSent);
});

describe('by e-mail', () => {
  const year: Opening = {rangeType: 'year', rangeDate: createRange(new Date(2026, 0, 1), new Date(2026, 11, 31))};
  // A function, so that the button is looked up anew after the text has changed.
  const send = () => screen.getByRole('button', {name: 'Solicitar reporte'});
  const type = (email: string) => fireEvent.changeText(screen.getByTestId('email-input'), email);

  it('has both files sent once to a well-formed address', async () => {
    // The store's own address should fill the field before anything is typed.
    await openReports({...year, visitor: {...shop, store: {...shop.store, email: 'esquina@tallimo.example'}}});
    expect(screen.getByText(/^Solicitarás el reporte del año/)).toHaveTextContent(/“2026”/);
    expect(screen.getByTestId('email-input')).toHaveDisplayValue('esquina@tallimo.example');
    type('ana@tallimo');
    expect(screen.getByText(/^El correo ingresado no tiene un formato válido/)).toBeVisible();
    expect(send()).toBeDisabled();

    // The space at the end is typed on purpose: the request below must carry the address without
    // it.
    type('ana@tallimo.example ');
    const button = send();
    fireEvent.press(button);
    fireEvent.press(button);
    expect(await screen.findByText(/^Enviaremos el reporte al correo ana@tallimo\.example/)).toBeVisible();
    expect(currentRoute()?.name).toBe('Home');
    const [pdf, xlsx] = [ADDRESSES.pdf, ADDRESSES.xlsx].map((address) => sentTo(address).map(({body}) => body));
    expect(pdf).toEqual([{email: 'ana@tallimo.example', payload: expect.objectContaining({type: 'year'})}]);
    // The list for PDF holds one body, so equality shows that Excel was also asked once, with the
    // same address and payload.
    expect(xlsx).toEqual(pdf);
  });

  // The first path matches Excel alone, so one refused file is enough to report a failure although
  // the other goes through. The second path is the beginning of both addresses and so affects both
  // requests.
  it.each([
    {
      trouble: 'one of the files is refused',
      failure: {path: '/orchestrator/reports/v3/generate-excel', status: 400},
      outcome: FAILURE,
    },
    {
      trouble: 'only the answers are lost',
      failure: {path: '/orchestrator/reports/v3', status: 'drop', afterwards: true, times: 6},
      outcome: 'Tu último intento sí funcionó',
    },
  ] as const)('tells how it went when $trouble', async ({failure, outcome}) => {
    failRequests(failure);
    await openReports(year);
    type('ana@tallimo.example');
    fireEvent.press(send());
    expect(await screen.findByText(outcome)).toBeVisible();
  });
});
