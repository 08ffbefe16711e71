import type {Report} from '../documents/Report';
import type {AppContext} from '../http/access';
import {writeOnce} from '../http/idempotency';

/** Sends a published report by e-mail, once however often it is asked for. */
export async function mailReport(c: AppContext, email: string, {title, period, formats}: Report, filePath: string) {
  await writeOnce(c, async () => {
    const text = `${title} · ${formats.store.name} · ${period}`;
    c.var.backend.outbox.add({kind: 'email', to: email, text, files: [filePath]});
    c.res = c.json({});
  });
  return c.res;
}
