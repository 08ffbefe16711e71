import {randomUUID} from 'node:crypto';
import {LONGEST_NAME} from '@/modules/core/forms/textLengths';
import {COUNTRIES_V2} from '@/modules/core/tables/countries';
import {ROLE} from '@/modules/core/tables/roles';
import type {Database} from '../data/database';
import type {Member, User} from '../http/access';
import {isTimeZone} from './calendar';
import {defaultPermissions} from './rolePermissions';

/** These four belong to other programs; the app only hands them back. */
const carried = ['cardColors', 'storeData', 'paymentsData', 'banner'] as const;

type StoreRow = Record<string, unknown> & {createdAt: number} & Record<(typeof carried)[number], string | null>;

/** The stores that somebody works in, in the order in which they came to them. */
export const listStores = (db: Database, userId: string) =>
  db
    .all<StoreRow>(
      `SELECT stores.*, employees.role AS userType FROM stores JOIN employees ON employees.storeId = stores.id
       WHERE employees.userId = :userId AND employees.enabled = 1 AND employees.deletedAt IS NULL
         AND stores.deletedAt IS NULL
       ORDER BY employees.createdAt, stores.createdAt`,
      {userId},
    )
    .map(describeStore);

export const findStore = (db: Database, userId: string, storeId: string) =>
  listStores(db, userId).find(({id}) => id === storeId);

function describeStore({
  deletedAt,
  timeZone,
  toldUntil,
  lastTransactionCount,
  macrocategoryIds,
  storeMilestoneIds,
  ...store
}: StoreRow) {
  const values = carried.map((name) => [name, store[name] === null ? null : JSON.parse(store[name])]);
  return {
    ...store,
    ...Object.fromEntries(values),
    id: String(store.id),
    createdAt: new Date(store.createdAt).toISOString(),
  };
}

export function getCountry(db: Database, storeId: string) {
  const store = db.get<{countryId: number}>('SELECT countryId FROM stores WHERE id = :storeId', {storeId});
  return COUNTRIES_V2.find(({id}) => id === store?.countryId) ?? COUNTRIES_V2[0]!;
}

/** The zone that a device asks for, if it has a known name, else that of the store. */
export function getTimeZone(db: Database, storeId: string, wanted?: string) {
  if (wanted && isTimeZone(wanted)) return wanted;
  const store = db.get<{timeZone: string | null}>('SELECT timeZone FROM stores WHERE id = :storeId', {storeId});
  return store?.timeZone ?? getCountry(db, storeId).timeZone;
}

/** What is written while no phone asks goes by the days that the owner's phone showed last. */
export async function followOwner(db: Database, {storeId, role}: Member, timeZone: string) {
  if (role !== ROLE.OWNER || timeZone === getTimeZone(db, storeId)) return;
  await db.write(async () => db.update('stores', storeId, {timeZone}));
}

export const getFullName = ({firstName, lastName}: Pick<User, 'firstName' | 'lastName'>) =>
  [firstName, lastName].filter(Boolean).join(' ').slice(0, LONGEST_NAME);

/** A new store belongs to whoever opens it. */
export function createStore(db: Database, owner: User, store: Record<string, unknown>) {
  const storeId = randomUUID();
  const createdAt = Date.now();
  db.transaction(() => {
    db.insert('stores', {id: storeId, ...store, createdAt});
    db.insert('employees', {
      id: randomUUID(),
      storeId,
      userId: owner.id,
      name: getFullName(owner),
      phone: owner.phone,
      role: ROLE.OWNER,
      permissions: defaultPermissions(ROLE.OWNER),
      createdAt,
    });
  });
  return storeId;
}
