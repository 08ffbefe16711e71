/*
 * Runs the store type step inside the rendered app and checks what the user sees, which requests
 * go out and what ends up in the onboarding store. Earlier answers are put into that store before
 * the screen opens, because the screen works out its first selection from them. The tests follow a
 * choice from search to Continue, the owner's own words, taking a choice back, and a failed
 * search.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {queryClient} from '@/modules/core/query/queryClient';
import {useOnboardingStore} from '@/modules/Onboarding/hooks/useOnboardingStore';
import {answerWith, currentRoute, failRequests, openAccount, renderInApp, sentTo} from '@/testing/renderInApp';

const {setOnboardingData} = useOnboardingStore.getState();

const open = async () => renderInApp('StoreTypeSelection', undefined, {shop: await openAccount()});
/**
 * Waits for the card, since cards appear only after the search has been answered.
 */
const card = (typeKey: string) => screen.findByTestId(`store-type-card-${typeKey}`);
/**
 * Lists the selected cards without waiting, so a test first awaits a card. An empty array means
 * that nothing is chosen, and a second entry would show that two cards are selected at once.
 */
const chosen = () => screen.queryAllByRole('radio', {checked: true}).map(({props}) => props.testID);
const button = () => screen.getByTestId('continue-button');
const readChoice = () => useOnboardingStore.getState().data.store_type_selection;

it('offers what suits the business, and keeps what is chosen in this visit', async () => {
  setOnboardingData('macrocategory', {macrocategories: [1, 3]});
  setOnboardingData('store_type_selection', {storeTypeKey: 'liquorStore'});
  await open();
  await card('liquorStore');
  expect(chosen()).toEqual(['store-type-card-liquorStore']);

  fireEvent.press(await card('restaurant'));
  // Fresh results must not bring back the stored "liquorStore" over the choice made in this visit.
  await act(() => queryClient.refetchQueries({queryKey: ['search-store-types']}));
  expect(chosen()).toEqual(['store-type-card-restaurant']);

  fireEvent.press(button());
  expect(readChoice()).toEqual({storeTypeKey: 'restaurant', storeTypeName: 'Restaurante, bar o comida rápida'});
  expect(currentRoute()?.name).toBe('SocialProof');
  // The first load and the refetch make two requests; pressing a card sends none.
  expect(sentTo('GET /core/store-types/search?country_id=1&macrocategories=1,3&query=')).toHaveLength(2);
});

it('takes the words of the owner where nothing fits', async () => {
  await open();
  // Chosen first so that the typing below has a choice to drop.
  fireEvent.press(await card('pharmacy'));
  // Both texts arrive within the typing pause, so only the second one is searched for.
  fireEvent.changeText(screen.getByTestId('search-input'), 'para');
  fireEvent.changeText(screen.getByTestId('search-input'), 'paragüería');
  await screen.findByText('No encontramos resultados');
  expect(sentTo('GET /core/store-types/search?country_id=1&query=para')).toEqual([]);
  expect(button()).toBeDisabled();

  const ownWords = screen.getByTestId('empty-store-type-input');
  // The digit makes these words invalid; the same words without it are accepted below.
  fireEvent.changeText(ownWords, 'Paragüería 2');
  expect(button()).toBeDisabled();
  fireEvent.changeText(ownWords, 'Paragüería');
  fireEvent.press(button());
  // No found type matches "other" here, so `storeTypeName` is undefined, which toEqual treats like
  // a missing key.
  expect(readChoice()).toEqual({storeTypeKey: 'other'});
});

it('keeps the words of the owner while "other" is taken back and chosen again', async () => {
  // Here the search itself offers "other", so the text field stands below the grid and not below
  // the empty message.
  answerWith({
    'GET /core/store-types/search?country_id=1&query=': [
      {data: [{id: 13, name: 'Otro', description: 'Con tus palabras', type_key: 'other', order: 1}]},
    ],
  });
  await open();
  await card('other');
  const ownWords = screen.getByTestId('other-store-type-input');
  fireEvent.changeText(ownWords, 'Paragüería');
  // Valid words have selected the card without a press on it.
  expect(chosen()).toEqual(['store-type-card-other']);

  fireEvent.press(await card('other'));
  expect(chosen()).toEqual([]);
  // Only a found type other than "other" hides the field, so the same input is still on screen.
  expect(ownWords).toHaveProp('value', 'Paragüería');
  fireEvent.press(await card('other'));
  expect(button()).toBeEnabled();
});

it('says that the search has failed, and tries again', async () => {
  failRequests({path: '/core/store-types/search', status: 503, times: 12});
  await open();
  await waitFor(() => screen.getByText('Ocurrió un error al cargar la información'));
  // getByTestId throws when nothing matches, so this line checks that the field is offered despite
  // the failure.
  screen.getByTestId('empty-store-type-input');
  fireEvent.press(screen.getByText('Intentar de nuevo'));
  await card('restaurant');
});
