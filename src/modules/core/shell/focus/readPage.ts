import {navigationRef} from '../../navigation/navigationRef';

/** What the page in front is given by its navigator. */
interface PageOptions {
  presentation?: string;
  tabBarLabel?: unknown;
  title?: string;
}

/** A sheet takes the focus itself, and leaves the page below its name and place. */
export const readPage = () => {
  const options = (navigationRef.getCurrentOptions() ?? {}) as PageOptions;
  return {route: navigationRef.getCurrentRoute(), options, isSheet: options.presentation === 'transparentModal'};
};
