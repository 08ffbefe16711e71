/** What statistics are about; each has a card and a screen of its own. */
export const StatsEnum = {
  Sales: 'sales',
  Earnings: 'earnings',
  Expenses: 'expenses',
  Employees: 'employees',
  Tips: 'tips',
} as const;
export type StatsEnum = (typeof StatsEnum)[keyof typeof StatsEnum];

/** Whether a change is good for the business: falling expenses are positive. */
export const StatsTrends = {Neutral: 'neutral', Negative: 'negative', Positive: 'positive'} as const;
export type StatsTrends = (typeof StatsTrends)[keyof typeof StatsTrends];

/** How long a range is, by which the back end finds the one to compare it with. */
export const DateRangeEnum = {
  Today: 'today',
  Week: 'week',
  Biweekly: 'biweekly',
  Month: 'month',
  Custom: 'custom',
  Quarterly: 'quarterly',
  Semester: 'semester',
} as const;
export type DateRangeEnum = (typeof DateRangeEnum)[keyof typeof DateRangeEnum];

/** The ways to tip that the back end tells apart; the app shows four of them. */
export const TipsEnum = {
  Cash: 'cash',
  Card: 'card',
  Draft: 'draft',
  BankTransfer: 'transfer_bank',
  Other: 'other',
  Pending: 'pending',
  PaymentLink: 'payment_link',
  UponDelivery: 'upon_delivery',
  ClientMethod: 'client_method',
  DLocal: 'd_local',
  OnlinePayment: 'online_payment',
  Mpos: 'mpos',
  Nequi: 'nequi',
  Daviplata: 'daviplata',
  AllTips: 'all_tips',
} as const;
export type TipsEnum = (typeof TipsEnum)[keyof typeof TipsEnum];

/** A change in percent. It is null where there was nothing before. */
type Margin = number | null;

export interface StatsInterval {
  timeUnit?: string;
}

/** Each request names the parts that it wants, so the others may be missing. */
export interface SalesStats {
  totalSales?: number;
  totalSalesMargin?: Margin;
  totalProfit?: number;
  totalProfitMargin?: Margin;
  /** What the figures are compared with. */
  interval?: StatsInterval;
  soldProducts?: SoldProduct[];
  dailyProfit?: DailyProfit[];
}

export interface SoldProduct {
  productId: string;
  productName?: string;
  quantitySold?: number;
  totalSales?: number;
  totalSalesMargin?: Margin;
  imageUrl?: string;
  mostSold?: boolean;
}

export interface DailyProfit {
  /** A day such as "2026-03-05". */
  date: string;
  totalSold?: number;
  profit?: number;
  marginPercentage?: number;
  isProfitable?: boolean;
}

export interface ExpensesStats {
  totalExpenses?: number;
  totalExpensesMargin?: Margin;
  interval?: StatsInterval;
  expensesDetail?: CategoryExpenses[];
}

export interface CategoryExpenses {
  /** The id of an expense category. */
  spendCategory: string;
  totalExpenses?: number;
  totalSpentMargin?: Margin;
  /** Its share of all expenses, from 0 to 100. */
  percentage?: number;
}

export interface EmployeesStats {
  /** What an employee sold on average. */
  averageSales?: number;
  salesDetail?: EmployeeSales[];
}

export interface EmployeeSales {
  id: string;
  name: string;
  totalSales?: number;
  totalQuantitySales?: number;
  isStarEmployee?: boolean;
}

export interface TipsStat {
  id: string;
  amount: number;
}

/** A total as a card shows it. */
export interface Stat {
  id?: StatsEnum;
  title?: string;
  value?: number;
  statTrend?: {percentage: string; trend: StatsTrends};
  comparativeDescription?: string;
}
