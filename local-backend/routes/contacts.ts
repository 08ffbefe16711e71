import {Hono} from 'hono';
import {randomUUID} from 'node:crypto';
import {z} from 'zod';
import type {StoreContact} from '@/modules/Contact/types';
import {fold} from '@/modules/core/utils/fold';
import type {AppEnv} from '../backend';
import {byName} from '../books/search';
import type {Database} from '../data/database';
import {getMember} from '../http/access';
import {mergeChanges, wasSchema} from '../http/mergeChanges';
import {refuse} from '../http/refuse';
import {readBody, readList, type FieldsOf} from '../http/requests';

const contactSchema = z.object({
  name: z.string().trim().min(1),
  phone: z.string().nullish(),
  countryId: z.number().int().nullish(),
  documentTypeId: z.coerce.number().int().nullish(),
  document: z.string().nullish(),
  comments: z.string().nullish(),
  contactTypeId: z.union([z.literal(1), z.literal(2)]),
} satisfies FieldsOf<StoreContact, 'id'>);

interface Contact {
  id: string;
  name: string;
  phone?: string | null;
}

const wireColumns = 'id, name, phone, countryId, documentTypeId, document, comments, contactTypeId';

const readDigits = (phone: string | null | undefined) => phone?.replace(/\D/g, '') ?? '';

/** Clients and suppliers have to differ from each other by name and phone, however it is written. */
function checkUnique(db: Database, storeId: string, contact: Omit<Contact, 'id'>, stored?: Contact) {
  const number = readDigits(contact.phone);
  const isNewNumber = number !== readDigits(stored?.phone);
  const others = db.all<Contact>(
    'SELECT id, name, phone FROM contacts WHERE storeId = :storeId AND deletedAt IS NULL',
    {storeId},
  );
  const isSame = ({id, name, phone}: Contact) =>
    id !== stored?.id && (fold(name) === fold(contact.name) || (isNewNumber && readDigits(phone) === number));
  if (others.some(isSame)) throw refuse(409, 'nameOrPhoneAlreadyExists');
}

function findContact(db: Database, storeId: string, id: string) {
  const contact = db.get<Contact>(
    `SELECT ${wireColumns} FROM contacts WHERE id = :id AND storeId = :storeId AND deletedAt IS NULL`,
    {id, storeId},
  );
  if (!contact) throw refuse(404, 'There is no such contact');
  return contact;
}

export const contactRoutes = new Hono<AppEnv>()
  .get('/core/contacts/:storeId', (c) => {
    const {storeId} = getMember(c, c.req.param('storeId'));
    const types = readList(c, 'contactTypeId').map(Number);
    const contacts = c.var.backend.db.all(
      `SELECT ${wireColumns} FROM contacts
       WHERE storeId = :storeId AND deletedAt IS NULL AND contactTypeId IN (SELECT value FROM json_each(:types))
       ORDER BY ${byName('name')}`,
      {storeId, types: types.length > 0 ? types : [1, 2]},
    );
    return c.json(contacts);
  })

  .post('/core/contacts/:storeId', async (c) => {
    const {db} = c.var.backend;
    const contact = await readBody(c, contactSchema.extend({originId: z.number().int().default(1)}));
    const {storeId} = getMember(c, c.req.param('storeId'), 'CREATE_CLIENTS_AND_PROVIDERS');
    checkUnique(db, storeId, contact);
    const id = randomUUID();
    db.insert('contacts', {id, storeId, ...contact, createdAt: Date.now()});
    return c.json([{id, ...contact}], 201);
  })

  .patch('/core/contacts/:storeId/:id', async (c) => {
    const {db} = c.var.backend;
    const {was, ...body} = await readBody(c, contactSchema.extend({was: wasSchema}));
    const {storeId, id} = c.req.param();
    const stored = findContact(db, storeId, id);
    getMember(c, storeId, 'MODIFY_OR_DELETE_CLIENTS_AND_PROVIDERS');
    const changes = mergeChanges(stored, body, was);
    const contact = {...stored, ...changes};
    checkUnique(db, storeId, contact, stored);
    db.update('contacts', id, changes);
    return c.json(contact);
  })

  // What somebody owes stays in the books after they left the list.
  .delete('/core/contacts/:storeId/:id', (c) => {
    const {db} = c.var.backend;
    const {id} = c.req.param();
    const {storeId} = getMember(c, c.req.param('storeId'), 'MODIFY_OR_DELETE_CLIENTS_AND_PROVIDERS');
    findContact(db, storeId, id);
    db.update('contacts', id, {deletedAt: Date.now()});
    return c.json({id});
  });
