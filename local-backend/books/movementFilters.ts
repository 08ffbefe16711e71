import {z} from 'zod';
import type {AppContext, Member} from '../http/access';
import {readList, readQuery} from '../http/requests';
import {toPattern} from './search';
import {IN_PROGRESS, LINK, PAID, PENDING, REJECTED, SALE, TERMINAL} from './transactions';

const filterSchema = z.object({
  startDate: z.coerce.number(),
  endDate: z.coerce.number(),
  transactionTypeId: z.coerce.number().optional(),
  search: z.string().default(''),
});

const FILTERED = {contactId: 'TEXT', userId: 'TEXT', paymentTypeId: 'INTEGER'} as const;

/** Charges by terminal or link also show while they run and when they failed. */
const OPEN_CHARGES = `(movements.transactionTypeId = ${SALE} AND movements.paymentTypeId IN (${LINK}, ${TERMINAL})
  AND movements.transactionStatusId IN (${PENDING}, ${IN_PROGRESS}, ${REJECTED}))`;

/** The condition that the query sets on rows of the view of movements, narrowed to what the caller may see. */
export function readMovementFilters(c: AppContext, {storeId, userId, isLimited}: Member, onlyPaid = false) {
  const {startDate, endDate, transactionTypeId, search} = readQuery(c, filterSchema);
  const conditions = [
    'movements.storeId = :storeId',
    'movements.date BETWEEN :startDate AND :endDate',
    onlyPaid
      ? `movements.transactionStatusId = ${PAID}`
      : `(movements.transactionStatusId = ${PAID} OR ${OPEN_CHARGES})`,
  ];
  const values: Record<string, unknown> = {storeId, startDate, endDate};

  if (transactionTypeId) {
    conditions.push('movements.transactionTypeId = :transactionTypeId');
    values.transactionTypeId = transactionTypeId;
  }
  for (const [name, type] of Object.entries(FILTERED)) {
    const wanted = name === 'userId' && isLimited ? [userId] : readList(c, name);
    if (wanted.length === 0) continue;
    conditions.push(`movements.${name} IN (SELECT CAST(value AS ${type}) FROM json_each(:${name}))`);
    values[name] = wanted;
  }
  if (search.trim()) {
    conditions.push(`(movements.description GLOB :search OR movements.contactId IN (
      SELECT id FROM contacts WHERE storeId = :storeId AND name GLOB :search))`);
    values.search = toPattern(search);
  }
  return {condition: conditions.join(' AND '), values};
}
