import type {WalletItemType, WalletTransactionEntryOrigin, WalletTransactionEntryStatus} from '../enumerations';

/** What the user has seen of the wallet. */
export interface WalletFirstTimes {
  valuePropWallet?: boolean;
  walkthroughWalletHome?: boolean;
}

export interface WalletTransaction {
  id: string;
  /** Without a sign, which `isNegative` gives. */
  value: number;
  description: string;
  date: string;
  product: string;
  /** Taken from the store's money, as a fee is. */
  isNegative: boolean;
  failed: boolean;
  rawStatus: {status: WalletTransactionEntryStatus; statusLabel: string};
  origin: WalletTransactionEntryOrigin;
}

export interface WalletSummary {
  totalWallet: number;
  /** Not yet sent to the store's account. */
  moneyPending: number;
  /** On its way there. */
  moneyIncoming: number;
  services: {pos: {isEnabled: boolean; totalAmount: number; transactions: WalletTransaction[]}};
}

export interface Disbursement {
  id: string;
  value: number;
  date: string;
  status: string;
}

export interface DisbursementSale {
  id: string;
  concept: string;
  value: number;
  date: string;
  isNegative: boolean;
  transactionType: WalletItemType;
  product: string;
  description: string;
}

export interface DisbursementDetailRecord {
  id: string;
  date: string;
  status: string;
  disbursementBreakdown: {
    subtotal: number;
    total: number;
    /** Deductions are negative. */
    subtotalDetail: {product: string; total: number}[];
  };
  salesDetail: DisbursementSale[];
}

export interface BankInformation {
  accountNumber: string;
  bankDescription: string;
  accountTypeName?: string;
  updatedAt?: string;
  bankId?: number;
  maskedAccountNumber?: string;
}

interface PosDevice {
  id: string;
  userName: string;
  passWord: string;
  terminalId: string;
  serialNumber: string;
  version: string;
  createdAt: string;
  isActive?: boolean;
  isBlocked: boolean;
}

export interface PosCredentials {
  storeId: string;
  devices?: PosDevice[];
}

export interface BagRecharge {
  balanceAvailable: number;
  rechargedAmount: number;
  rechargeId: string;
}

export interface DisbursementOnDemandItem {
  id: string;
  value: number;
  status: string;
  concept: string;
  date: string;
  description: string;
}

export interface QuickPayoutResult {
  /** What reaches the account. */
  totalDisbursement: number;
  /** The same before the fee. */
  subTotalDisbursement: number;
}

/** The days of a report, in clock time written as if it were UTC. */
export interface ReportRange {
  startDate: string;
  endDate: string;
  type: string;
}
