/** The language's text tree. The texts by key come from the hook of the same name in react-i18next. */
export {useLanguageContext as useTranslation} from '@/modules/core/language/LanguageContextProvider';
