import type {QueryClient} from '@tanstack/react-query';
import {isRecord, type Fields} from '@/modules/core/utils/isRecord';
import {staleAfter, type StaleAfter} from './staleFamilies';

export interface ListedRecord {
  id?: unknown;
  /** Written as the lists have it; null once it is deleted. */
  record: object | null;
}

interface Row {
  id?: string;
}
type List = Row[] | {pages?: {result?: Row[]}[]} | undefined;

// A list within the record may have new items, which get their ids from the back end and can't be chosen before.
const isComplete = (value: unknown) =>
  !Array.isArray(value) || value.every((item) => !isRecord(item) || item.id !== undefined);

/** A changed record as the lists are to show it. */
export const toListed = (changed: object): ListedRecord => ({
  id: (changed as Fields).id,
  record: Object.fromEntries(Object.entries(changed).filter(([, value]) => isComplete(value))),
});

/** Shows what was saved in the lists that the write makes stale. Over a slow line it takes them seconds to come in anew. */
export function showInLists(write: StaleAfter, {id, record}: ListedRecord, queryClient: QueryClient) {
  const isIt = (row: Row) => id !== undefined && row.id === id;
  const change = (rows: Row[]) =>
    record ? rows.map((row) => (isIt(row) ? {...row, ...record} : row)) : rows.filter((row) => !isIt(row));

  queryClient.setQueriesData<List>(staleAfter(write), (list) => {
    const pages = Array.isArray(list) ? [{result: list}] : (list?.pages ?? []);
    // A list that has yet to be loaded must not pass for a new one.
    if (!pages.some(({result}) => result?.some(isIt))) return undefined;
    if (Array.isArray(list)) return change(list);
    return {...list, pages: pages.map((page) => ({...page, result: page.result && change(page.result)}))};
  });
}
