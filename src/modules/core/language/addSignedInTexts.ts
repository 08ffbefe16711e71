import {resources} from '@/data/texts/resources';
import {i18n} from './i18n';

for (const [language, {translation}] of Object.entries(resources)) {
  i18n.addResourceBundle(language, 'translation', translation);
}
