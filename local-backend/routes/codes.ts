import {Hono} from 'hono';
import {randomInt, randomUUID} from 'node:crypto';
import {z} from 'zod';
import {COUNTRIES_V2} from '@/modules/core/tables/countries';
import type {AppEnv, Backend} from '../backend';
import {readLanguage} from '../books/languages';
import {refuse} from '../http/access';
import {readBody, readQuery} from '../http/requests';
import {createAccount} from './identity';

const MOST_SENDS_A_DAY = 6;
const MOST_WRONG_TRIES = 5;
const TEN_MINUTES = 10 * 60_000;
const DAY = 24 * 60 * 60_000;

// The app tells its errors apart by these texts.
const PHONE_TAKEN = 'The user with the provided phone number already exists.';
const PHONE_UNKNOWN = 'There is no user record corresponding to the provided identifier.';

const sendSchema = z.object({
  channel: z.enum(['sms', 'whatsapp', 'call']).default('sms'),
  phoneNumber: z.string(),
  source: z.enum(['signinOtp', 'signupOtp', 'registerPhoneOtp', 'updatePhoneOtp']),
});

const confirmSchema = z.object({phoneNumber: z.string(), code: z.string(), sid: z.string()});

const messages = {
  es: (code: string) => `${code} es tu código de Tallimo. No lo compartas.`,
  pt: (code: string) => `${code} é o seu código do Tallimo. Não o compartilhe.`,
};

interface Code {
  id: string;
  code: string;
  wrongTries: number;
  state: 'open' | 'used';
}

export const codeRoutes = new Hono<AppEnv>()
  .post('/core/v1/otp/send', async (c) => {
    const {db, outbox} = c.var.backend;
    const {channel, phoneNumber, source} = await readBody(c, sendSchema);
    if (!/^\+\d{8,15}$/.test(phoneNumber)) throw refuse(422, 'Invalid phone number');
    if (source === 'signinOtp' && !findByPhone(c.var.backend, phoneNumber)) {
      throw refuse(400, PHONE_UNKNOWN);
    }

    // Counted for each address that asks, or anybody could lock the owner of a number out. A confirmed code ends the
    // count, so that somebody who signs in often is never locked out either.
    const askedFrom = c.env.incoming?.socket.remoteAddress;
    const {sends} = db.get<{sends: number}>(
      `SELECT count(*) AS sends FROM codes WHERE phoneNumber = :phoneNumber AND askedFrom IS :askedFrom AND sentAt > max(:yesterday, (
         SELECT coalesce(max(sentAt), 0) FROM codes WHERE phoneNumber = :phoneNumber AND state = 'used'))`,
      {phoneNumber, askedFrom, yesterday: Date.now() - DAY},
    )!;
    if (sends >= MOST_SENDS_A_DAY) return c.json({remainingAttempts: 0, blockedByAttempts: true});

    const sid = randomUUID();
    const code = String(randomInt(1_000_000)).padStart(6, '0');
    db.insert('codes', {id: sid, phoneNumber, askedFrom, code, sentAt: Date.now()});
    outbox.add({
      kind: 'code',
      to: phoneNumber,
      code,
      text: messages[getLanguage(phoneNumber)](code),
      data: {channel},
    });
    return c.json({sid, remainingAttempts: MOST_SENDS_A_DAY - sends - 1, blockedByAttempts: false});
  })

  .post('/orchestrator/authentication/signin-otp', async (c) => {
    const confirmation = await readBody(c, confirmSchema);
    if (!confirmCode(c.var.backend, confirmation)) return c.json({valid: false});
    const account = findByPhone(c.var.backend, confirmation.phoneNumber);
    if (!account) throw refuse(400, PHONE_UNKNOWN);
    return c.json({valid: true, token: await c.var.backend.tokens.issue('custom', {sub: account.uid})});
  })

  .post('/orchestrator/authentication/signup-otp', async (c) => {
    const {backend} = c.var;
    const confirmation = await readBody(c, confirmSchema);
    const check = confirmCode(backend, confirmation);
    if (!check) return c.json({valid: false});
    const {phoneNumber} = confirmation;
    const account = findByPhone(backend, phoneNumber);
    // The same check once more finds the account that it made.
    if (account && check !== 'repeated') throw refuse(400, PHONE_TAKEN);
    const uid = account?.uid ?? createAccount(backend, {provider: 'phone', phoneNumber});
    return c.json({valid: true, token: await backend.tokens.issue('custom', {sub: uid})});
  })

  .on('POST', ['/orchestrator/authentication/updatePhone-otp', '/orchestrator/otp/verify-code'], async (c) => {
    const confirmation = await readBody(c, confirmSchema);
    const valid = Boolean(confirmCode(c.var.backend, confirmation));
    if (valid && findByPhone(c.var.backend, confirmation.phoneNumber)) throw refuse(400, PHONE_TAKEN);
    return c.json({valid});
  })

  .get('/orchestrator/users/phone/validation', (c) => {
    const {phone, countryCode} = readQuery(c, z.object({phone: z.string(), countryCode: z.string()}));
    // The plus sign arrives as a blank, since the app doesn't encode it.
    const phoneNumber = `+${countryCode.replace(/\D/g, '')}${phone.replace(/\D/g, '')}`;
    return c.json(Boolean(findByPhone(c.var.backend, phoneNumber)));
  });

const findByPhone = ({db}: Backend, phoneNumber: string) =>
  db.get<{uid: string}>('SELECT uid FROM accounts WHERE phoneNumber = :phoneNumber', {phoneNumber});

const getLanguage = (phoneNumber: string) => {
  const country = COUNTRIES_V2.find(({code}) => phoneNumber.startsWith(code));
  return readLanguage(country?.locale);
};

/**
 * Whether the code is right. It belongs to one phone and one request and holds for ten minutes; a check whose
 * answer was lost may be repeated as long.
 */
function confirmCode({db}: Backend, {sid, phoneNumber, code}: z.output<typeof confirmSchema>) {
  const sent = db.get<Code>(`SELECT * FROM codes WHERE id = :sid AND phoneNumber = :phoneNumber AND sentAt > :oldest`, {
    sid,
    phoneNumber,
    oldest: Date.now() - TEN_MINUTES,
  });
  if (!sent) throw refuse(400, 'There is no active code for this phone number');
  if (sent.wrongTries >= MOST_WRONG_TRIES) throw refuse(429, 'Max check attempts reached');
  if (sent.code !== code) {
    db.run('UPDATE codes SET wrongTries = wrongTries + 1 WHERE id = :sid', {sid});
    return false;
  }
  db.run("UPDATE codes SET state = 'used' WHERE id = :sid", {sid});
  return sent.state === 'used' ? 'repeated' : 'first';
}
