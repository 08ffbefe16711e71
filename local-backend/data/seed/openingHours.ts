/*
 * Stores the opening hours of both stores, one row per store and day of the week, whose list of
 * slots allows for a pause.
 */
import {WEEK} from '../../books/openingHours';
import type {Database} from '../database';
import {idOf} from './chance';

type Slot = [openTime: string, closeTime: string];

const shopDay: Slot[] = [['07:00', '21:00']];
const cafeDay: Slot[] = [
  ['07:00', '11:00'],
  ['12:00', '20:00'],
];

export function seedOpeningHours(db: Database, shopId: string, cafeId: string) {
  for (const dayOfWeek of WEEK) {
    for (const [storeId, day] of [[shopId, shopDay] as const, [cafeId, cafeDay] as const]) {
      // Seconds are added here, so '07:00' is stored as '07:00:00'.
      const slots = day.map(([openTime, closeTime]) => ({openTime: `${openTime}:00`, closeTime: `${closeTime}:00`}));
      db.insert('storeHours', {id: idOf(`${dayOfWeek} at ${storeId}`), storeId, dayOfWeek, slots});
    }
  }
}
