/*
 * Runs the form inside the rendered app against a newly opened account and reads the results back
 * from its back end. One group of tests uses the single form, chosen by a flag, and checks the
 * store, the owner's name and the session. The others cover the guided set-up and a name known
 * beforehand.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {useEffect} from 'react';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {useOnboardingStore} from '@/modules/Onboarding/hooks/useOnboardingStore';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {
  answerWith,
  currentRoute,
  currentSession,
  failRequests,
  openAccount,
  renderInApp,
  sentTo,
} from '@/testing/renderInApp';
import {CreateStore} from './CreateStore';

let newcomer: Awaited<ReturnType<typeof openAccount>>;

// A new account for each test, so a store created by one is not counted by the next.
beforeEach(async () => {
  newcomer = await openAccount();
});

/**
 * Kept at load, so the shortened version can call the real timer and afterEach can put it back.
 */
const {setTimeout} = globalThis;
afterEach(() => void Object.assign(globalThis, {setTimeout}));

/** Makes a second of the app's pauses last ten milliseconds. Requests take their time as ever. */
const shortenPauses = () =>
  Object.assign(globalThis, {setTimeout: (run: () => void, ms = 0) => setTimeout(run, ms / 100)});

const oneForm = {new_onboarding: false};

const submit = () => fireEvent.press(screen.getByTestId('continue-button'));
const readUser = async () => (await newcomer.get(`/core/users/${newcomer.userId}`)).body;
const readStores = async () => (await newcomer.get(`/core/users/${newcomer.userId}/stores`)).body;

async function fillForm() {
  await renderInApp('CreateStore', undefined, {shop: newcomer, flags: oneForm});
  fireEvent.changeText(screen.getByTestId('name-input'), 'Ana');
  // The space at the end is deliberate: the store is expected as 'Tienda Sol'.
  fireEvent.changeText(screen.getByTestId('storeName-input'), 'Tienda Sol ');
  fireEvent.press(screen.getByTestId('storeType-input-button'));
  fireEvent.press(screen.getByText('Licorería'));
  fireEvent.press(screen.getByTestId('store-type-continue-button'));
}

async function expectStoreToOpen() {
  // The session's list turns null, not empty, once the store is being opened.
  await waitFor(() => expect(currentSession().stores).toBeNull());
  const [store, ...others] = await readStores();
  expect(store).toMatchObject({name: 'Tienda Sol', countryId: 1});
  // Proves that repeated presses or tries have not made a second store.
  expect(others).toEqual([]);
  expect(await keyValueStorage.getItem('@SelectedStore')).toBe(store.id);
}

it('creates one store, however often it is asked to, and opens it', async () => {
  await fillForm();
  for (let press = 0; press < 3; press++) submit();

  await expectStoreToOpen();
  expect(await readUser()).toMatchObject({firstName: 'Ana'});
  expect(currentSession().user?.first_name).toBe('Ana');
});

it('opens the store though the name cannot be saved yet, and saves that by itself', async () => {
  const rename = `PATCH /core/users/${newcomer.userId}`;
  // Replaced at once by the promise's resolver below. The tenth answer to the rename stays open
  // until the test calls it.
  let recover = (_answer: object) => {};
  const recovery = new Promise<object>((resolve) => {
    recover = resolve;
  });
  // Three tries of three requests each.
  answerWith({[rename]: [...Array(9).fill({status: 503}), {data: recovery}]});
  await fillForm();
  // Comes after the form is filled, so just the submission runs on short pauses: the wait of 3000
  // ms for the name takes 30.
  shortenPauses();
  submit();

  await expectStoreToOpen();
  // The store is open while the name is still unsaved, so opening it can't have depended on the
  // rename.
  expect(currentSession().user?.first_name).toBeNull();
  recover({});
  await waitFor(() => expect(currentSession().user?.first_name).toBe('Ana'));
  expect(sentTo(rename).at(-1)?.body).toEqual({firstName: 'Ana'});
});

it('keeps the form after a lost answer, and ends on the next try what it has begun', async () => {
  await fillForm();
  // The three lost answers use up the first submission. The second must still end with a single
  // store, which expectStoreToOpen checks.
  failRequests({method: 'POST', path: '/core/stores', status: 'drop', afterwards: true, times: 3});
  submit();

  await screen.findByText('Ocurrió un error al cargar la información');
  expect(currentSession().stores).toEqual([]);
  expect(screen.getByTestId('name-input')).toHaveProp('value', 'Ana');

  submit();
  await expectStoreToOpen();
  expect(screen.queryByText('Ocurrió un error al cargar la información')).toBeNull();
});

it('only takes down the names in the guided set-up', async () => {
  // Without the flag for the single form, the app shows the guided set-up.
  await renderInApp('CreateStore', undefined, {shop: newcomer});
  fireEvent.changeText(screen.getByTestId('name-input'), 'Ana');
  fireEvent.changeText(screen.getByTestId('storeName-input'), 'Tienda Sol');
  submit();

  expect(currentRoute()?.name).toBe('ChoiceMacrocategory');
  const {onboardingStatus, data} = useOnboardingStore.getState();
  expect(onboardingStatus).toBe('macrocategory');
  expect(data.store_data).toMatchObject({store: {userName: 'Ana', storeName: 'Tienda Sol'}, countryId: 1});
  // The answers are on the device alone; no store exists yet at this step.
  expect(await readStores()).toEqual([]);
});

it('begins with the name that Apple has given', async () => {
  function AfterSignUp() {
    const {nameUserApple, setNameUserApple} = useGlobalContext();
    useEffect(() => setNameUserApple('Ana'), [setNameUserApple]);
    // Holds the form back until the context has the name, so the form's first render already finds
    // it.
    return nameUserApple ? <CreateStore /> : null;
  }
  await renderInApp(<AfterSignUp />, {shop: newcomer});
  expect(screen.getByTestId('name-input')).toHaveProp('value', 'Ana');
});
