import type {Database} from '../database';
import {idOf} from './chance';

type Slot = [openTime: string, closeTime: string];

const shopDay: Slot[] = [['07:00', '21:00']];
const cafeDay: Slot[] = [
  ['07:00', '11:00'],
  ['12:00', '20:00'],
];
const cafeWeekend: Slot[] = [['08:00', '17:00']];

/** The café rests on Mondays. */
const hours: Record<string, {shop: Slot[]; cafe: Slot[]}> = {
  MONDAY: {shop: shopDay, cafe: []},
  TUESDAY: {shop: shopDay, cafe: cafeDay},
  WEDNESDAY: {shop: shopDay, cafe: cafeDay},
  THURSDAY: {shop: shopDay, cafe: cafeDay},
  FRIDAY: {shop: shopDay, cafe: cafeDay},
  SATURDAY: {shop: shopDay, cafe: cafeWeekend},
  SUNDAY: {shop: [['08:00', '14:00']], cafe: cafeWeekend},
};

export function seedOpeningHours(db: Database, shopId: string, cafeId: string) {
  for (const [dayOfWeek, {shop, cafe}] of Object.entries(hours)) {
    for (const [storeId, day] of [[shopId, shop] as const, [cafeId, cafe] as const]) {
      const slots = day.map(([openTime, closeTime]) => ({openTime: `${openTime}:00`, closeTime: `${closeTime}:00`}));
      db.insert('storeHours', {id: idOf(`${dayOfWeek} at ${storeId}`), storeId, dayOfWeek, slots});
    }
  }
}
