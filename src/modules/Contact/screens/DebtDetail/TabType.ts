export const TabType = {
  /** What is still owed. */
  DEBT: 'DEBT',
  /** The payments made on it. */
  INCOME: 'INCOME',
} as const;
export type TabType = (typeof TabType)[keyof typeof TabType];
