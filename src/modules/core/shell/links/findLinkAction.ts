import {getActionFromState} from '@react-navigation/native';

/** How the screens of a link are reached from where the user is. A page that is open already doesn't open a second time. */
export const findLinkAction: typeof getActionFromState = (state, config) => {
  const action = getActionFromState(state, config);
  if (action?.type !== 'NAVIGATE') return action;
  return {...action, payload: {...action.payload, pop: true}};
};
