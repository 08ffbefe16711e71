import type {BalanceTotals} from '@/modules/Transactions/types';

export interface BalanceDto {
  sales?: number;
  spendings?: number;
  utility?: number;
}

export const balanceDtoToBalance = (dto?: BalanceDto | null): BalanceTotals => ({
  salesTotal: dto?.sales,
  expensesTotal: dto?.spendings,
  balanceTotal: dto?.utility,
});
