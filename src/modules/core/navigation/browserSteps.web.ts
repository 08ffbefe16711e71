import {programmaticNavigation} from './programmaticNavigation';

/**
 * The browser has already gone a step back when the app hears of it, and returns when the page stays. What opens over
 * the page has to wait for that, or it takes the page's own step.
 */
export function afterBrowserStep(callback: () => void) {
  if (window.event instanceof PopStateEvent) {
    window.addEventListener('popstate', () => setTimeout(callback), {once: true});
  } else {
    callback();
  }
}

/** Lets the browser ask before it reloads or closes the app. */
export function askBeforeReload() {
  const ask = (event: BeforeUnloadEvent) => {
    if (!programmaticNavigation.isActive) event.preventDefault();
  };
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
}
