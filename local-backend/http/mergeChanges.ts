import {z} from 'zod';
import {isRecord, type Fields} from '@/modules/core/utils/isRecord';
import {refuse} from './refuse';

/** The member of a body that names what its user has changed, with the values that he saw before. */
export const wasSchema = z.record(z.string(), z.unknown()).nullish();

/** Tells the app what the fields say by now. */
export const refuseOutdated = (now: object) =>
  refuse(409, 'Somebody else has changed this meanwhile', 'CHANGED_MEANWHILE', {now});

interface MergeRules {
  /** Lists that are merged item by item, with what tells one item from another. */
  lists?: Record<string, (item: never) => unknown>;
  /** Numbers, also those of a list's items, to which the changes of both are added. */
  counts?: string[];
}

/** The demo's pictures are stored without this part, which depends on who asks for them. */
const ORIGIN_OF_PICTURE = /^https?:\/\/[^/]+(?=\/pictures\/)/;

/** Whatever is empty is the same, and so are a flag and its number in the database. */
function normalise(value: unknown): unknown {
  if (value === undefined || value === null || value === '') return null;
  if (Array.isArray(value)) return value.map(normalise);
  if (typeof value === 'string') return value.replace(ORIGIN_OF_PICTURE, '');
  if (!isRecord(value)) return String(typeof value === 'boolean' ? Number(value) : value);
  const members = Object.keys(value)
    .sort()
    .map((name) => [name, normalise(value[name])] as const);
  return Object.fromEntries(members.filter(([, member]) => member !== null));
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(normalise(one)) === JSON.stringify(normalise(other));

/** What is added to a number goes no further than four decimals. */
const add = (current: unknown, wanted: unknown, before: unknown) =>
  Number((Number(current ?? 0) + Number(wanted ?? 0) - Number(before ?? 0)).toFixed(4));

/**
 * What has to be stored of a body so that it changes only what its user has changed. `was` holds these fields as he saw
 * them before; without it the body counts as it is. Where somebody else has changed the same in the meantime, and both
 * can't be kept, the write is refused with what the fields say `now`.
 */
export function mergeChanges<Body extends object>(
  stored: object,
  body: Body,
  was: object | null | undefined,
  rules: MergeRules = {},
): Partial<Body> {
  if (!was) return body;
  const {merged, now} = mergeFields(stored as Fields, body as Fields, was as Fields, rules);
  if (Object.keys(now).length === 0) return merged as Partial<Body>;
  throw refuseOutdated(now);
}

function mergeFields(stored: Fields, body: Fields, was: Fields, rules: MergeRules) {
  const {lists = {}, counts = []} = rules;
  const merged: Fields = {};
  const now: Fields = {};

  for (const name of Object.keys(was).filter((field) => Object.hasOwn(body, field) && body[field] !== undefined)) {
    const [current, wanted, before] = [stored[name], body[name], was[name]];
    const identify = lists[name];
    if (identify) {
      const list = mergeLists(toList(current), toList(wanted), toList(before), {identify, counts});
      merged[name] = list.merged;
      if (list.now.length > 0) now[name] = list.now;
    } else if (counts.includes(name)) {
      merged[name] = add(current, wanted, before);
    } else if (isRecord(current) && isRecord(wanted) && isRecord(before)) {
      const part = mergeFields(current, wanted, before, {counts});
      merged[name] = {...current, ...part.merged};
      if (Object.keys(part.now).length > 0) now[name] = part.now;
    } else if (isSame(current, before) || isSame(current, wanted)) {
      merged[name] = wanted;
    } else {
      now[name] = current ?? null;
    }
  }
  return {merged, now};
}

const toList = (value: unknown) => (Array.isArray(value) ? (value as unknown[]) : []);

interface ListRules {
  identify: (item: never) => unknown;
  counts: string[];
}

/** Items that one has added or deleted are so for both; what is in both lists is merged by its fields. */
function mergeLists(stored: unknown[], wanted: unknown[], was: unknown[], {identify, counts}: ListRules) {
  const index = (list: unknown[]) => new Map(list.map((item) => [identify(item as never), item]));
  const [current, sent, before] = [index(stored), index(wanted), index(was)];
  const now: Fields[] = [];

  const kept = [...sent].flatMap(([id, item]) => {
    const [storedItem, oldItem] = [current.get(id), before.get(id)];
    // Deleted elsewhere, and left alone here.
    if (storedItem === undefined && oldItem !== undefined && isSame(item, oldItem)) return [];
    if (!isRecord(item) || !isRecord(storedItem)) return [item];
    // Whoever adds what somebody else has just added has seen none of it.
    const seen = isRecord(oldItem) ? oldItem : {};
    const changed = Object.keys(item).filter((name) => name !== 'id' && !isSame(item[name], seen[name]));
    const changes = Object.fromEntries(changed.map((name) => [name, seen[name] ?? null]));
    const merge = mergeFields(storedItem, item, changes, {counts});
    if (Object.keys(merge.now).length > 0) {
      // Who doesn't know it by its id yet needs all of it, except for what he has counted himself.
      const counted = Object.fromEntries(counts.map((name) => [name, seen[name]]));
      now.push(seen.id === undefined ? {...storedItem, ...counted} : {id: storedItem.id, ...merge.now});
    }
    return [{...storedItem, ...merge.merged}];
  });
  const addedElsewhere = [...current].filter(([id]) => !sent.has(id) && !before.has(id)).map(([, item]) => item);
  return {merged: [...kept, ...addedElsewhere], now};
}
