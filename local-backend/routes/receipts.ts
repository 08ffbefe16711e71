import {loadImage} from '@napi-rs/canvas';
import {Hono} from 'hono';
import {z} from 'zod';
import type {AppEnv} from '../backend';
import {describeReceipt} from '../documents/describeReceipt';
import {drawReceiptPdf, drawReceiptPicture} from '../documents/drawReceipt';
import {createFormats} from '../documents/formats';
import {recognisePicture} from '../documents/pictureFormats';
import {readBody} from '../http/requests';
import {publishDocument, readPicture} from './files';
import {getOwnTransaction} from './transactions';

const receiptSchema = z.object({
  fileType: z.enum(['pdf', 'jpg']),
  locale: z.string().optional(),
  timezone: z.string().optional(),
});

export const receiptRoutes = new Hono<AppEnv>().post('/core/v1/transactions/:id/receipt', async (c) => {
  const {db} = c.var.backend;
  const {fileType, ...wishes} = await readBody(c, receiptSchema);
  const transaction = getOwnTransaction(c, c.req.param('id'));
  const formats = createFormats(db, transaction.storeId, wishes);
  const receipt = describeReceipt(db, transaction, formats);

  const picture = await readPicture(c, formats.store.imageUrl);
  const isDrawable = picture && recognisePicture(picture)?.isTooLarge === false;
  // Without a picture that can be drawn the receipt still stands.
  const logo = isDrawable ? await loadImage(picture).catch(() => undefined) : undefined;
  const content = fileType === 'pdf' ? drawReceiptPdf(receipt, logo) : await drawReceiptPicture(receipt, logo);
  const {fileName} = formats.texts.app.commons.shareReceipt;
  return c.json({filePath: publishDocument(c, content, `${fileName} ${receipt.title}`, fileType)});
});
