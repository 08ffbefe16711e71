import {useTranslation} from 'react-i18next';

/** The language of the app's texts, "es" or "pt". */
export const useLocale = () => ({locale: useTranslation().i18n.language});
