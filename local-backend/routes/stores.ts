import {Hono} from 'hono';
import {z} from 'zod';
import {getUser} from '../access';
import type {AppEnv} from '../backend';
import {readBody, readQuery} from '../requests';
import {createStore, findStore} from '../stores';
import {listStoreTypes} from '../storeTypes';

const OTHER_STORE_TYPE = 13;

const text = z.string().nullish();

const creationSchema = z.object({
  name: z.string().trim().min(1),
  storeTypeId: z.number().int().default(OTHER_STORE_TYPE),
  countryId: z.number().int(),
  phone: text,
  address: text,
  city: text,
  email: text,
  document: text,
  imageUrl: text,
});

export const storeRoutes = new Hono<AppEnv>()
  .post('/core/stores/stores/create-store', async (c) => {
    const {db} = c.var.backend;
    const user = getUser(c);
    const id = createStore(db, user, await readBody(c, creationSchema));
    return c.json({store: findStore(db, user.id, id)}, 201);
  })

  .get('/orchestrator/store/store_types', (c) => {
    const {countryID, isVisible} = readQuery(
      c,
      z.object({countryID: z.coerce.number(), isVisible: z.stringbool().default(true)}),
    );
    return c.json(listStoreTypes(countryID, isVisible));
  });
