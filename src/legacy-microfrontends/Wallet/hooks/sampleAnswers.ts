/*
 * Holds made-up wallet data in the shapes that the services declare. Two small builders fill in
 * the fields that entries and sales have in common. The summary comes from a function, so each
 * call gives fresh objects; the other samples are constants shared by all importers, and a change
 * made to one in place would be seen by each of them.
 */
import {WalletItemType, WalletTransactionEntryStatus} from '../enumerations';
import type {
  Disbursement,
  DisbursementDetailRecord,
  DisbursementOnDemandItem,
  PosCredentials,
  WalletSummary,
  WalletTransaction,
} from '../services/types';

// What the hooks give in place of an answer when they are told to, for work on a screen without its back end.

const {created, failed, sent} = WalletTransactionEntryStatus;

/**
 * The extra fields are spread last and so replace the defaults, even failed, which otherwise
 * follows from the status. Ids are random and differ from call to call, so nothing should expect a
 * certain one.
 */
const createEntry = (value: number, status: number, statusLabel: string, more?: object) =>
  ({
    id: String(Math.random()),
    value,
    description: 'Transacción #9184',
    date: '2023-02-12T15:30:00-05:00',
    product: 'Datáfono',
    isNegative: false,
    failed: status === failed,
    rawStatus: {status, statusLabel},
    origin: 'SALE',
    ...more,
  }) as WalletTransaction;

/**
 * The totals agree with the entries, so change them together. Pending is 10500 + 13250 + 8000 =
 * 31750, which counts the failed entry too; incoming is the 23000 under way; and 31750 + 23000 -
 * 5000 for the recharge gives 49750.
 */
export const createSummary = (): WalletSummary => ({
  totalWallet: 49750,
  moneyPending: 31750,
  moneyIncoming: 23000,
  services: {
    pos: {
      isEnabled: true,
      totalAmount: 10,
      transactions: [
        createEntry(5000, created, 'Pagada', {
          description: 'Recarga de bolsa #9183',
          product: 'Ingresos extra',
          origin: 'MY_EARNINGS',
          isNegative: true,
        }),
        createEntry(10500, created, 'Por enviar'),
        createEntry(13250, failed, 'No enviada'),
        createEntry(23000, sent, 'En camino'),
        createEntry(8000, created, 'Por enviar'),
      ],
    },
  },
});

export const disbursements: Disbursement[] = [
  {id: '2080', value: 492.29, date: '06 ago. 1:30 AM', status: 'disbursement.succeeded'},
];

/**
 * The concept serves as id and description too, so sales in one list need different concepts.
 */
const createSale = (concept: string, value: number, transactionType: WalletItemType = 'DISBURMENT_DETAIL') => ({
  id: concept,
  concept,
  value,
  date: '2023-02-12T15:30:00-05:00',
  isNegative: false,
  transactionType,
  product: 'Datáfono',
  description: concept,
});

/**
 * The breakdown adds up: 200000 less 5000, 10000 and 15000 is the total of 170000. The deductions
 * are stored with their minus sign.
 */
export const disbursementDetail: DisbursementDetailRecord = {
  id: 'foo',
  date: 'success',
  status: 'success',
  disbursementBreakdown: {
    subtotal: 200000,
    total: 170000,
    subtotalDetail: [
      {product: 'Recarga de bolsa', total: -5000},
      {product: 'Compra de datáfono', total: -10000},
      {product: 'Compra surte tu inventario', total: -15000},
    ],
  },
  salesDetail: [
    createSale('Venta Link de pago', 20600),
    createSale('Venta datáfono', 470560),
    createSale('Envío', 143620),
    createSale('Recarga de bolsa', -5000, 'NEGATIVE_ENTRY'),
  ],
};

/**
 * The serial number is a string because twenty digits are more than a JavaScript number can hold
 * exactly.
 */
export const posCredentials: PosCredentials = {
  storeId: '1',
  devices: [
    {
      id: '1',
      userName: '3001234567',
      passWord: '1234',
      terminalId: '12345',
      serialNumber: '12345678901234567890',
      version: '1.9',
      createdAt: '2022-09-27T20:56:38+00:00',
      isActive: true,
      isBlocked: false,
    },
  ],
};

/**
 * Three amounts become three payouts with the ids "1" to "3", alike in all other fields.
 */
export const quickPayouts: DisbursementOnDemandItem[] = [100000, 32350, 124230].map((value, index) => ({
  id: String(index + 1),
  value,
  status: 'En camino',
  concept: 'Mi dinero',
  date: '07 Dec 3:03 PM',
  description: 'Envío rápido #106199',
}));
