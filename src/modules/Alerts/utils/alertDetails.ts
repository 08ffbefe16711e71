import {z} from 'zod';

/** A trend judges: rising expenses are negative. */
export const SummaryAlertTrends = {NEUTRAL: 'NEUTRAL', NEGATIVE: 'NEGATIVE', POSITIVE: 'POSITIVE'} as const;
export type SummaryAlertTrends = (typeof SummaryAlertTrends)[keyof typeof SummaryAlertTrends];

const amount = z.coerce.number().catch(0);
const text = z.string().catch('');
const flag = z.boolean().catch(false);
const total = z.object({quantity: amount, value: amount}).catch({quantity: 0, value: 0});
const insight = z
  .object({trend: z.enum(SummaryAlertTrends), value: amount})
  .optional()
  .catch(undefined);
const products = z.array(z.object({product: text, TRX: amount, earnings: amount})).catch([]);

/** Each kind of alert fills fields of its own. What is missing or can't be read counts as nothing. */
const detailsSchema = z.object({
  sells: total,
  spends: total,
  cash_closing: amount,
  debts_receivable: total,

  isIncomeInsight: flag,
  incomeInsight: insight,
  isSpendInsight: flag,
  spendInsight: insight,
  extraIncome: flag,
  b2bService: flag,

  top_3_sales: products,
  top_3_earnings: products,

  bodyExtended: text,
  ctaText: text,
  ctaPath: text,
});

export type InboxAlertDetails = z.infer<typeof detailsSchema>;
export type Insight = NonNullable<InboxAlertDetails['incomeInsight']>;

/** The details of an alert from their JSON text; nothing when that holds no record. */
export function parseData(data?: string): InboxAlertDetails | undefined {
  try {
    return detailsSchema.safeParse(JSON.parse(data ?? '')).data;
  } catch {
    return undefined;
  }
}
