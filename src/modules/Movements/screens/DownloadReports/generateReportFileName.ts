import {formatDate} from '@/modules/core/format/formatDate';
import type {ReportFileFormat, ReportType} from './reportTypes';

interface ReportFile {
  storeName: string;
  reportType: ReportType;
  date?: Date;
  extension: ReportFileFormat;
}

/** Signs that one of the systems takes for something else than a part of the name, in a path or an address. */
const FORBIDDEN = /[/\\:*?"<>|#%\p{Cc}]/gu;

/** Names a report as "Esquina-balance-201226150405.xlsx". */
export function generateReportFileName({storeName, reportType, date = new Date(), extension}: ReportFile) {
  const time = formatDate({date, formatStr: 'ddMMyyHHmmss'});
  return `${storeName.replace(FORBIDDEN, '_')}-${reportType}-${time}.${extension}`;
}
