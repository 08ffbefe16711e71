/*
 * Names the people of the demo and writes their accounts, users and jobs. Ids are derived from
 * names, so other seeding steps can refer to a person without looking anything up, and no two
 * people here may share a name. Signing in and working in a store are separate rows, so a job can
 * exist before its person has a user.
 */
import {defaultPermissions} from '../../books/rolePermissions';
import type {Database} from '../database';
import {findPicture} from '../pictures/pictures';
import {idOf} from './chance';

export const COLOMBIA = 1;

export interface Store {
  id: string;
  name: string;
  createdAt: number;
}

export const owner = {id: idOf('Ana Ruiz'), firstName: 'Ana', lastName: 'Ruiz', phone: '+573001234567'};
export const seller = {id: idOf('Luis Paz'), firstName: 'Luis', lastName: 'Paz', phone: '+573007654321'};
export const secondSeller = {
  id: idOf('Valentina Mora'),
  firstName: 'Valentina',
  lastName: 'Mora',
  phone: '+573151112233',
};
/** Signs in with Google, and has a shop that sold nothing yet. */
export const stationer = {
  id: idOf('Marta Gil'),
  firstName: 'Marta',
  lastName: 'Gil',
  phone: '+573012223344',
  email: 'marta.gil@example.com',
};

/** Who works in the restaurant beside its owner. */
export const waiters = [
  {id: idOf('Camila Torres'), firstName: 'Camila', lastName: 'Torres', phone: '+573025556677'},
  {id: idOf('Mateo León'), firstName: 'Mateo', lastName: 'León', phone: '+573048889900'},
];
export const cook = {id: idOf('Nelly Franco'), firstName: 'Nelly', lastName: 'Franco', phone: '+573057778899'};

type Person = typeof owner & {email?: string};

/** All know the app, so nothing is explained to them at the start. */
const seenHints = {
  legalModalNotifications: true,
  home_walkthrough_showed: true,
  NEW_HOME_MODAL_LOCATION: true,
  alert_inbox_walkthrough_showed: true,
  inbox_alerts_walkthrough_showed: true,
};

/**
 * The account's uid comes from the first name alone, so first names must differ as well. An email
 * makes it a Google sign-in; otherwise the phone is used.
 */
export function seedPerson(db: Database, person: Person, createdAt: number) {
  const {firstName, phone, email} = person;
  const uid = idOf(`account of ${firstName}`);
  const signIn = email ? {provider: 'google.com', email} : {provider: 'phone', phoneNumber: phone};
  db.insert('accounts', {uid, ...signIn, createdAt, lastLoginAt: createdAt});
  const imageUrl = findPicture(`${firstName} ${person.lastName}`);
  db.insert('users', {uid, countryId: COLOMBIA, firstTimes: seenHints, imageUrl, createdAt, ...person});
}

interface Employee {
  /**
   * Left out for someone who was invited but has no user yet.
   */
  id?: string;
  firstName: string;
  lastName: string;
  phone: string;
  role: number;
  enabled?: boolean;
  /** The part of all tips. Those without one share the rest. */
  tipPercentage?: number;
}

export function seedEmployee(
  db: Database,
  store: Store,
  {id: userId, firstName, lastName, phone, role, enabled = true, tipPercentage}: Employee,
) {
  // The phone is cut after three characters: '+573001234567' becomes '+57' and '3001234567', so
  // only a prefix of that length fits. The role is added to the creation time, so staff of one
  // store sort by role.
  db.insert('employees', {
    id: idOf(`${firstName} at ${store.name}`),
    storeId: store.id,
    userId,
    name: `${firstName} ${lastName}`,
    phone,
    phoneCode: phone.slice(0, 3),
    numberPhone: phone.slice(3),
    role,
    permissions: defaultPermissions(role),
    enabled,
    tipPercentage,
    createdAt: store.createdAt + role,
  });
}
