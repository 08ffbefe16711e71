import type {NavigationState, PartialState} from '@react-navigation/native';
import {useEffect} from 'react';
import {navigationRef} from '../../navigation/navigationRef';
import {keepPlaces} from './keepPlaces';
import {markKeyUse} from './markKeyUse';
import {readPage} from './readPage';
import {findHeading, findNearest, findOpenTab, isInView, layTrail, type Trail} from './trail';

const listPages = (state?: NavigationState | PartialState<NavigationState>): (string | undefined)[] =>
  state?.routes.flatMap((route) => [route.key, ...listPages(route.state)]) ?? [];

/**
 * Keeps the focus where the user is: on the heading of a page that opens, on what led to it once they come back, and on
 * the nearest control when theirs goes away. The title of the document names the page.
 */
export function useKeptFocus() {
  useEffect(markKeyUse, []);
  useEffect(keepPlaces, []);
  useEffect(() => {
    const root = document.getElementById('root')!;
    const trails = new Map<string, Trail>();
    let page = navigationRef.getCurrentRoute()?.key;
    let isNamed = false;
    /** Until something on the page has the focus. */
    let isOpening = false;
    let holder: Element | undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;

    const settle = () => {
      timer = undefined;
      const {route, options, isSheet} = readPage();
      const {activeElement, body} = document;
      const isFree = !activeElement || activeElement === body;
      const isGone = isFree && holder?.isConnected === false;
      if (isNamed && !isOpening && !isGone) return;

      const heading = isSheet ? undefined : findHeading();
      const name = options.tabBarLabel ? (options.title ?? route?.name) : heading?.textContent;
      if (!isSheet && name) {
        document.title = `${name} · Tallimo`;
        isNamed = true;
      }

      if (!isOpening && !isGone) return;
      if (!isFree && isInView(activeElement)) {
        isOpening = false;
        return;
      }
      // A page that is opening may get its heading later; some tabs have none.
      const place = heading ?? (isOpening || isSheet ? undefined : findOpenTab());
      const next = findNearest(trails.get(page ?? '') ?? []) ?? place;
      if (!next) return;
      if (!next.matches('button, a, [tabindex]')) next.tabIndex = -1;
      next.focus({preventScroll: isOpening});
      isOpening = false;
    };
    const settleSoon = () => {
      timer ??= setTimeout(settle, 50);
    };

    const remember = ({target}: Event) => {
      const key = navigationRef.getCurrentRoute()?.key;
      const trail = layTrail(target as Element, root);
      if (key && trail) trails.set(key, trail);
    };
    const hold = (event: FocusEvent) => {
      holder = event.target as Element;
      remember(event);
    };
    // Whoever presses beside a control lets go of it; one that is gone a moment later was taken away.
    const release = () =>
      setTimeout(() => {
        if (document.activeElement === document.body && holder?.isConnected) holder = undefined;
      });

    const openPage = () => {
      const route = navigationRef.getCurrentRoute();
      if (!route || route.key === page) return;
      const pages = new Set(listPages(navigationRef.getRootState()));
      // What closed pages were made of would stay in memory.
      for (const key of trails.keys()) if (!pages.has(key)) trails.delete(key);
      // The page that the app starts with leaves the focus alone.
      isOpening = page !== undefined;
      isNamed = false;
      page = route.key;
      settleSoon();
    };

    document.addEventListener('focusin', hold);
    document.addEventListener('focusout', release);
    // Not every browser gives the focus to what is pressed.
    document.addEventListener('click', remember, true);
    const stopFollowing = navigationRef.addListener('state', openPage);
    const observer = new MutationObserver(settleSoon);
    observer.observe(document.body, {childList: true, subtree: true});

    return () => {
      document.removeEventListener('focusin', hold);
      document.removeEventListener('focusout', release);
      document.removeEventListener('click', remember, true);
      stopFollowing();
      observer.disconnect();
      clearTimeout(timer);
    };
  }, []);
}
