import {formatCurrency} from '@/modules/core/format/formatCurrency';
import {ROLE} from '@/modules/core/tables/roles';
import {getCountry} from '../books/stores';
import {SALE} from '../books/transactions';
import type {Database} from '../data/database';
import type {Member} from '../http/access';
import {sumDebts} from '../routes/debts';
import type {BannerKind} from './drawBanner';
import type {HomeTexts} from './texts';

/** So many of a product are soon gone. */
const FEW = 5;

/** What needs the attention of whoever runs the store. */
export function listBanners(db: Database, member: Member, {banners: texts}: HomeTexts, origin: string) {
  const {storeId} = member;
  const {contacts, amount} = sumDebts(db, member, SALE);
  const owed = formatCurrency({country: getCountry(db, storeId), value: amount});
  const {scarce, employees} = db.get<{scarce: number; employees: number}>(
    `SELECT
       (SELECT count(*) FROM products WHERE storeId = :storeId AND deletedAt IS NULL AND stock > 0 AND stock <= ${FEW})
         AS scarce,
       (SELECT count(*) FROM employees WHERE storeId = :storeId AND deletedAt IS NULL AND role <> ${ROLE.OWNER})
         AS employees`,
    {storeId},
  )!;

  const describe = (id: BannerKind, text: {title: string; description: string}, path: string) => ({
    id,
    ...text,
    externalLink: `tallimo://${path}`,
    imageUrl: `${origin}/banners/${id}?${new URLSearchParams(text)}`,
  });
  return [
    contacts > 0 && describe('debts', texts.debts(contacts, owed), 'debts'),
    scarce > 0 && describe('stock', texts.stock(scarce), 'inventory'),
    employees === 0 && describe('team', texts.team, 'employees'),
  ].filter((banner) => banner !== false);
}
