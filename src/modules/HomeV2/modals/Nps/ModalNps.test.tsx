/*
 * Runs the survey from the look for a due one to the sent score, against the test back end. It
 * checks who is asked, that a failed sending can be repeated, that nobody is asked twice, and when
 * the store's own review is requested. The helper openHome waits for the look itself, so that a
 * missing question means a decision and not a slow answer.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {ModalType, useModalPriorityStore} from '@/modules/HomeV2/hooks/useModalPriorityStore';
import {productAnalytics} from '@/platform/productAnalytics';
import {storeReview} from '@/platform/storeReview';
import {failRequests, openShop, pressEnabled, renderInApp, sentTo, server, settle} from '@/testing/renderInApp';
import {ModalNps} from './ModalNps';

const QUESTION = /recomiendes/;
const LOOK = 'POST /orchestrator/help/nps/post-nps';
const ANSWER = 'POST /orchestrator/help/nps/update-nps';

// Nothing else that could go first is drawn, so the survey needn't wait for it.
beforeEach(() => {
  // With 0 no other modal has a smaller number (TASK_FLOW has 2, LOCATION 3), so registerModal
  // activates the survey at once instead of after 3500 ms.
  useModalPriorityStore.setState(({modalPriority}) => ({modalPriority: {...modalPriority, [ModalType.NPS]: 0}}));
});
afterEach(() => jest.restoreAllMocks());

async function openHome({isDue = true, knowsHome = true} = {}) {
  const shop = await openShop();
  // The survey is made due only here, once for each shop; opening again doesn't renew it.
  if (isDue) server.backend.switches.dueSurveys.add(shop.userId);
  const open = async () => {
    // Requests of an earlier opening are still in the list, so the wait is for one more than
    // before: 0 to 1, then 1 to 2.
    const looks = sentTo(LOOK).length;
    await renderInApp(<ModalNps />, {shop, session: {firstTimes: {home_walkthrough_showed: knowsHome}}});
    await waitFor(() => expect(sentTo(LOOK)).toHaveLength(looks + 1));
    await settle();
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
  expect(await screen.findByTestId('button-nps')).toBeDisabled();
  fireEvent.press(screen.getByRole('radio', {name: '3'}));
  fireEvent.changeText(screen.getByPlaceholderText('(Opcional)'), 'Es lenta');

  // Only the first sending fails, so the second press has to succeed with the score and comment
  // still in the form.
  failRequests({path: '/orchestrator/help/nps/update-nps', status: 503, times: 1});
  await pressEnabled('Enviar');
  await screen.findByText('Tuvimos problemas, vuelve a intentarlo.');

  await pressEnabled('Enviar');
  await screen.findByText('Calificación enviada con éxito. ¡Gracias!');
  await waitFor(() => expect(screen.queryByText(QUESTION)).toBeNull());
  // Takes the last request, the one after the failure. The score 3 travels as the text '3'.
  expect(sentTo(ANSWER).at(-1)?.body).toMatchObject({qualification: '3', commentData: 'Es lenta'});

  // The same shop is opened anew, so the question stays away only if the first round left its
  // mark.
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
  fireEvent.press(await screen.findByRole('radio', {name: '5'}));
  // The best score leaves nothing to explain, so the comment field must not appear.
  expect(screen.queryByPlaceholderText('(Opcional)')).toBeNull();
  await pressEnabled('Enviar');

  await waitFor(() => expect(screen.queryByText(QUESTION)).toBeNull());
  expect(request).toHaveBeenCalledTimes(isAvailable ? 1 : 0);
  // Comparing the whole list checks the order too, and that no further event was logged.
  await waitFor(() => expect(logEvent.mock.calls.map(([name]) => name)).toEqual(events));
});
