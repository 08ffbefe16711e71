import {numericEnum, type NumberOf} from '@/modules/core/tables/numericEnum';

/** One alert as the back end has written it. */
export interface InboxAlert {
  id: string;
  alertTypeId: AlertIds;
  alertTitle: string;
  body: string;
  /** In UTC. */
  createdAt: string;
  opened: boolean;
  /** JSON text of its details. */
  data?: string;
  /** What made the back end write it. */
  event: string;
}

export const AlertIds = numericEnum({
  DAILY_TRX_SUMMARY: 1,
  WEEKLY_TRX_SUMMARY: 2,
  MONTHLY_TRX_SUMMARY: 3,
  TRX_CXP_CXC: 4,
  WEEKLY_INVENTORY_INSIGHTS: 5,
  DEFAULT: 6,
});
export type AlertIds = NumberOf<typeof AlertIds>;

/** The kinds of alert as product analytics knows them. */
export const AlertEventType: Record<AlertIds, string | undefined> = {
  [AlertIds.DAILY_TRX_SUMMARY]: undefined,
  [AlertIds.WEEKLY_TRX_SUMMARY]: 'weekly_transaction_summary',
  [AlertIds.MONTHLY_TRX_SUMMARY]: 'monthly_transaction_summary',
  [AlertIds.TRX_CXP_CXC]: undefined,
  [AlertIds.WEEKLY_INVENTORY_INSIGHTS]: 'weekly_inventory_insight',
  [AlertIds.DEFAULT]: undefined,
};
