/*
 * Picks the banners for the home of a store from its debts, yesterday's sales and a few counts.
 * Each candidate is either a banner or false, and the filter at the end keeps the banners in the
 * order of the list. Debts and sales are summed for the member who asks, while the counts are
 * those of the whole store.
 */
import {formatCurrency} from '@/modules/core/format/formatCurrency';
import {ROLE} from '@/modules/core/tables/roles';
import {addDays, toDay, wholeDays} from '../books/calendar';
import {sumDebts} from '../books/debts';
import {addUp, sumMovements} from '../books/movements';
import {getCountry, getTimeZone} from '../books/stores';
import {SALE} from '../books/transactions';
import type {Database} from '../data/database';
import type {Member} from '../http/access';
import type {BannerKind} from './drawBanner';
import type {HomeTexts} from './texts';

/** So many of a product are soon gone. */
const FEW = 5;

/** What whoever runs the store wants to know in the morning. */
export function listBanners(db: Database, member: Member, {banners: texts}: HomeTexts, origin: string) {
  const {storeId, permissions} = member;
  const country = getCountry(db, storeId);
  const {contacts, amount: owed} = sumDebts(db, member, SALE);
  const sold = sumYesterday(db, member, getTimeZone(db, storeId));
  // Scarce means a stock of 1 to 5; what is sold out or below zero does not count. The query has
  // no table of its own, so it always gives one row.
  const {products, scarce, employees} = db.get<{products: number; scarce: number; employees: number}>(
    `SELECT
       (SELECT count(*) FROM products WHERE storeId = :storeId AND deletedAt IS NULL) AS products,
       (SELECT count(*) FROM products WHERE storeId = :storeId AND deletedAt IS NULL AND stock > 0 AND stock <= ${FEW})
         AS scarce,
       (SELECT count(*) FROM employees WHERE storeId = :storeId AND deletedAt IS NULL AND role <> ${ROLE.OWNER})
         AS employees`,
    {storeId},
  )!;

  const write = (value: number) => formatCurrency({country, value});
  // The texts travel in the address of the picture too, so it can be drawn from that address
  // alone.
  const describe = (id: BannerKind, text: {title: string; description: string}, path: string) => ({
    id,
    ...text,
    externalLink: `tallimo://${path}`,
    imageUrl: `${origin}/banners/${id}?${new URLSearchParams(text)}`,
  });
  const hasInventory = permissions.includes('SHOW_INVENTORY');
  return [
    sold > 0 && describe('sales', texts.sales(write(sold)), 'balance'),
    contacts > 0 && describe('debts', texts.debts(contacts, write(owed)), 'debts'),
    hasInventory && scarce > 0 && describe('stock', texts.stock(scarce), 'inventory'),
    hasInventory && products === 0 && describe('products', texts.products, 'inventory'),
    employees === 0 && describe('team', texts.team, 'employees'),
  ].filter((banner) => banner !== false);
}

/**
 * The day is that of the store: at 02:00 UTC on 10 March it is still 9 March in Bogota, so
 * yesterday is the 8th.
 */
function sumYesterday(db: Database, member: Member, timeZone: string) {
  const yesterday = addDays(toDay(Date.now(), timeZone), -1);
  const movements = sumMovements(db, member, wholeDays(yesterday, yesterday, timeZone));
  return addUp(movements, {transactionTypeId: SALE}).amount;
}
