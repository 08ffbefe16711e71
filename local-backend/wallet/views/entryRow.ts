import {
  WalletTransactionEntryOrigin as ORIGIN,
  WalletTransactionEntryStatus as STATUS,
} from '@/legacy-microfrontends/Wallet/enumerations';
import {ROUTES} from '@/legacy-microfrontends/Wallet/routes';
import type {Entry} from '../entries';
import {getStatusLabel, hasFailed} from '../summary';
import {sign} from '../wallet';
import {arg, icon, node, open, run, type Props} from './nodes';

/** Colour and icon tell what kind of entry it is. */
function getLook(entry: Entry) {
  if (entry.isNegative) return {color: 'red', Icon: {$component: 'RotatedTransactionIcon'}};
  if (entry.origin === ORIGIN.REVIEW) return {color: 'orange', Icon: icon('Warning')};
  if (entry.origin === ORIGIN.DISBURSEMENT_ON_DEMAND) return {color: 'blue', Icon: icon('Transaction')};
  if (hasFailed(entry)) return {color: 'red', Icon: {$component: 'RotatedErrorIcon'}};
  const isHere = entry.status === STATUS.created || entry.status === STATUS.selected;
  return {color: isHere ? 'gray' : 'blue', Icon: icon('Transaction')};
}

function openDetail(entry: Entry) {
  const {id, origin, isNegative, value, description, date} = entry;
  const item = isNegative && {value, description, origin, date: new Date(date).toISOString()};
  return open(isNegative ? ROUTES.NEGATIVE_ENTRY_DETAIL : ROUTES.TRANSACTION_DETAIL, {
    item,
    transactionId: id,
    transactionOrigin: origin,
    hasTransactionError: hasFailed(entry),
  });
}

export const describeEntryRow = (entry: Entry): Props => ({
  id: `${entry.isNegative ? 'charge' : 'sale'}-${entry.id}`,
  // A charge has a long name, and its detail tells the number.
  name: entry.isNegative ? entry.description.replace(/ #\d+$/, '') : entry.description,
  surname: entry.product,
  value: sign(entry),
  time: new Date(entry.date).toISOString(),
  state: getStatusLabel(entry),
  onPress: run(openDetail(entry)),
  ...getLook(entry),
});

const SHOWN = ['name', 'surname', 'value', 'time', 'state', 'color', 'Icon', 'onPress', 'formatTime', 'disabled'];

/** Draws one record of a list as the row that it describes. */
export const drawRow = (testID: string) => ({
  $render: node('TransactionRow', {
    ...Object.fromEntries(SHOWN.map((name) => [name, arg(`0.item.${name}`)])),
    testID,
  }),
});
