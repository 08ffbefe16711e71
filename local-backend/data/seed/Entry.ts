/**
 * Gives the shape of what the seeding steps hand each other: the stores and people the books are
 * about, and each sale or expense before it is numbered and stored.
 */
export interface Books {
  shop: {id: string};
  cafe: {id: string};
  ownerId: string;
  /** Luis, then Valentina. */
  sellerIds: [string, string];
  waiterIds: string[];
  isLarge: boolean;
}

export interface Line {
  productId: string;
  variantId?: string;
  name: string;
  price: number;
  cost: number;
  amount: number;
  data?: {productName: string};
}

export interface Entry {
  date: number;
  userId: string;
  value: number;
  description: string;
  /** A sale that is paid in cash, unless the entry says otherwise. */
  transactionTypeId?: number;
  transactionStatusId?: number;
  paymentTypeId?: number;
  contactId?: string;
  originId?: number;
  spendCategoryId?: string;
  paymentsData?: object;
  tip?: {value: number};
  discounts?: {id: string; name: string; value: number}[];
  lines?: Line[];
  /**
   * Instalments on a credit entry; their sum decides whether it counts as paid.
   */
  payments?: {date: number; value: number; paymentTypeId: number}[];
}
