import {Hono} from 'hono';
import {z} from 'zod';
import type {NewStoreV1} from '@/modules/core/stores/apiStoresRepository';
import type {storeToSaveStoreDto} from '@/modules/core/stores/storeToSaveStoreDto';
import {ROLE} from '@/modules/core/tables/roles';
import type {formDataToStore} from '@/modules/Stores/components/StoreForm/storeSchema';
import type {AppEnv, Backend} from '../backend';
import {createStore, findStore} from '../books/stores';
import {findStoreType, listStoreTypes, searchStoreTypes} from '../books/storeTypes';
import {getMember, getUser} from '../http/access';
import {mergeChanges, wasSchema} from '../http/mergeChanges';
import {refuse} from '../http/refuse';
import {listOf, readBody, readQuery, type FieldsOf} from '../http/requests';

const OTHER_STORE_TYPE = 13;

const text = z.string().nullish();
const number = z.number().int().nullish();
const carried = z
  .unknown()
  .optional()
  .transform((value) => (value === undefined ? undefined : JSON.stringify(value)));

const name = z.string().trim().min(1);

const creationSchema = z.object({
  name,
  storeTypeId: z.number().int().default(OTHER_STORE_TYPE),
  countryId: z.number().int(),
  phone: text,
  address: text,
  city: text,
  email: text,
  document: text,
  imageUrl: text,
} satisfies FieldsOf<ReturnType<typeof formDataToStore>>);

const guidedCreationSchema = z.object({
  name,
  storeTypeKey: z.string(),
  countryId: z.number().int(),
  macrocategoryIds: z.array(z.number()).default([]),
  storeMilestoneIds: z.array(z.number()).default([]),
} satisfies FieldsOf<NewStoreV1>);

const updateSchema = z.object({
  id: z.string(),
  name: name.optional(),
  // An emptied address is none; two stores may both lack one.
  url_name: text.transform((address) => address?.trim() || (address === undefined ? undefined : null)),
  city: text,
  phone: text,
  document: text,
  address: text,
  email: text,
  card_colors: carried,
  store_data: carried,
  payments_data: carried,
  image_url: text,
  logo: text,
  store_type_id: number,
  store_document_type_id: number,
  country_id: z.number().int().optional(),
  latitude: text,
  longitude: text,
  address_additional_info: text,
  banner: carried,
  was: wasSchema,
} satisfies FieldsOf<ReturnType<typeof storeToSaveStoreDto>, 'origin_id'>);

const typeSearchSchema = z.object({
  country_id: z.coerce.number(),
  query: z.string().default(''),
  macrocategories: z
    .string()
    .default('')
    .transform((ids) => ids.split(',').filter(Boolean).map(Number)),
});

const toColumn = (key: string) => key.replace(/_(\w)/g, (_, letter: string) => letter.toUpperCase());
const toColumns = (fields: object) =>
  Object.fromEntries(Object.entries(fields).map(([key, value]) => [toColumn(key), value]));

export const storeRoutes = new Hono<AppEnv>()
  .post('/core/stores/stores/create-store', async (c) => {
    const {db} = c.var.backend;
    const user = getUser(c);
    const id = createStore(db, user, await readBody(c, creationSchema));
    return c.json({store: findStore(db, user.id, id)}, 201);
  })

  .post('/core/v1/stores/stores/create-store', async (c) => {
    const {db} = c.var.backend;
    const user = getUser(c);
    const {storeTypeKey, ...store} = await readBody(c, guidedCreationSchema);
    const storeTypeId = findStoreType(store.countryId, storeTypeKey)?.id ?? OTHER_STORE_TYPE;
    const id = createStore(db, user, {...store, storeTypeId});
    return c.json({store: findStore(db, user.id, id)}, 201);
  })

  .get('/orchestrator/store/find', (c) => {
    const {userId, storeId} = getMember(c, readQuery(c, z.object({ids: z.string()})).ids);
    return c.json([findStore(c.var.backend.db, userId, storeId)]);
  })

  // Members that are absent stay as they are.
  .put('/orchestrator/store/update', async (c) => {
    const {db} = c.var.backend;
    const stores = await readBody(c, listOf(updateSchema));
    const {id: userId} = getUser(c);
    db.transaction(() => {
      for (const {id, was, ...body} of stores) {
        getMember(c, id, 'SHOW_BUSINESS_INFO');
        if (body.url_name && isAddressTaken(c.var.backend, body.url_name, id)) {
          throw refuse(409, 'This address is taken');
        }
        const stored = findStore(db, userId, id);
        db.update('stores', id, mergeChanges(stored, toColumns(body), was && toColumns(was)));
      }
    });
    return c.json(stores.map(({id}) => findStore(db, userId, id)));
  })

  .delete('/orchestrator/store/delete', async (c) => {
    const {db} = c.var.backend;
    const ids = await readBody(c, listOf(z.string()));
    db.transaction(() => {
      for (const id of ids) {
        if (getMember(c, id).role !== ROLE.OWNER) throw refuse(403, 'Only the owner may delete a store');
        db.update('stores', id, {deletedAt: Date.now()});
      }
    });
    return c.json({});
  })

  .post('/core/inventory/validate-url', async (c) => {
    getUser(c);
    const {url} = await readBody(c, z.object({url: z.string()}));
    const reason = findAddressFault(c.var.backend, url);
    return c.json({available: !reason, reason});
  })

  .get('/orchestrator/store/store_types', (c) => {
    const {countryID, isVisible} = readQuery(
      c,
      z.object({countryID: z.coerce.number(), isVisible: z.stringbool().default(true)}),
    );
    return c.json(listStoreTypes(countryID, isVisible));
  })

  .get('/core/store-types/search', (c) => {
    const {country_id: countryId, query, macrocategories} = readQuery(c, typeSearchSchema);
    return c.json(searchStoreTypes({countryId, query, kinds: macrocategories}));
  });

const findAddressFault = (backend: Backend, url: string) => {
  if (!/^[\w-]{1,60}$/.test(url)) return 'CHARACTERS';
  return isAddressTaken(backend, url) ? 'TAKEN' : undefined;
};

const isAddressTaken = ({db}: Backend, urlName: string, ownId?: string) =>
  Boolean(
    db.get(`SELECT id FROM stores WHERE urlName = :urlName COLLATE NOCASE AND deletedAt IS NULL AND id IS NOT :ownId`, {
      urlName,
      ownId,
    }),
  );
