import {format, type FormatOptions} from 'date-fns/format';
import {es} from 'date-fns/locale/es';
import {ptBR} from 'date-fns/locale/pt-BR';
import {readDate} from './readDate';

export interface FormatDateOptions extends Omit<FormatOptions, 'locale'> {
  date: Date | number | string;
  /** A pattern such as "dd MMM yyyy". */
  formatStr: string;
  locale?: string;
}

/** A date with Portuguese names for "pt-BR" and "pt", with Spanish ones otherwise. */
export const formatDate = ({date, formatStr, locale, ...options}: FormatDateOptions) =>
  format(readDate(date), formatStr, {...options, locale: locale === 'pt-BR' || locale === 'pt' ? ptBR : es});
