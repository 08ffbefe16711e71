import {numericEnum, type NumberOf} from './numericEnum';

/** What a contact is to the store, as `contactTypeId`. */
export const CONTACT_TYPE_ID = numericEnum({CLIENT: 1, PROVIDER: 2});
export type CONTACT_TYPE_ID = NumberOf<typeof CONTACT_TYPE_ID>;

/** The same numbers under the names that the contact screens use. */
export const CONTACT_TYPES = {Client: CONTACT_TYPE_ID.CLIENT, Provider: CONTACT_TYPE_ID.PROVIDER} as const;

/** Where a record was created, as `originId`. */
export const ORIGIN_TYPE_ID = numericEnum({APP: 1, SHOP: 2, PAGOS: 3});
export type ORIGIN_TYPE_ID = NumberOf<typeof ORIGIN_TYPE_ID>;

/** The state of a transaction, as `transactionStatusId`. */
export const transactionStatusIds = {
  PAID: 1,
  /** Sold or bought on credit: a debt. */
  PENDING: 2,
  IN_PROGRESS: 3,
  DELETED: 4,
  NEW: 5,
  REJECTED: 6,
} as const;

/** How a transaction was paid, as `paymentTypeId`. */
export const paymentTypeIds = {
  CASH: 1,
  CARD: 2,
  CHECK: 3,
  BANK_TRANSFER: 4,
  OTHER: 5,
  /** Sold or bought on credit. */
  DEBT: 6,
  PAYMENT_LINK: 7,
  AGAINST_DELIVERY: 8,
  PAYMENT_AGREEMENT: 9,
  ONLINE_PAYMENTS: 11,
  /** Paid on the card terminal. */
  M_POS: 12,
} as const;

/** What an expense was for, as `spendCategoryId`. */
export const SPEND_CATEGORY_TYPES = {
  SERVICES_PUBLIC: '31c7afa6-0a8b-5e0e-83b5-c1b9fb84324f',
  PRODUCT_INSUMOS: 'e1c784b7-0df2-5181-b0d7-00dc6d40af1e',
  RENT: '74f46506-4706-516c-b6fb-125423226de2',
  PAYROLL: '8f7bb350-bed9-5073-a897-32ecceedc594',
  ADMINISTRATIVE_EXPENSES: 'b7dabc6b-d79d-5fa8-b2d1-5759d5050990',
  ADVERTISING: 'f3d76fd2-4b86-5104-9598-81d5a3185078',
  TRANSPORT: '03ca3403-98a2-5c74-bcc5-7cf857e5083a',
  MAINTENANCE: '136eda05-68c3-5028-b819-1a882d0a297c',
  FURNITURE_OR_MACHINERY: '4d3b2035-8127-5c3b-94b3-c680934a3710',
  OTHERS: '5a451d32-ef9b-5887-a4d0-bf4dd58d0223',
} as const;
export type SPEND_CATEGORY_TYPES = (typeof SPEND_CATEGORY_TYPES)[keyof typeof SPEND_CATEGORY_TYPES];

export const SPEND_CATEGORY_ID_TO_SPEND_CATEGORY_MAP = Object.fromEntries(
  Object.entries(SPEND_CATEGORY_TYPES).map(([name, id]) => [id, name]),
);
