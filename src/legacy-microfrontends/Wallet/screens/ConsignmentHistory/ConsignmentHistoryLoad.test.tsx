import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openShop, sentTo} from '@/testing/renderInApp';
import {renderInWallet} from '../../testing/renderInWallet';
import {ConsignmentHistoryLoad} from './ConsignmentHistoryLoad';

const DAY = 24 * 60 * 60_000;

/** For which payouts the back end was asked, with the days that they span. */
const readPeriods = () =>
  sentTo('POST /orchestrator/wallet-rewards-sdui')
    .map(({body}) => body as {view: string; params: {intervalType: string; startDate: string; endDate: string}})
    .filter(({view}) => view === 'walletConsignmentHistory')
    .map(({params}) => [
      params.intervalType,
      Math.round((Date.parse(params.endDate) - Date.parse(params.startDate)) / DAY) > 7 ? 'a month' : 'a week',
    ]);

const press = (name: string) => act(async () => fireEvent.press(await screen.findByRole('button', {name})));

it('asks for the payouts of this week, then of the month that was chosen after going back once', async () => {
  await renderInWallet(<ConsignmentHistoryLoad />, {shop: await openShop()});
  await waitFor(() => expect(readPeriods()).toEqual([['weeks', 'a week']]));

  await press('Elegir periodo');
  await act(async () => fireEvent(screen.getByTestId('bottom-off-canvas-modal-test-id'), 'requestClose'));
  expect(screen.queryByRole('button', {name: 'Este mes'})).toBeNull();

  await press('Elegir periodo');
  await press('Este mes');
  await waitFor(() => expect(readPeriods()).toHaveLength(2));
  expect(readPeriods()[1]).toEqual(['months', 'a month']);
});
