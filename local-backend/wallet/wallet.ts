import {
  WalletTransactionEntryOrigin as ORIGIN,
  WalletTransactionEntryStatus as STATUS,
} from '@/legacy-microfrontends/Wallet/enumerations';
import {add, money} from '../books/money';
import type {Database} from '../data/database';
import {listEntries, type Entry} from './entries';

const HOUR = 60 * 60_000;

interface Terminal {
  id: string;
  userName: string;
  passWord: string;
  terminalId: string;
  serialNumber: string;
  version: string;
  isActive: number;
  isBlocked: number;
  createdAt: number;
}

export interface Payout {
  id: string;
  isQuick: boolean;
  sentAt: number;
  arrivesAt: number;
  hasArrived: boolean;
  /** Newest first. */
  entries: Entry[];
  subtotal: number;
  /** What is taken off the subtotal, each below zero. */
  deductions: {product: string; total: number}[];
  total: number;
}

export const sign = ({value, isNegative}: Pick<Entry, 'value' | 'isNegative'>) => (isNegative ? -value : value);
const addUp = (entries: Entry[]) => add(entries.map(sign));

const newestFirst = (entries: Entry[]) => entries.toSorted((first, second) => second.date - first.date);

export const getTerminal = (db: Database, storeId: string) =>
  db.get<Terminal>('SELECT * FROM terminals WHERE storeId = :storeId', {storeId});

/** All money of a store's card terminal. Every sum of the wallet comes from here, so that they agree. */
export function openWallet(db: Database, storeId: string, now = Date.now()) {
  const terminal = getTerminal(db, storeId);
  const quickPayouts = listQuickPayouts(db, storeId, now);
  const sentQuickly = new Set(quickPayouts.flatMap((payout) => payout.entries.map(({id}) => id)));
  const ownEntries = terminal ? listEntries(db, storeId, terminal.createdAt, now) : [];
  const entries = ownEntries.filter(({id}) => !sentQuickly.has(id));

  const waiting = entries.filter(({status}) => status === STATUS.created);
  const payouts = [...quickPayouts, ...groupByWorkingDay(entries, now)].sort(
    (first, second) => second.arrivesAt - first.arrivesAt,
  );
  const onTheWay = quickPayouts
    .filter(({hasArrived}) => !hasArrived)
    .flatMap((payout) => [...payout.entries, toFee(payout)]);

  return {
    terminal,
    payouts,
    quickPayouts,
    /** What has not reached the store's account yet, newest first. */
    entries: newestFirst([...entries.filter(({status}) => status !== STATUS.paid), ...onTheWay]),
    /** What a quick payout or a recharge can take. */
    waiting,
    available: addUp(waiting),
  };
}

export type Wallet = ReturnType<typeof openWallet>;

function listQuickPayouts(db: Database, storeId: string, now: number): Payout[] {
  const rows = db.all<{id: number; fee: number; entries: string; createdAt: number}>(
    'SELECT * FROM quickPayouts WHERE storeId = :storeId ORDER BY createdAt DESC, id DESC',
    {storeId},
  );
  return rows.map(({id, fee, entries: text, createdAt}) => {
    const arrivesAt = createdAt + HOUR;
    const hasArrived = now >= arrivesAt;
    const status = hasArrived ? STATUS.paid : STATUS.sent;
    const entries = (JSON.parse(text) as Entry[]).map((entry) => ({...entry, status}));
    return {
      id: String(id),
      isQuick: true,
      sentAt: createdAt,
      arrivesAt,
      hasArrived,
      entries: newestFirst(entries),
      ...deduct(addUp(entries), [{product: 'Comisión de envío', total: 0 - fee}]),
    };
  });
}

const deduct = (subtotal: number, deductions: Payout['deductions']) => ({
  subtotal,
  deductions,
  total: add([subtotal, ...deductions.map(({total}) => total)]),
});

/** The fee of a payout that is on its way, as it stands among the entries. */
const toFee = ({id, subtotal, total, sentAt}: Payout): Entry => ({
  id,
  description: `Comisión de envío #${id}`,
  product: 'Mi dinero',
  origin: ORIGIN.DISBURSEMENT_ON_DEMAND,
  value: money(subtotal - total),
  isNegative: true,
  status: STATUS.sent,
  date: sentAt,
});

function groupByWorkingDay(entries: Entry[], now: number): Payout[] {
  const groups = new Map<string, Entry[]>();
  for (const entry of entries) {
    if (!entry.payout || entry.status === STATUS.created) continue;
    const group = groups.get(entry.payout.id);
    if (group) group.push(entry);
    else groups.set(entry.payout.id, [entry]);
  }
  return [...groups.entries()].map(([id, group]) => {
    const {sentAt, arrivesAt} = group[0]!.payout!;
    const charges = addUp(group.filter(({isNegative}) => isNegative));
    const sales = addUp(group.filter(({isNegative}) => !isNegative));
    const deductions = charges < 0 ? [{product: 'Recarga de bolsa', total: charges}] : [];
    const times = {sentAt, arrivesAt, hasArrived: now >= arrivesAt};
    return {id, isQuick: false, ...times, entries: newestFirst(group), ...deduct(sales, deductions)};
  });
}
