import {onSessionEnd} from '@/modules/core/session/onSessionEnd';
import {isRecord} from '@/modules/core/utils/isRecord';

interface OwnChange {
  before: unknown;
  after: unknown;
  /** Without an answer nobody knows. */
  isStored: boolean;
}

const changes = new Map<string, OwnChange[]>();
onSessionEnd(() => changes.clear());

/** What this phone itself has changed. On a slow line its next form may open before it shows that. */
export const ownChanges = {
  /** `was` has the changed fields of the body, as they were before. */
  add(id: string | undefined, {body, was, isStored}: {body: object; was: object; isStored: boolean}) {
    if (id) changes.set(id, [...(changes.get(id) ?? []), {before: was, after: body, isStored}]);
  },
  /** Whether these changes alone have made what is stored `now` out of what the form has `seen`. */
  explain: (id: string | undefined, seen: object, now: object) => leadTo(now, seen, (id && changes.get(id)) || []),
};

const read = (fields: unknown, name: string) => (isRecord(fields) ? fields[name] : undefined);

const pickField =
  (name: string) =>
  ({before, after, isStored}: OwnChange) =>
    isRecord(before) && name in before ? {before: before[name], after: read(after, name), isStored} : [];

function leadTo(now: unknown, seen: unknown, own: OwnChange[]): boolean {
  // A list is typed upon the one that the form showed, so it would take out again what was stored since.
  if (Array.isArray(now)) return false;
  if (isRecord(now)) {
    return Object.entries(now).every(([name, value]) => leadTo(value, read(seen, name), own.flatMap(pickField(name))));
  }
  let value = now;
  for (const {before, after, isStored} of [...own].reverse()) {
    if (isSame(value, after)) value = before;
    // Somebody else has put there what came after it.
    else if (isStored) return false;
    if (isSame(value, seen)) return true;
  }
  return false;
}

const toText = (value: unknown) => String(typeof value === 'boolean' ? Number(value) : (value ?? ''));

const isSame = (one: unknown, other: unknown) => toText(one) === toText(other);
