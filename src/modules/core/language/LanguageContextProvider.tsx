import {createContext, useContext, useState, type ReactNode} from 'react';
import type {TextTree} from '@/data/tree/esCO';
import type {Locale} from '@/data/tree/translations';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {device} from '@/platform/device';
import {getTranslations} from './getTranslations';
import {getFaq, getPaymentsFAQ} from './helpTexts';
import {LanguageFormatter} from './LanguageFormatter';
import {getLocalPicture, type LocalPicture} from './localPictures';
import {useInitApp} from './useInitApp';

interface LanguageContextValue extends TextTree {
  selectedLanguage: Locale;
  /** Holds until the country changes; an empty language stands for the device's own. */
  setSelectedLanguage(language?: Locale): void;
  getImagesIcons(name: LocalPicture): ReturnType<typeof getLocalPicture>;
  getFaq(): ReturnType<typeof getFaq>;
  getPaymentsFAQ: typeof getPaymentsFAQ;
  languageFormatter: ReturnType<typeof LanguageFormatter>;
}

const LanguageContext = createContext({} as LanguageContextValue);

/** The text tree of the country's language, with formats and pictures to match. */
export const useLanguageContext = () => useContext(LanguageContext);

function findDeviceLanguage(): Locale {
  const tag = device.preferredLanguages().find((preferred) => /^(es|pt)/.test(preferred));
  return tag?.startsWith('pt') ? 'pt-BR' : 'es-CO';
}

export function LanguageContextProvider({children}: {children: ReactNode}) {
  const {country} = useGlobalContext();
  const {isReady} = useInitApp();
  const [chosen, setChosen] = useState<{language: Locale; country: typeof country}>();

  const languageOfCountry = country.locale === 'pt-BR' ? 'pt-BR' : 'es-CO';
  const selectedLanguage = chosen?.country === country ? chosen.language : languageOfCountry;
  const texts = getTranslations(isReady)[selectedLanguage];

  const value: LanguageContextValue = {
    ...texts,
    selectedLanguage,
    setSelectedLanguage: (language) => setChosen({language: language || findDeviceLanguage(), country}),
    getImagesIcons: (name) => getLocalPicture(selectedLanguage, name),
    getFaq: () => getFaq(selectedLanguage),
    getPaymentsFAQ,
    languageFormatter: LanguageFormatter(selectedLanguage, texts.commons),
  };

  return <LanguageContext value={value}>{children}</LanguageContext>;
}
