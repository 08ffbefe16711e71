import {onSessionEnd} from '@/modules/core/session/onSessionEnd';
import {isRecord, type Fields} from '@/modules/core/utils/isRecord';

const toText = (value: unknown) => String(typeof value === 'boolean' ? Number(value) : (value ?? ''));

const changes = new Map<string, object[]>();
onSessionEnd(() => changes.clear());

/** What this phone itself has changed. On a slow line its next form may open before it shows that. */
export const ownChanges = {
  /** `was` names the changed fields of the body. */
  add(id: string | undefined, body: object, was: object) {
    if (id) changes.set(id, [...(changes.get(id) ?? []), pickChanged(body as Fields, was as Fields)]);
  },
  /** Whether all that these fields of a record say now comes from this phone. */
  explain: (id: string | undefined, now: object) => areOwn(now as Fields, (id && changes.get(id)) || []),
};

const pickChanged = (body: Fields, was: Fields): Fields =>
  Object.fromEntries(
    Object.entries(was).map(([name, old]) => {
      const value = body[name];
      return [name, isRecord(value) && isRecord(old) ? pickChanged(value, old) : value];
    }),
  );

const areOwn = (now: Fields, versions: unknown[]): boolean =>
  Object.entries(now).every(([name, value]) => {
    const own = versions.flatMap((version) => (isRecord(version) && name in version ? [version[name]] : []));
    return isRecord(value) ? areOwn(value, own) : own.some((version) => isSame(value, version));
  });

/** The items of a stored list may have more members than those that were sent. */
function isSame(stored: unknown, sent: unknown): boolean {
  if (Array.isArray(stored)) {
    return Array.isArray(sent) && stored.length === sent.length && stored.every((item, i) => isSame(item, sent[i]));
  }
  if (!isRecord(stored) || !isRecord(sent)) return toText(stored) === toText(sent);
  return Object.keys(stored).every((name) => !(name in sent) || isSame(stored[name], sent[name]));
}
