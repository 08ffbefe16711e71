import {numericEnum, type NumberOf} from '@/modules/core/tables/numericEnum';
import {SPEND_CATEGORY_TYPES} from '@/modules/core/tables/spendCategories';
import {paymentTypeIds, transactionStatusIds} from '@/modules/core/tables/transactionIds';

export const TransactionType = numericEnum({
  SALE: 1,
  /** An expense. */
  SPENDING: 2,
  ORDER: 3,
  ANONYMOUS_ORDER: 4,
  BAG_REFILL: 5,
  WEB: 6,
  MPOS_PURCHASE: 7,
  MY_MONEY: 8,
  B2B: 9,
  POINTS_REDEMPTION: 10,
  QUOTA_PAYMENT: 11,
  BUNDLE_PURCHASE: 12,
});
export type TransactionType = NumberOf<typeof TransactionType>;

export const TransactionStatus = numericEnum({...transactionStatusIds, CANCELED: 7});
export type TransactionStatus = NumberOf<typeof TransactionStatus>;

/** The kinds of a new expense, numbered as the status that it is saved with. */
export const ENewExpenseType = numericEnum({PAID: 1, DEBT: 2});
export type ENewExpenseType = NumberOf<typeof ENewExpenseType>;

export const TransactionPaymentType = numericEnum({
  ...paymentTypeIds,
  D_LOCAL: 10,
  NEQUI: 13,
  DAVIPLATA: 14,
  DIVIDED_ACCOUNTS: 15,
});

/** The channel that recorded a transaction. */
export const TransactionOrigin = numericEnum({
  APP: 1,
  SHOP: 2,
  PAGOS: 3,
  TALLIMO_WEB: 4,
  SHOP_APP: 5,
  SHOP_APP_TO_TALLIMO_APP: 6,
  TALLIMO_APP_TO_SHOP_APP: 7,
  TALLIMO_WEB_MASSIVE: 8,
  DELIVERY: 10,
  WEB: 11,
  MPOS: 12,
  B2B: 13,
  EXTRA_INCOME: 14,
  RESTAURANT_WEB: 15,
});

/** How an order reaches its client. */
export const DeliveryType = numericEnum({PICK_UP_AT_STORE: 1, DELIVERY: 2, SHIPPING_WITH_TALLIMO: 3});
export type DeliveryType = NumberOf<typeof DeliveryType>;

/** Where an order was taken. */
export const TransactionSource = {
  COUNTER: 'COUNTER',
  TABLE_MANAGER: 'TABLE_MANAGER',
  DELIVERY_RAPPI: 'DELIVERY_RAPPI',
  DELIVERY_DIDI: 'DELIVERY_DIDIFOOD',
  DELIVERY_UBEREATS: 'DELIVERY_UBEREATS',
  DELIVERY_IN_SITU: 'DELIVERY_IN_SITU',
  DELIVERY_INSTAGRAM: 'DELIVERY_INSTAGRAM',
  DELIVERY_PHONE: 'DELIVERY_PHONE',
  DELIVERY_WHATSAPP: 'DELIVERY_WHATSAPP',
} as const;
export type TransactionSource = (typeof TransactionSource)[keyof typeof TransactionSource];

/** How far a sale is with the card terminal; the last is kept from it by an earlier one. */
export const PosTrxStatus = {
  CREATED: 'created',
  IN_PROGRESS: 'inProgress',
  CREATION_WARNING: 'creationWarning',
} as const;
export type PosTrxStatus = (typeof PosTrxStatus)[keyof typeof PosTrxStatus];

const {SERVICES_PUBLIC, ...otherCategories} = SPEND_CATEGORY_TYPES;

export const SpendCategory = {
  PUBLIC_SERVICES: SERVICES_PUBLIC,
  ...otherCategories,
  BUY_STOCK: '9c3f13a8-4216-42e6-aede-3d89e18b29c7',
} as const;

/** The same categories under the names that the expense form uses. */
export const ExpenseCategoryType = {
  ServicesPublic: SpendCategory.PUBLIC_SERVICES,
  ProductInsumos: SpendCategory.PRODUCT_INSUMOS,
  Rent: SpendCategory.RENT,
  Payroll: SpendCategory.PAYROLL,
  AdministrativeExpenses: SpendCategory.ADMINISTRATIVE_EXPENSES,
  Advertising: SpendCategory.ADVERTISING,
  Transport: SpendCategory.TRANSPORT,
  Maintenance: SpendCategory.MAINTENANCE,
  FurnitureOrMachinery: SpendCategory.FURNITURE_OR_MACHINERY,
  Others: SpendCategory.OTHERS,
  BuyStock: SpendCategory.BUY_STOCK,
} as const;
export type ExpenseCategoryType = (typeof ExpenseCategoryType)[keyof typeof ExpenseCategoryType];

/** The text of each category, by its name under "transactions.expenseCategories". */
const spendCategoryKeys = {
  [SpendCategory.PUBLIC_SERVICES]: 'publicServices',
  [SpendCategory.PRODUCT_INSUMOS]: 'productSupplies',
  [SpendCategory.RENT]: 'rent',
  [SpendCategory.PAYROLL]: 'payroll',
  [SpendCategory.ADMINISTRATIVE_EXPENSES]: 'administrativeExpenses',
  [SpendCategory.ADVERTISING]: 'advertising',
  [SpendCategory.TRANSPORT]: 'transport',
  [SpendCategory.MAINTENANCE]: 'maintenance',
  [SpendCategory.FURNITURE_OR_MACHINERY]: 'furnitureOrMachinery',
  [SpendCategory.OTHERS]: 'others',
  [SpendCategory.BUY_STOCK]: 'buyStock',
} as const;

export type SpendCategoryKey = (typeof spendCategoryKeys)[keyof typeof spendCategoryKeys];

export const spendCategoryIdToSpendCategoryMap: Record<string, SpendCategoryKey | undefined> = spendCategoryKeys;
