import {act, fireEvent, screen} from '@testing-library/react-native';
import {HIGHER_PRIORITY_WAIT_TIME} from '@/modules/HomeV2/hooks/useModalPriorityStore';
import {productAnalytics} from '@/platform/productAnalytics';
import {storeReview} from '@/platform/storeReview';
import {failRequests, openShop, renderInApp, sentTo, server, settle} from '@/testing/renderInApp';
import {ModalNps} from './ModalNps';

const QUESTION = /recomiendes/;
const ANSWER = 'POST /orchestrator/help/nps/update-nps';

beforeEach(() => jest.useFakeTimers({doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick']}));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

async function openHome({isDue = true, knowsHome = true} = {}) {
  const shop = await openShop();
  if (isDue) server.backend.switches.dueSurveys.add(shop.userId);
  const open = async () => {
    await renderInApp(<ModalNps />, {shop, session: {firstTimes: {home_walkthrough_showed: knowsHome}}});
    await act(() => jest.advanceTimersByTimeAsync(HIGHER_PRIORITY_WAIT_TIME));
  };
  await open();
  return {openAgain: open};
}

it.each([
  {case: 'no survey is due', isDue: false},
  {case: 'the user is new to the app', knowsHome: false},
])('asks nothing while $case', async (situation) => {
  await openHome(situation);
  expect(screen.queryByText(QUESTION)).toBeNull();
});

it('sends score and comment, again after a failure, and asks only once', async () => {
  const {openAgain} = await openHome();
  expect(screen.getByTestId('button-nps')).toBeDisabled();
  fireEvent.press(screen.getByRole('radio', {name: '3'}));
  fireEvent.changeText(screen.getByPlaceholderText('(Opcional)'), 'Es lenta');

  failRequests({path: '/orchestrator/help/nps/update-nps', status: 503, times: 1});
  fireEvent.press(screen.getByTestId('button-nps'));
  await settle();
  expect(screen.getByText('Tuvimos problemas, vuelve a intentarlo.')).toBeOnTheScreen();

  fireEvent.press(screen.getByTestId('button-nps'));
  await settle();
  expect(screen.queryByText(QUESTION)).toBeNull();
  expect(screen.getByText('Calificación enviada con éxito. ¡Gracias!')).toBeOnTheScreen();
  expect(sentTo(ANSWER).at(-1)?.body).toMatchObject({qualification: '3', commentData: 'Es lenta'});

  screen.unmount();
  await openAgain();
  expect(screen.queryByText(QUESTION)).toBeNull();
});

it.each([
  {isAvailable: true, events: ['nps_modal_displayed', 'nps_score_submitted', 'nps_score_submitted_to_play_store']},
  {isAvailable: false, events: ['nps_modal_displayed', 'nps_score_submitted']},
])('lets who likes the app best say so in the store, if there is one: $isAvailable', async ({isAvailable, events}) => {
  const logEvent = jest.spyOn(productAnalytics, 'logEvent').mockImplementation();
  jest.spyOn(storeReview, 'isAvailable').mockResolvedValue(isAvailable);
  const request = jest.spyOn(storeReview, 'request').mockResolvedValue(true);
  await openHome();
  fireEvent.press(screen.getByRole('radio', {name: '5'}));
  expect(screen.queryByPlaceholderText('(Opcional)')).toBeNull();
  fireEvent.press(screen.getByTestId('button-nps'));
  await settle();

  expect(screen.queryByText(QUESTION)).toBeNull();
  expect(request).toHaveBeenCalledTimes(isAvailable ? 1 : 0);
  expect(logEvent.mock.calls.map(([name]) => name)).toEqual(events);
});
