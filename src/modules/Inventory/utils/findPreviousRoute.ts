import type {NavigationState, PartialState, Route} from '@react-navigation/native';

type AnyState = NavigationState | PartialState<NavigationState>;
type AnyRoute = Omit<Route<string>, 'key'> & {state?: AnyState};

/** The screen below the open one; inside a navigator, the one that was open there. */
export function findPreviousRoute({routes}: AnyState): AnyRoute | undefined {
  const previous: AnyRoute | undefined = routes.at(-2) ?? routes[0];
  return previous?.state ? findPreviousRoute(previous.state) : previous;
}
