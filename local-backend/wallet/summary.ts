import {
  WalletTransactionEntryOrigin as ORIGIN,
  WalletTransactionEntryStatus as STATUS,
} from '@/legacy-microfrontends/Wallet/enumerations';
import {add, money} from '../books/money';
import type {Entry} from './entries';
import {sign, type Wallet} from './wallet';

const statusLabels: Record<number, string> = {
  [STATUS.created]: 'Por enviar',
  [STATUS.selected]: 'Por enviar',
  [STATUS.sent]: 'En camino',
  [STATUS.paid]: 'Enviado',
  [STATUS.failed]: 'No enviada',
};

export const getStatusLabel = ({status, isNegative, origin}: Entry) => {
  if (isNegative) return 'Pagada';
  return origin === ORIGIN.REVIEW && status !== STATUS.failed ? 'En revisión' : statusLabels[status]!;
};

export const hasFailed = ({status}: Entry) => status === STATUS.failed;

/** The three sums on top of the wallet: all, what is still here, and what is with the bank, each less its charges. */
export function addUpMoney({entries}: Pick<Wallet, 'entries'>) {
  const moneyIncoming = add(entries.filter(({status}) => status === STATUS.sent).map(sign));
  const moneyPending = add(entries.filter(({status}) => status !== STATUS.sent).map(sign));
  return {totalWallet: money(moneyPending + moneyIncoming), moneyPending, moneyIncoming};
}

export function describeSummary(wallet: Wallet) {
  const sums = addUpMoney(wallet);
  return {
    ...sums,
    services: {
      pos: {
        isEnabled: Boolean(wallet.terminal),
        totalAmount: sums.totalWallet,
        transactions: wallet.entries.map(describeEntry),
      },
    },
  };
}

function describeEntry(entry: Entry) {
  const {id, value, description, product, isNegative, status, origin, date} = entry;
  return {
    id,
    value,
    description,
    date: new Date(date).toISOString(),
    product,
    isNegative,
    failed: hasFailed(entry),
    rawStatus: {status, statusLabel: getStatusLabel(entry)},
    origin,
  };
}
