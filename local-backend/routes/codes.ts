import {Hono} from 'hono';
import {randomInt, randomUUID} from 'node:crypto';
import {z} from 'zod';
import {COUNTRIES_V2} from '@/modules/core/tables/countries';
import type {AppEnv, Backend} from '../backend';
import {readLanguage} from '../books/languages';
import {refuse} from '../http/refuse';
import {readBody, readQuery} from '../http/requests';
import {createAccount} from './identity';

const MOST_SENDS_A_DAY = 6;
const MOST_WRONG_TRIES = 5;
const TEN_MINUTES = 10 * 60_000;
const DAY = 24 * 60 * 60_000;
const PROOF_LASTS = 90 * DAY;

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
  askedFrom: string | null;
  code: string;
  wrongTries: number;
  state: 'open' | 'used';
  sentAt: number;
}

export const codeRoutes = new Hono<AppEnv>()
  .post('/core/v1/otp/send', async (c) => {
    const {db, outbox} = c.var.backend;
    const {channel, phoneNumber, source} = await readBody(c, sendSchema);
    if (!/^\+\d{8,15}$/.test(phoneNumber)) throw refuse(422, 'Invalid phone number');
    if (source === 'signinOtp' && !findByPhone(c.var.backend, phoneNumber)) {
      throw refuse(400, PHONE_UNKNOWN);
    }

    const askedFrom = c.env.incoming?.socket.remoteAddress ?? null;
    const {isProven, sends, lastSentAt} = countSends(c.var.backend, phoneNumber, askedFrom);
    const isAboveLimit = sends >= MOST_SENDS_A_DAY;
    if (isAboveLimit && isProven) return c.json({remainingAttempts: 0, blockedByAttempts: true});
    if (isAboveLimit && Date.now() - lastSentAt < TEN_MINUTES) throw refuse(429, 'Max send attempts reached');

    const sid = randomUUID();
    const code = String(randomInt(1_000_000)).padStart(6, '0');
    // Codes that go on without end would add up to many guesses.
    const wrongTries = isAboveLimit ? MOST_WRONG_TRIES - 1 : 0;
    db.insert('codes', {id: sid, phoneNumber, askedFrom, code, wrongTries, sentAt: Date.now()});
    outbox.add({
      kind: 'code',
      to: phoneNumber,
      code,
      text: messages[getLanguage(phoneNumber)](code),
      data: {channel},
    });
    const remainingAttempts = Math.max(isProven ? 0 : 1, MOST_SENDS_A_DAY - sends - 1);
    return c.json({sid, remainingAttempts, blockedByAttempts: false});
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
 * An address that is proven, since a code for this number was confirmed there lately, has a count of its own, so that
 * nobody can lock the owner out. All others share one, so that a hundred of them can send and guess no more than one.
 */
function countSends({db}: Backend, phoneNumber: string, askedFrom: string | null) {
  const now = Date.now();
  const codes = db.all<Code>('SELECT * FROM codes WHERE phoneNumber = :phoneNumber AND sentAt > :oldest', {
    phoneNumber,
    oldest: now - PROOF_LASTS,
  });
  const used = codes.filter(({state}) => state === 'used');
  const proven = new Set(used.map((code) => code.askedFrom));
  const isProven = proven.has(askedFrom);
  // A confirmed code ends the count, so that somebody who signs in often is never locked out either.
  const start = Math.max(now - DAY, ...(isProven ? used.map(({sentAt}) => sentAt) : []));
  const sent = codes.filter(
    (code) => code.sentAt > start && (isProven ? code.askedFrom === askedFrom : !proven.has(code.askedFrom)),
  );
  return {isProven, sends: sent.length, lastSentAt: Math.max(...sent.map(({sentAt}) => sentAt))};
}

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
