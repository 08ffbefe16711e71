import {i18n} from './i18n';

/** Fetches the texts that no screen of the app shows. An embedded module asks for them before it shows one. */
export async function addLaterTexts() {
  const {laterResources} = await import('@/data/texts/later/laterResources');
  for (const [language, {translation}] of Object.entries(laterResources)) {
    i18n.addResourceBundle(language, 'translation', translation, true);
  }
}
