import {i18n} from '@/modules/core/language/i18n';

/** Fetches the texts that no screen of the app shows. A module asks for them before it shows one. */
export async function addLaterTexts() {
  const {laterResources} = await import('./laterResources');
  for (const [language, {translation}] of Object.entries(laterResources)) {
    i18n.addResourceBundle(language, 'translation', translation, true);
  }
}
