import {findLanguage, setCalendarLanguage} from 'native-ui-kit/dates/languages';
import type {TextTree} from '@/data/tree/esCO';
import type {Locale} from '@/data/tree/translations';
import {formatDate} from '@/modules/core/format/formatDate';
import {notices} from '@/platform/notices';
import type {QuestionButton} from '@/platform/notices/types';

interface AlertOptions {
  title?: string;
  subtitle?: string;
  /** First button, which turns the question down. */
  t1?: string;
  press1?: () => void;
  style1?: QuestionButton['style'];
  /** Second button. */
  t2?: string;
  press2?: () => void;
  style2?: QuestionButton['style'];
}

/** The short names of the months for calendars of embedded modules, which are Spanish in either language. */
export const monthNamesShort = findLanguage('es').shortMonths.map((name) => `${name}.`);

/** Calendars that are given no language of their own follow this one. */
export const configCalendar = (language: Locale) => setCalendarLanguage(language === 'pt-BR' ? 'pt' : 'es');

/** Dates, calendars and yes-or-no questions in one language. */
export const LanguageFormatter = (language: Locale, {no, yes}: TextTree['commons']) => ({
  formatDate: (date: Date | number, formatStr = 'dd MMM yyyy') => formatDate({date, formatStr, locale: language}),

  configCalendar: () => configCalendar(language),

  newAlertMessage: ({title = '', subtitle, t1, press1, style1, t2, press2, style2}: AlertOptions) =>
    notices.ask({
      title,
      message: subtitle,
      buttons: [
        {text: t1 || no, onPress: press1, style: style1 || 'cancel'},
        {text: t2 || yes, onPress: press2, style: style2 || 'default'},
      ],
    }),
});
