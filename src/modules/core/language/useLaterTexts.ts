import {useEffect} from 'react';
import {whenIdle} from '@/platform/shared/whenIdle';
import {i18n} from './i18n';

async function addLaterTexts() {
  const {laterResources} = await import('@/data/texts/later/laterResources');
  for (const [language, {translation}] of Object.entries(laterResources)) {
    i18n.addResourceBundle(language, 'translation', translation, true);
  }
}

/** Fetches the texts that no screen of the app shows, for embedded modules, once the first screens are drawn. */
export function useLaterTexts() {
  useEffect(() => {
    // Without a connection they come at the next start.
    const timer = whenIdle(() => addLaterTexts().catch(() => {}));
    return () => clearTimeout(timer);
  }, []);
}
