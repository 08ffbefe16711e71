import {hashKey} from '@tanstack/react-query';
import {isRecord, type Fields} from '@/modules/core/utils/isRecord';

const orNull = (value: unknown) => (value === '' || value === undefined ? null : value);
const isSame = (one: unknown, other: unknown) => hashKey([orNull(one)]) === hashKey([orNull(other)]);

/**
 * What the changes replace: the changed fields, as they were before. What was empty is `null`. A field that the user has
 * changed since he first saw it counts also when it is stored by now, as somebody else may have replaced it again.
 */
export function findReplaced(changed: object, before: object, firstSeen = before): Fields {
  const [old, first] = [before as Fields, firstSeen as Fields];
  return Object.fromEntries(
    Object.entries(changed).flatMap(([name, value]) => {
      const [previous, seen] = [old[name], first[name]];
      if (isSame(value, previous) && isSame(value, seen)) return [];
      if (!isRecord(value) || !isRecord(previous)) return [[name, orNull(previous)]];
      return [[name, findReplaced(value, previous, isRecord(seen) ? seen : undefined)]];
    }),
  );
}

/**
 * Lays the fields of one record over another. Items of a list are known by their ids, and the others stay; a list
 * without ids is all that there is.
 */
export function overlay(record: object, fields: object): Fields {
  const changed = {...(record as Fields)};
  for (const [name, value] of Object.entries(fields)) {
    const old = changed[name];
    if (isRecord(value) && isRecord(old)) changed[name] = overlay(old, value);
    else if (Array.isArray(value) && Array.isArray(old) && areItems(value)) changed[name] = overlayItems(old, value);
    else changed[name] = value;
  }
  return changed;
}

const hasId = (item: unknown): item is Fields => isRecord(item) && item.id !== undefined;

const areItems = (list: unknown[]): list is Fields[] => list.length > 0 && list.every(hasId);

function overlayItems(items: unknown[], changes: Fields[]) {
  const known = new Set(items.filter(hasId).map(({id}) => id));
  const changed = items.map((item) => {
    const change = hasId(item) && changes.find(({id}) => id === item.id);
    return change ? {...item, ...change} : item;
  });
  return [...changed, ...changes.filter(({id}) => !known.has(id))];
}

/** What became known about a record after the user had seen it. */
export interface NewerVersion {
  seen: object;
  now: object;
}

/** The record as last known: fields that the form shows anew since then are newer still. */
export function bringUpToDate(seen: object, newer?: NewerVersion): Fields {
  const record = {...(seen as Fields)};
  if (!newer) return record;
  const [old, now] = [newer.seen as Fields, newer.now as Fields];
  for (const [name, value] of Object.entries(now)) {
    const [before, shown] = [old[name], record[name]];
    if (isSame(shown, before)) record[name] = value;
    else if (isRecord(shown) && isRecord(before) && isRecord(value)) {
      record[name] = bringUpToDate(shown, {seen: before, now: value});
    }
  }
  return record;
}
