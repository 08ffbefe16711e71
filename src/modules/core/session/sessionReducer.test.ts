/*
 * Checks the session reducer as a pure function: the starting commission, how flags and fields are
 * merged, and what outlives the end of a session.
 */
import {createSessionState, sessionReducer, type SessionAction} from './sessionReducer';

const start = createSessionState();
/**
 * Runs the actions in order, each on the state that the one before returned.
 */
const reduce = (...actions: SessionAction[]) => actions.reduce(sessionReducer, start);

// Zero is taken as no commission, just like undefined, so both give 2.99.
it.each([
  {commission: 3.5, taken: 3.5},
  {commission: 0, taken: 2.99},
  {commission: undefined, taken: 2.99},
])('takes $taken for a country with the commission $commission', ({commission, taken}) => {
  expect(createSessionState(commission).paymentsCommission).toBe(taken);
});

it('lays hint flags over those it has, and replaces everything else', () => {
  const state = reduce(
    {type: 'SET_FIRST_TIMES', payload: {home_walkthrough_showed: true}},
    {type: 'RESET_FIRST_TIMES'},
    {type: 'SET_PERMISSIONS', payload: ['SHOW_INVENTORY', 'ADD_TIP']},
    {type: 'SET_PERMISSIONS', payload: ['OPEN_BOX']},
  );

  // The reset turns `payment_tab` true and leaves the walkthrough flag, while the second
  // permission list replaces the first.
  expect(state).toEqual({
    ...start,
    permissions: ['OPEN_BOX'],
    firstTimes: {payment_tab: true, onboardingTransaction: true, home_walkthrough_showed: true},
  });
});

it('keeps nothing of the user once the session has ended', () => {
  const state = reduce(
    {type: 'SET_USER', payload: {id: 'u1', uid: 'ana', country_id: 1}},
    {type: 'SET_PERMISSIONS', payload: ['SHOW_INVENTORY']},
    {type: 'SET_STORES', payload: []},
    {type: 'SET_SELECTED_STORE', payload: 's2'},
    {type: 'SET_FIRST_TIMES', payload: {home_walkthrough_showed: true}},
    {type: 'SET_DEVICE_ID', payload: 'phone'},
    {type: 'END_SESSION'},
  );

  // The device id stays, since it belongs to the phone and not to the user.
  expect(state).toEqual({
    ...start,
    deviceId: 'phone',
    firstTimes: {payment_tab: true, onboardingTransaction: true},
  });
});
