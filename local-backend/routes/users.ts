import {Hono} from 'hono';
import {randomUUID} from 'node:crypto';
import {z} from 'zod';
import {ROLE} from '@/modules/core/tables/roles';
import type {UserChanges} from '@/modules/core/user/apiUserRepository';
import type {AppEnv} from '../backend';
import {addFirstTimes, readFirstTimes} from '../books/firstTimes';
import {getFullName, listStores} from '../books/stores';
import type {Database} from '../data/database';
import {getAccount, getUser, type User} from '../http/access';
import {mergeChanges, wasSchema} from '../http/mergeChanges';
import {refuse} from '../http/refuse';
import {readBody, type FieldsOf} from '../http/requests';

const DELETED = 2;

const text = z.string().nullish();

const registrationSchema = z.object({
  countryId: z.number().int(),
  firstName: text,
  lastName: text,
  imageUrl: text,
  lastVersion: text,
  messageToken: text,
});

const changesSchema = z
  .object({
    firstName: z.string(),
    lastName: z.string(),
    document: z.string(),
    documentTypeId: z.number().int(),
    phone: z.string(),
    email: z.string(),
    imageUrl: z.string(),
    countryId: z.number().int(),
    messageToken: z.string(),
  } satisfies FieldsOf<UserChanges>)
  .partial();

const flagsSchema = z.object({userId: z.string(), props: z.record(z.string(), z.unknown())});

/** A phone belongs to whoever signed in on it last; the one before gets no more messages there. */
const takeFromOthers = (db: Database, userId: string, messageToken: string) =>
  db.run('UPDATE users SET messageToken = NULL WHERE messageToken = :messageToken AND id <> :userId', {
    messageToken,
    userId,
  });

const describeUser = ({firstTimes, statusId, attribution, ...user}: User) => user;

export const userRoutes = new Hono<AppEnv>()
  .get('/orchestrator/users/info/:uid', (c) => {
    const {uid} = getAccount(c);
    if (uid !== c.req.param('uid')) throw refuse(403, 'This belongs to somebody else');
    const user = c.var.backend.db.get<User>('SELECT * FROM users WHERE uid = :uid', {uid});
    return c.json(user ? describeUser(user) : {});
  })

  .get('/orchestrator/users/get-by-uid/:uid', (c) => {
    const user = c.var.backend.db.get('SELECT id FROM users WHERE uid = :uid', {uid: c.req.param('uid')});
    if (!user) throw refuse(400, 'There is no such account');
    return c.json({exists: true});
  })

  .post('/core/users', async (c) => {
    const {db} = c.var.backend;
    // Phone and e-mail come from the account, where they were confirmed.
    const {uid, phoneNumber, email} = getAccount(c);
    const registration = await readBody(c, registrationSchema);
    const find = () => db.get<User>('SELECT * FROM users WHERE uid = :uid', {uid});
    if (find()) return c.json(describeUser(find()!));

    db.transaction(() => {
      const id = randomUUID();
      db.insert('users', {id, uid, ...registration, phone: phoneNumber, email, createdAt: Date.now()});
      // Whoever was invited by phone number starts with the stores that wait for them.
      if (phoneNumber) {
        db.run('UPDATE employees SET userId = :id WHERE phone = :phoneNumber AND userId IS NULL', {id, phoneNumber});
      }
    });
    return c.json(describeUser(find()!), 201);
  })

  .get('/core/users/:id', (c) => c.json(describeUser(getUser(c, c.req.param('id')))))

  .patch('/core/users/:id', async (c) => {
    const {db} = c.var.backend;
    const {was, ...body} = await readBody(c, changesSchema.extend({was: wasSchema}));
    const user = getUser(c, c.req.param('id'));
    const {id} = user;
    db.update('users', id, mergeChanges(user, body, was));
    if (body.messageToken) takeFromOthers(db, id, body.messageToken);
    // Other employees are called as their store named them, but nobody names an owner.
    db.run(`UPDATE employees SET name = :name WHERE userId = :id AND role = ${ROLE.OWNER}`, {
      id,
      name: getFullName(getUser(c)),
    });
    return c.json({id});
  })

  .get('/orchestrator/users/user-status/:id', (c) => c.json({id: getUser(c, c.req.param('id')).statusId}))

  // The books stay for whoever else works in the stores; the person can no longer sign in.
  .post('/orchestrator/users/deactivate', (c) => {
    const {db} = c.var.backend;
    const {id, uid} = getUser(c);
    db.transaction(() => {
      db.update('users', id, {statusId: DELETED});
      // An owner's place stays: it names whose store it is.
      db.run(
        `UPDATE employees SET deletedAt = :now WHERE userId = :id AND role <> ${ROLE.OWNER} AND deletedAt IS NULL`,
        {id, now: Date.now()},
      );
      db.run('DELETE FROM accounts WHERE uid = :uid', {uid});
    });
    return c.json({});
  })

  .get('/core/users/:id/stores', (c) => c.json(listStores(c.var.backend.db, getUser(c, c.req.param('id')).id)))

  // It names the store that is being left, so there is nothing to keep.
  .post('/core/users/sync/set-store-selected', (c) => {
    getUser(c);
    return c.json({});
  })

  .post('/core/user/props/firstTimes', async (c) => {
    const {id} = await readBody(c, z.object({id: z.string()}));
    return c.json(readFirstTimes(getUser(c, id)));
  })

  .post('/core/user/set-props/firstTimes', async (c) => {
    const {userId, props} = await readBody(c, flagsSchema);
    addFirstTimes(c.var.backend.db, getUser(c, userId), props);
    return c.json({});
  })

  .post('/orchestrator/notifications/message-token', async (c) => {
    const {userId, token} = await readBody(c, z.object({userId: z.string(), token: z.string()}));
    const {db} = c.var.backend;
    const {id} = getUser(c, userId);
    db.update('users', id, {messageToken: token});
    takeFromOthers(db, id, token);
    return c.json({});
  })

  // The campaign that brought somebody counts once; the first one stays.
  .post('/web-api/subscriptions/attribution', async (c) => {
    const attribution = await readBody(
      c,
      z.object({userId: z.string(), id: z.string(), campaignId: z.string().optional()}),
    );
    const {id} = getUser(c, attribution.userId);
    c.var.backend.db.run('UPDATE users SET attribution = coalesce(attribution, :attribution) WHERE id = :id', {
      id,
      attribution,
    });
    return c.json({});
  });
