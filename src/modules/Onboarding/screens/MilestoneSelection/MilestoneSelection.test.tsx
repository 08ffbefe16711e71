import {fireEvent, screen} from '@testing-library/react-native';
import {useOnboardingStore} from '@/modules/Onboarding/hooks/useOnboardingStore';
import {currentRoute, openAccount, renderInApp} from '@/testing/renderInApp';

const {setOnboardingData} = useOnboardingStore.getState();

const open = async () => renderInApp('MilestoneSelection', undefined, {shop: await openAccount()});
const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('¿Otro? ¿Cuál?'), text);
const button = () => screen.getByTestId('continue-button');
const readGoals = () => useOnboardingStore.getState().data.milestone_selection;

it('drops the goals of a kind of business that is no longer chosen', async () => {
  setOnboardingData('macrocategory', {macrocategories: [1]});
  setOnboardingData('milestone_selection', {milestones: [4, 6, 2]});
  await open();
  fireEvent.press(screen.getByText('Controlar lo que me deben'));
  fireEvent.press(button());
  expect(readGoals().milestones).toEqual([6, 3]);
  expect(currentRoute()?.name).toBe('ActivateNotifications');
});

it.each([
  {text: ' Diseñar mi carta ', isValid: true},
  {text: 'Vender 2 veces más', isValid: false},
  {text: '   ', isValid: false},
])('takes "$text" for a goal: $isValid', async ({text, isValid}) => {
  await open();
  type(text);
  fireEvent.press(button());
  expect(readGoals()).toEqual(isValid ? {milestones: [9], customMilestoneText: text.trim()} : {milestones: []});

  if (isValid) return;
  fireEvent.press(screen.getByText('Ver estadísticas avanzadas'));
  fireEvent.press(button());
  expect(readGoals()).toEqual({milestones: [6]});
});

it('can be skipped, which forgets earlier goals', async () => {
  setOnboardingData('milestone_selection', {milestones: [9], customMilestoneText: 'Vender más'});
  await open();
  expect(screen.getByPlaceholderText('¿Otro? ¿Cuál?')).toHaveProp('value', 'Vender más');
  fireEvent.press(screen.getByText('Omitir'));
  expect(readGoals()).toEqual({milestones: []});
  expect(currentRoute()?.name).toBe('ActivateNotifications');
});
