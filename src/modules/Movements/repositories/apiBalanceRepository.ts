import {coreApi} from '@/modules/core/http/apiClients';

interface BalanceByMethodParams {
  storeId: string;
  /** First and last instant, in epoch milliseconds. */
  date: {startDate: number; endDate: number};
  /** Language of the methods' names. */
  locale: string;
  countryId?: number;
}

export interface BalanceEarnings {
  totalSales: number;
  productCost: number;
  profit: number;
}

/** What moved by one way to pay; partial payments count apart from the sales. */
export interface PaymentMethodBalance {
  paymentTypeId: number;
  paymentMethod: string;
  totalIncome: number;
  totalPayments: number;
  totalOutcomes: number;
  profit: number;
}

export interface BalanceDetailsWithPayments {
  earnings: BalanceEarnings;
  paymentMethods: PaymentMethodBalance[];
}

export const apiBalanceRepository = {
  async getBalanceDetailsWithPayments({storeId, date, locale, countryId}: BalanceByMethodParams) {
    const params = {countryId, ...date, storeId, locale};
    const {data} = await coreApi.get<BalanceDetailsWithPayments>('/transactions/payment-types', {params});
    return data;
  },
};
