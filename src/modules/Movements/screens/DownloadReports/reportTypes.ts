export const ReportFileFormat = {PDF: 'pdf', XLSX: 'xlsx'} as const;
export type ReportFileFormat = (typeof ReportFileFormat)[keyof typeof ReportFileFormat];

/** Sales and expenses, or the charges of the card terminal. */
export const ReportType = {BALANCE: 'balance', POS: 'pos'} as const;
export type ReportType = (typeof ReportType)[keyof typeof ReportType];
