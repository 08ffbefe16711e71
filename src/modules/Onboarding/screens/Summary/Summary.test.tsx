/*
 * Checks the last step of the guided set-up, from the press on the start button to the opened
 * store. Every test begins with a new account and a full set of earlier answers, since the screen
 * builds its request from the onboarding store. The cases cover a plain creation, an answer lost
 * on the way, a store created elsewhere in the meantime and a suspended user. Where it matters how
 * many stores exist, the tests ask the back end and not the app.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {useFeatureOnboardingStore} from '@/modules/Onboarding/hooks/useFeatureOnboardingStore';
import {useOnboardingStore} from '@/modules/Onboarding/hooks/useOnboardingStore';
import {
  answerWith,
  currentRoute,
  currentSession,
  failRequests,
  openAccount,
  renderInApp,
  sentTo,
} from '@/testing/renderInApp';

const CREATION = 'POST /core/v1/stores/stores/create-store';

/**
 * The shape of the `store_data` answer; tests change the name and the country through it.
 */
const named = (storeName: string, countryId: number = COUNTRIES.COLOMBIA) => ({
  store: {userName: 'Ana', storeName, storeType: ''},
  countryId,
});

let newcomer: Awaited<ReturnType<typeof openAccount>>;

// Runs before each test, so the changes one test makes to these answers are overwritten for the
// next.
beforeEach(async () => {
  newcomer = await openAccount();
  const {setOnboardingData, changeOnboardingStatus} = useOnboardingStore.getState();
  setOnboardingData('store_data', named('Sopas Ana'));
  setOnboardingData('macrocategory', {macrocategories: [3]});
  setOnboardingData('store_type_selection', {storeTypeKey: 'restaurant', storeTypeName: 'Restaurante'});
  setOnboardingData('milestone_selection', {milestones: [2, 1]});
  changeOnboardingStatus('summary');
});

/**
 * Reads over the account's own connection, so the result doesn't depend on what the app believes
 * it has created.
 */
const readStores = async () => (await newcomer.get(`/core/users/${newcomer.userId}/stores`)).body;
const start = () => fireEvent.press(screen.getByRole('button', {name: 'Empezar'}));

/**
 * `stores` turning null in the session is taken as the sign that a store has opened.
 */
const expectStoreToOpen = () => waitFor(() => expect(currentSession().stores).toBeNull());

it('creates one store from all the answers and offers the first tasks', async () => {
  await renderInApp('Summary', undefined, {shop: newcomer});
  screen.getByText(/desde las mesas/);
  // Two presses in a row must lead to a single creation, which the one-element array below proves.
  start();
  start();
  await expectStoreToOpen();

  // The milestones keep the order in which they were chosen, 2 before 1. `originId` isn't among
  // the values useSummary passes, so it is added on the way to the request.
  expect(sentTo(CREATION).map(({body}) => body)).toEqual([
    {
      name: 'Sopas Ana',
      storeTypeKey: 'restaurant',
      countryId: 1,
      macrocategoryIds: [3],
      storeMilestoneIds: [2, 1],
      originId: 1,
    },
  ]);
  expect(currentSession().user?.first_name).toBe('Ana');
  // The reset comes after the store has opened, so it needs a wait of its own.
  await waitFor(() => expect(useOnboardingStore.getState().onboardingStatus).toBe('not_started'));
  expect(useFeatureOnboardingStore.getState().getUserData(newcomer.userId).isNewOnboardingUser).toBe(true);
});

it('changes the store that a lost answer has left behind, also after a few steps back', async () => {
  const {setOnboardingData} = useOnboardingStore.getState();
  setOnboardingData('store_data', named('Sopas Ana', COUNTRIES.ESPANA));
  await renderInApp('Summary', undefined, {shop: newcomer});
  // The back end still carries out the creation, but the app never gets the answer. Three dropped
  // requests are enough for the error to appear.
  failRequests({method: 'POST', path: '/core/v1/stores', status: 'drop', afterwards: true, times: 3});
  start();
  await screen.findByText('Ocurrió un error al cargar la información');

  // Going back unmounts nothing that the creation relies on, so new answers must change the store
  // already begun.
  fireEvent.press(screen.getByTestId('go-back-icon'));
  setOnboardingData('store_data', named('Cremas Ana', COUNTRIES.ESPANA));
  setOnboardingData('store_type_selection', {storeTypeKey: 'beauty', storeTypeName: 'Belleza'});
  fireEvent.press(await screen.findByRole('button', {name: 'Lo haré después'}));
  start();
  // No creation beyond the three dropped ones has been sent at this point.
  expect(sentTo(CREATION)).toHaveLength(3);
  // waitFor repeats its callback, so the button is pressed again until it turns busy.
  await waitFor(() => {
    start();
    expect(screen.getByRole('button', {name: 'Empezar'})).toBeBusy();
  });
  await expectStoreToOpen();
  const {body: kinds} = await newcomer.get(`/core/store-types/search?country_id=${COUNTRIES.ESPANA}`);
  // The answers hold a key while the store holds an id, so the expected id is looked up by key.
  const {id} = kinds.find(({type_key}: {type_key: string}) => type_key === 'beauty');
  // Exactly one store with the new name and type: the first one was changed and no second one was
  // added.
  expect(await readStores()).toEqual([expect.objectContaining({name: 'Cremas Ana', storeTypeId: id})]);
});

it('opens the store that the user has created on another phone meanwhile', async () => {
  await renderInApp('Summary', undefined, {shop: newcomer});
  // Sent after the screen has opened, so the app hasn't seen this store when the user presses
  // start.
  await newcomer.post('/core/v1/stores/stores/create-store', {name: 'Caldos Ana', storeTypeKey: 'bar', countryId: 1});
  start();
  await expectStoreToOpen();
  // "Sopas Ana" must not appear: the existing store is opened and keeps its name.
  expect(await readStores()).toEqual([expect.objectContaining({name: 'Caldos Ana'})]);
});

it('opens no store for a suspended user', async () => {
  answerWith({[`GET /orchestrator/users/user-status/${newcomer.userId}`]: [{data: {id: 5}}, {data: {id: 5}}]});
  await renderInApp('Summary', undefined, {shop: newcomer});
  start();
  await waitFor(() => expect(currentRoute()?.name).toBe('ErrorSuspendedAccount'));
  // The suspended user is led away before openStore runs, so the back end has no store either.
  expect(await readStores()).toEqual([]);
});
