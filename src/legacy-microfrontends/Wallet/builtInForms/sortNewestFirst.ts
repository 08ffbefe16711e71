import {compareDesc} from 'date-fns/compareDesc';
import {isValid} from 'date-fns/isValid';
import {parseISO} from 'date-fns/parseISO';

/** A list with a date that can't be read, as one written for people, keeps its order. */
export function sortNewestFirst<Item extends {date: string}>(items: Item[]) {
  if (!items.every(({date}) => isValid(parseISO(date)))) return items;
  return [...items].sort((one, other) => compareDesc(parseISO(one.date), parseISO(other.date)));
}
