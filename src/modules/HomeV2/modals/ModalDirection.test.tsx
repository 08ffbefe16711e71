/*
 * Draws ModalDirection alone in the app against a test shop and checks who is asked for the place
 * of the store, when, and what is kept of the answer. The clock is fake, so openHome itself has to
 * let the modal's waiting time pass. What was saved is then read back from the shop's back end.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {HIGHER_PRIORITY_WAIT_TIME, useModalPriorityStore} from '@/modules/HomeV2/hooks/useModalPriorityStore';
import {useFeatureOnboardingStore} from '@/modules/Onboarding/hooks/useFeatureOnboardingStore';
import {permissions} from '@/platform/permissions';
import type {PermissionAnswer} from '@/platform/permissions/types';
import {position} from '@/platform/position';
import {currentSession, openShop, renderInApp, settle} from '@/testing/renderInApp';
import {ModalDirection} from './ModalDirection';

const QUESTION = 'Personaliza tu experiencia';

beforeEach(() => {
  // These three stay real, so that queued asynchronous work can go on while the fake clock stands
  // still.
  jest.useFakeTimers({doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick']});
  jest.spyOn(position, 'getCurrent').mockResolvedValue({latitude: 4.711, longitude: -74.0721});
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * The seen hints must be stored before the app is drawn, since they decide whether the question is
 * due.
 */
async function openHome({countryId, seen}: {countryId?: number; seen?: object} = {}) {
  const shop = await openShop({countryId});
  if (seen) await shop.post('/core/user/set-props/firstTimes', {userId: shop.userId, props: seen});
  await renderInApp(<ModalDirection />, {shop});
  // LOCATION ranks behind TASK_FLOW, which nothing registers here, so its turn comes only after
  // the full wait.
  await act(() => jest.advanceTimersByTimeAsync(HIGHER_PRIORITY_WAIT_TIME));
  return {
    readSeen: async () => (await shop.post('/core/user/props/firstTimes', {id: shop.userId})).body,
    readStore: async () => (await shop.get(`/core/users/${shop.userId}/stores`)).body[0],
  };
}

it.each([
  {who: 'lives elsewhere', countryId: COUNTRIES.BRASIL},
  {who: 'was asked on another phone', seen: {NEW_HOME_MODAL_LOCATION: true}},
])('asks nobody who $who', async (person) => {
  await openHome(person);
  expect(screen.queryByText(QUESTION)).toBeNull();
  // An empty queue proves that no turn was asked for, and not just that the question is still
  // waiting.
  expect(useModalPriorityStore.getState()).toMatchObject({activeModal: null, registeredModals: []});
});

it('waits until the hint on the tab bar is closed', async () => {
  const {setAuxiliaryTooltip} = useFeatureOnboardingStore.getState();
  setAuxiliaryTooltip('create_product', true);
  await openHome();
  expect(screen.queryByText(QUESTION)).toBeNull();
  // The clock isn't moved again: closing the hint must be enough to bring up the question.
  await act(async () => setAuxiliaryTooltip('create_product', false));
  expect(screen.getByText(QUESTION)).toBeVisible();
});

it.each<{answer: PermissionAnswer; place: object}>([
  {answer: 'granted', place: {latitude: '4.711', longitude: '-74.0721'}},
  {answer: 'denied', place: {latitude: null, longitude: null}},
])('asks once, and keeps the place of the store when that is $answer', async ({answer, place}) => {
  // The position is available in both cases, so a latitude of null after 'denied' shows that the
  // answer was respected.
  jest.spyOn(permissions, 'request').mockResolvedValue(answer);
  const {readSeen, readStore} = await openHome();
  fireEvent.press(screen.getByText('Activar ubicación'));
  await settle();

  expect(screen.queryByText(QUESTION)).toBeNull();
  expect(await readSeen()).toMatchObject({NEW_HOME_MODAL_LOCATION: true});
  expect(await readStore()).toMatchObject(place);
  // The session may lack a latitude or hold null; both count as no place.
  expect(currentSession().store?.latitude ?? null).toBe((place as {latitude: string | null}).latitude);
});
