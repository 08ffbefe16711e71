import i18n, {type LanguageDetectorModule} from 'i18next';
import {setSpokenLanguage} from 'native-ui-kit/typography/spokenLabels';
import {initReactI18next} from 'react-i18next';
import {engineOptions, pluralForms} from '@/data/texts/engineSetup';
import {device} from '@/platform/device';
import {setPageLanguage} from './setPageLanguage';

const deviceLanguage: LanguageDetectorModule = {
  type: 'languageDetector',
  init: () => {},
  // Phones write "pt_BR" or "pt-BR", by their age.
  detect: () => (device.localeIdentifier() || device.preferredLanguages()[0] || '').split(/[_-]/)[0],
  cacheUserLanguage: () => {},
};

i18n.on('languageChanged', (language) => {
  setSpokenLanguage(language);
  // Of a language that the app doesn't speak, the texts are those of another.
  setPageLanguage(i18n.resolvedLanguage ?? 'es');
});
i18n.use(deviceLanguage).use(initReactI18next).use(pluralForms).init(engineOptions);

export {i18n};
