import {Hono} from 'hono';
import {z} from 'zod';
import {getMember, type AppContext} from '../access';
import type {AppEnv} from '../backend';
import {createFormats} from '../documents/formats';
import {describeInventory} from '../documents/inventoryReport';
import type {Report} from '../documents/Report';
import {writePdf} from '../documents/writePdf';
import {readBody} from '../requests';
import {publishDocument} from './files';

const FORMAT = ':format{generate-pdf|generate-excel}';

const inventorySchema = z.object({
  storeId: z.string(),
  locale: z.string().optional(),
  timezone: z.string().optional(),
});

/** Writes the report in the format that the path names. */
async function publishReport(c: AppContext, report: Report) {
  if (c.req.param('format') === 'generate-pdf') return publishDocument(c, await writePdf(report), report.title, 'pdf');
  // Loaded when first asked for: its package takes half a second.
  const {writeSpreadsheet} = await import('../documents/writeSpreadsheet.ts');
  return publishDocument(c, await writeSpreadsheet(report), report.title, 'xlsx');
}

export const reportRoutes = new Hono<AppEnv>().post(`/orchestrator/inventory/${FORMAT}`, async (c) => {
  const {db} = c.var.backend;
  const {storeId, ...wishes} = await readBody(c, inventorySchema);
  getMember(c, storeId, 'DOWNLOAD_INVENTORY_REPORT');
  const report = describeInventory(db, storeId, createFormats(db, storeId, wishes));
  return c.json({filePath: await publishReport(c, report)});
});
