import {navigationRef} from '../../navigation/navigationRef';
import {readPage} from './readPage';

/** A low window scrolls as a whole: a new page starts at its top, and one that comes back where it was left. */
export function keepPlaces() {
  // A browser would do so too, a moment later and by its own steps, and hide a sheet that has just opened.
  history.scrollRestoration = 'manual';
  const tops = new Map<string, number>();
  let page = navigationRef.getCurrentRoute()?.key;

  return navigationRef.addListener('state', () => {
    const {route, isSheet} = readPage();
    if (!route || route.key === page) return;
    if (page) tops.set(page, window.scrollY);
    if (!isSheet) window.scrollTo(0, tops.get(route.key) ?? 0);
    page = route.key;
  });
}
