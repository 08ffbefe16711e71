/** The calendars' own names, apart from those that the date library gives the rest of the app. Weeks start on Sunday here. */
const LANGUAGES = {
  es: {
    months: [
      ...['Enero', 'Febrero', 'Marzo', 'Abril', 'Mayo', 'Junio'],
      ...['Julio', 'Agosto', 'Septiembre', 'Octubre', 'Noviembre', 'Diciembre'],
    ],
    shortMonths: ['Ene', 'Feb', 'Mar', 'Abr', 'May', 'Jun', 'Jul', 'Ago', 'Sep', 'Oct', 'Nov', 'Dic'],
    shortWeekdays: ['Dom', 'Lun', 'Mar', 'Mié', 'Jue', 'Vie', 'Sáb'],
    initials: ['D', 'L', 'M', 'M', 'J', 'V', 'S'],
    previousMonth: 'Mes anterior',
    nextMonth: 'Mes siguiente',
    emptyRange: 'Inicio - Fin',
  },
  pt: {
    months: [
      ...['Janeiro', 'Fevereiro', 'Março', 'Abril', 'Maio', 'Junho'],
      ...['Julho', 'Agosto', 'Setembro', 'Outubro', 'Novembro', 'Dezembro'],
    ],
    shortMonths: ['Jan', 'Fev', 'Mar', 'Abr', 'Mai', 'Jun', 'Jul', 'Ago', 'Set', 'Out', 'Nov', 'Dez'],
    shortWeekdays: ['Dom', 'Seg', 'Ter', 'Qua', 'Qui', 'Sex', 'Sáb'],
    initials: ['D', 'S', 'T', 'Q', 'Q', 'S', 'S'],
    previousMonth: 'Mês anterior',
    nextMonth: 'Próximo mês',
    emptyRange: 'Início - Fim',
  },
};

export type CalendarLanguage = (typeof LANGUAGES)['es'];

/** A locale record of the date library, or a name. */
export type CalendarLocale = {name?: string} | string;

let defaultLanguage = LANGUAGES.es;

/** The language of every calendar that is given no locale. */
export function setCalendarLanguage(language: keyof typeof LANGUAGES) {
  defaultLanguage = LANGUAGES[language];
}

/** Only a record named exactly "pt-br" gives Portuguese. */
export function findLanguage(locale?: CalendarLocale): CalendarLanguage {
  if (!locale) return defaultLanguage;
  return LANGUAGES[typeof locale === 'object' && locale.name === 'pt-br' ? 'pt' : 'es'];
}

/** Names that start on Sunday, in the order of the columns, which start on Monday. */
export const fromMonday = (names: string[]) => [...names.slice(1), names[0]];

export const getWeekDayNames = ({initials}: CalendarLanguage) => fromMonday(initials);
