import {Hono} from 'hono';
import {z} from 'zod';
import type {AppEnv} from '../backend';
import {wholeDays} from '../books/calendar';
import {dateSchema} from '../books/transactions';
import {describeBalance} from '../documents/describeBalance';
import {describeCharges} from '../documents/describeCharges';
import {describeDebts} from '../documents/describeDebts';
import {describeInventory} from '../documents/describeInventory';
import {createFormats} from '../documents/formats';
import type {Report} from '../documents/Report';
import {writePdf} from '../documents/writePdf';
import {getMember, type AppContext} from '../http/access';
import {readBody} from '../http/requests';
import {publishDocument} from './files';
import {mailReport} from './mailReport';

const FORMAT = ':format{generate-pdf|generate-excel}';

const instant = dateSchema.nullish().transform((value) => value ?? undefined);
const day = z.iso.date();

const requestSchema = z.object({
  storeId: z.string(),
  locale: z.string().optional(),
  timezone: z.string().optional(),
});

const debtsSchema = requestSchema.extend({firstDate: instant, secondDate: instant});

const balanceSchema = z.object({
  payload: requestSchema.extend({firstDate: dateSchema, secondDate: dateSchema}),
  email: z.email().optional(),
});

const chargesSchema = z.object({storeId: z.string(), startDate: day, endDate: day});

/** Writes the report in the format that the path names, and gives its address. */
async function publishReport(c: AppContext, report: Report) {
  if (c.req.param('format') !== 'generate-excel') {
    return publishDocument(c, await writePdf(report), report.title, 'pdf');
  }
  // Loaded when first asked for: its package takes half a second.
  const {writeSpreadsheet} = await import('../documents/writeSpreadsheet.ts');
  return publishDocument(c, await writeSpreadsheet(report), report.title, 'xlsx');
}

export const reportRoutes = new Hono<AppEnv>()
  .post(`/orchestrator/inventory/${FORMAT}`, async (c) => {
    const {db} = c.var.backend;
    const {storeId, ...wishes} = await readBody(c, requestSchema);
    getMember(c, storeId, 'DOWNLOAD_INVENTORY_REPORT');
    const report = describeInventory(db, storeId, createFormats(db, storeId, wishes));
    return c.json({filePath: await publishReport(c, report)});
  })

  .post(`/orchestrator/transaction/${FORMAT}/debts`, async (c) => {
    const {db} = c.var.backend;
    const {storeId, firstDate: startDate, secondDate: endDate, ...wishes} = await readBody(c, debtsSchema);
    const member = getMember(c, storeId);
    const report = describeDebts(db, member, {startDate, endDate}, createFormats(db, storeId, wishes));
    return c.json({filePath: await publishReport(c, report)});
  })

  .post(`/orchestrator/reports/v3/${FORMAT}/balance`, async (c) => {
    const {db} = c.var.backend;
    const {payload, email} = await readBody(c, balanceSchema);
    const {storeId, firstDate: startDate, secondDate: endDate, ...wishes} = payload;
    const member = getMember(c, storeId, 'DOWNLOAD_BALANCE_REPORT');
    const report = describeBalance(db, member, {startDate, endDate}, createFormats(db, storeId, wishes));
    const filePath = await publishReport(c, report);
    return email ? mailReport(c, email, report, filePath) : c.json({filePath});
  })

  .post('/orchestrator/generate_report/generate-report-transaction', async (c) => {
    const {db} = c.var.backend;
    const {storeId, startDate, endDate} = await readBody(c, chargesSchema);
    const member = getMember(c, storeId, 'DOWNLOAD_BALANCE_REPORT');
    const formats = createFormats(db, storeId, {});
    const report = describeCharges(db, member, wholeDays(startDate, endDate, formats.timeZone), formats);
    return c.json({url: await publishReport(c, report)});
  });
