import type {PersistedClient} from '@tanstack/react-query-persist-client';
import {cacheText} from './cacheText';
import type {QueryFamily} from './QueryFamily';

/** Android can't read a value above 2 MB, and each change of a query writes all of it again. */
const MOST_LETTERS = 500_000;

/** Without these no shop opens, so they come before all that is newer. */
const NEEDED_AT_START: QueryFamily[] = [
  'session-user',
  'get-stores',
  'get-permissions',
  'feature-flags',
  'get-store-types',
];

/** Where the keys of these families hold what somebody has searched for. */
const SEARCH_AT: Partial<Record<QueryFamily, number>> = {
  'get-products': 3,
  'get-incomes': 3,
  'get-expenses': 3,
  'debts-search': 2,
  FIND_PRODUCT_SKU: 2,
  'search-store-types': 3,
};

type KeptQuery = PersistedClient['clientState']['queries'][number];

const isSearch = ({queryKey}: KeptQuery) => Boolean(queryKey[SEARCH_AT[queryKey[0]] ?? NaN]);

/** The app opens with the present day, week or month, not with one that is over. */
function isOfOldDays({queryHash}: KeptQuery) {
  const end = /endDate\W+(\d{13})\b/.exec(queryHash)?.[1];
  return end !== undefined && Number(end) < Date.now();
}

const isNeeded = ({queryKey}: KeptQuery) => NEEDED_AT_START.includes(queryKey[0]);

const compare = (one: KeptQuery, other: KeptQuery) =>
  Number(isNeeded(other)) - Number(isNeeded(one)) || other.state.dataUpdatedAt - one.state.dataUpdatedAt;

/** Lists that a sale on credit is made from, and that a shop of some years can't keep whole. */
const CONTACT_LISTS: QueryFamily[] = ['clients', 'providers', 'contacts'];

const isContactList = ({queryKey}: KeptQuery) => CONTACT_LISTS.includes(queryKey[0]);

/** The list with as many contacts as there is room for, first those that the latest records name. */
function cutContacts({state, ...query}: KeptQuery, room: number, texts: string[]) {
  const contacts = state.data as {id: string}[];
  const byId = new Map(contacts.map((contact) => [contact.id, contact]));
  const named = texts.flatMap((text) => [...text.matchAll(/"contactId":"([^"]+)"/g)]);
  const latestFirst = new Set([...named.flatMap(([, id]) => byId.get(id!) ?? []), ...contacts]);

  const kept = new Set<object>();
  let left = room;
  for (const contact of latestFirst) {
    left -= cacheText.write(contact).length + 1;
    if (left <= 0) break;
    kept.add(contact);
  }
  return cacheText.write({...query, state: {...state, data: contacts.filter((contact) => kept.has(contact))}});
}

/** Writes what the next run opens with: what every start needs, then the newest of the rest, while there is room. */
export function writeKeptCache({buster, timestamp, clientState}: PersistedClient) {
  const queries = clientState.queries.filter((query) => !isSearch(query) && !isOfOldDays(query)).sort(compare);
  const texts = queries.map(cacheText.write);
  let room = MOST_LETTERS;
  const kept = queries.flatMap((query, index) => {
    let text = texts[index]!;
    // The other half is for what comes after it.
    if (text.length > room && isContactList(query)) text = cutContacts(query, room / 2, texts);
    if (text.length > room) return [];
    room -= text.length;
    return [text];
  });

  return `{"buster":${JSON.stringify(buster)},"timestamp":${timestamp},"clientState":{"mutations":[],"queries":[${kept.join()}]}}`;
}
