import {Hono} from 'hono';
import {z} from 'zod';
import type {AppEnv} from '../backend';
import {createFormats} from '../documents/formats';
import {writePdf} from '../documents/writePdf';
import {readBody} from '../http/requests';
import {publishDocument} from '../routes/files';
import {mailReport} from '../routes/mailReport';
import {getHolder, signed} from './access';
import {describePayouts} from './describePayouts';
import {openWallet} from './wallet';

const instant = z.iso.datetime().transform((text) => Date.parse(text));

const reportSchema = z.object({
  storeId: z.string(),
  email: z.email(),
  locale: z.string().optional(),
  startDate: instant,
  endDate: instant,
});

export const payoutReportRoutes = new Hono<AppEnv>().post(
  '/orchestrator/wallet/disbursements/send-email-report',
  signed,
  async (c) => {
    const {db} = c.var.backend;
    const {email, locale, startDate, endDate, ...body} = await readBody(c, reportSchema);
    const {storeId} = getHolder(c, body.storeId);
    const formats = createFormats(db, storeId, {locale});
    const report = describePayouts(openWallet(db, storeId).payouts, {startDate, endDate}, formats);
    const filePath = publishDocument(c, await writePdf(report), report.title, 'pdf');
    return mailReport(c, email, report, filePath);
  },
);
