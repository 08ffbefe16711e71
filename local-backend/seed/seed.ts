import {ROLE} from '@/modules/core/tables/roles';
import type {Database} from '../database';
import {defaultPermissions} from '../rolePermissions';
import type {Settings} from '../settings';

const DAY = 24 * 60 * 60_000;

export function seed(db: Database, kind: Settings['SEED']) {
  if (kind === 'empty') return;
  const now = Date.now();
  const people = [
    {id: 'c0de0001-0000-4000-8000-000000000001', uid: 'ana', firstName: 'Ana', lastName: 'Ruiz', phone: '+573001234567'},
    {id: 'c0de0001-0000-4000-8000-000000000002', uid: 'luis', firstName: 'Luis', lastName: 'Paz', phone: '+573007654321'},
  ];
  for (const {uid, phone, ...person} of people) {
    db.insert('accounts', {uid, provider: 'phone', phoneNumber: phone, createdAt: now, lastLoginAt: now});
    db.insert('users', {uid, phone, countryId: 1, createdAt: now, ...person});
  }
  const stores = [
    {id: 'c0de0002-0000-4000-8000-000000000001', name: 'Tienda Sol', storeTypeId: 578, createdAt: now - 183 * DAY},
    {id: 'c0de0002-0000-4000-8000-000000000002', name: 'Café Luna', storeTypeId: 11, createdAt: now - 100 * DAY},
  ];
  for (const store of stores) {
    db.insert('stores', {countryId: 1, ...store});
    db.insert('employees', {
      id: `${store.id}-1`,
      storeId: store.id,
      userId: people[0].id,
      role: ROLE.OWNER,
      permissions: defaultPermissions(ROLE.OWNER),
      createdAt: store.createdAt,
    });
  }
  db.insert('employees', {
    id: `${stores[0].id}-2`,
    storeId: stores[0].id,
    userId: people[1].id,
    role: ROLE.EMPLOYEE_LIMITED,
    permissions: defaultPermissions(ROLE.EMPLOYEE_LIMITED),
    createdAt: stores[0].createdAt + DAY,
  });
}
