import {randomUUID} from 'node:crypto';
import {AlertIds} from '@/modules/Alerts/types';
import {ROLE} from '@/modules/core/tables/roles';
import {addDays, startOfDay, toDay} from '../books/calendar';
import {getTimeZone} from '../books/stores';
import type {Database} from '../data/database';
import type {PushService} from '../services/pushService';
import {describeAlert, type Days} from './describeAlert';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

const events: Record<AlertIds, string> = {
  [AlertIds.DAILY_TRX_SUMMARY]: 'daily_trx_summary',
  [AlertIds.WEEKLY_TRX_SUMMARY]: 'weekly_trx_summary',
  [AlertIds.MONTHLY_TRX_SUMMARY]: 'monthly_trx_summary',
  [AlertIds.TRX_CXP_CXC]: 'trx_cxp_cxc',
  [AlertIds.WEEKLY_INVENTORY_INSIGHTS]: 'weekly_inventory_insights',
  [AlertIds.DEFAULT]: 'default',
};

export const alertTypes = Object.keys(events).map(Number) as AlertIds[];

interface Recipient {
  userId: string;
  role: number;
  countryId: number | null;
  messageToken: string | null;
}

/** The inbox belongs to the Home tab, which only these people have. */
const listRecipients = (db: Database, storeId: string) =>
  db.all<Recipient>(
    `SELECT userId, role, countryId, messageToken FROM employees JOIN users ON users.id = userId
     WHERE storeId = :storeId AND enabled = 1 AND deletedAt IS NULL AND role IN (${ROLE.OWNER}, ${ROLE.ADMIN})`,
    {storeId},
  );

interface Occasion {
  storeId: string;
  type: AlertIds;
  days: Days;
  createdAt: number;
  /** The days are over. Otherwise it tells of them so far, also when there is nothing to tell. */
  areOver: boolean;
}

function writeAlert(db: Database, recipient: Recipient, {storeId, type, days, createdAt, areOver}: Occasion) {
  const {userId, role, countryId, messageToken} = recipient;
  const member = {userId, storeId, role, permissions: [], isLimited: false};
  const {title, body, details, isEmpty} = describeAlert(db, member, type, {countryId, days});
  if (isEmpty && areOver) return undefined;

  const id = randomUUID();
  const texts = {alertTypeId: type, alertTitle: title, body, data: details, event: events[type]};
  db.insert('alerts', {id, userId, storeId, ...texts, lastDay: areOver ? days.last : null, createdAt});
  const {name: storeName} = db.get<{name: string}>('SELECT name FROM stores WHERE id = :storeId', {storeId})!;
  return {
    messageToken,
    message: {
      // The phone may show another of the person's stores.
      notification: {title: `${storeName} · ${title}`, body},
      data: {isAlert: 'true', storeId, deeplink: `tallimo://Inbox/${id}`},
    },
  };
}

function announce(push: PushService, alert: ReturnType<typeof writeAlert>) {
  if (alert?.messageToken) push.send(alert.messageToken, alert.message);
}

/** Tells everybody who gets alerts of the store about its days up to now. */
export function sendAlert(db: Database, push: PushService, storeId: string, type: AlertIds) {
  const today = toDay(Date.now(), getTimeZone(db, storeId));
  const starts: Record<number, string> = {
    [AlertIds.DAILY_TRX_SUMMARY]: today,
    [AlertIds.MONTHLY_TRX_SUMMARY]: `${today.slice(0, 8)}01`,
  };
  const first = starts[type] ?? addDays(today, -6);
  const occasion = {storeId, type, days: {first, last: today}, createdAt: Date.now(), areOver: false};
  for (const recipient of listRecipients(db, storeId)) announce(push, writeAlert(db, recipient, occasion));
}

/** The last whole day, week and month, and what there is to tell about each. */
function listEndedPeriods(today: string) {
  const yesterday = addDays(today, -1);
  const sunday = addDays(today, -(new Date(today).getUTCDay() || 7));
  const endOfMonth = addDays(`${today.slice(0, 8)}01`, -1);
  return [
    {days: {first: yesterday, last: yesterday}, types: [AlertIds.DAILY_TRX_SUMMARY]},
    {
      days: {first: addDays(sunday, -6), last: sunday},
      types: [AlertIds.WEEKLY_TRX_SUMMARY, AlertIds.WEEKLY_INVENTORY_INSIGHTS],
    },
    {
      days: {first: `${endOfMonth.slice(0, 8)}01`, last: endOfMonth},
      types: [AlertIds.MONTHLY_TRX_SUMMARY, AlertIds.TRX_CXP_CXC],
    },
  ];
}

interface EndedPeriod {
  storeId: string;
  recipients: Recipient[];
  types: AlertIds[];
  lastDay: string;
}

/** Who lacks which alert about a period. */
function listMissing(db: Database, {storeId, recipients, types, lastDay}: EndedPeriod) {
  const written = db.all<{userId: string; alertTypeId: number}>(
    'SELECT userId, alertTypeId FROM alerts WHERE storeId = :storeId AND lastDay = :lastDay',
    {storeId, lastDay},
  );
  return types
    .flatMap((type) => recipients.map((recipient) => ({type, recipient})))
    .filter(
      ({type, recipient}) =>
        !written.some(({userId, alertTypeId}) => userId === recipient.userId && alertTypeId === type),
    );
}

/** Writes what is missing about the periods that have ended, as each store counts its days. */
export function writeEndedPeriods(db: Database, push?: PushService, now = Date.now()) {
  const stores = db.all<{id: string; createdAt: number; toldUntil: string}>(
    'SELECT id, createdAt, toldUntil FROM stores WHERE deletedAt IS NULL',
  );
  for (const {id: storeId, createdAt: openedAt, toldUntil} of stores) {
    const timeZone = getTimeZone(db, storeId);
    const today = toDay(now, timeZone);
    if (today === toldUntil) continue;
    db.update('stores', storeId, {toldUntil: today});
    const recipients = listRecipients(db, storeId);
    for (const {days, types} of listEndedPeriods(today)) {
      const createdAt = startOfDay(addDays(days.last, 1), timeZone) - MINUTE;
      if (createdAt < openedAt || days.last < toldUntil) continue;
      for (const {type, recipient} of listMissing(db, {storeId, recipients, types, lastDay: days.last})) {
        const alert = writeAlert(db, recipient, {storeId, type, days, createdAt, areOver: true});
        // Nobody is called for old news.
        if (push && now - createdAt < HOUR) announce(push, alert);
      }
    }
  }
}
