import {Hono} from 'hono';
import {randomUUID} from 'node:crypto';
import {z} from 'zod';
import {isSameText} from '@/modules/core/utils/isSameText';
import type {AppEnv} from '../backend';
import {byName} from '../books/search';
import type {Database} from '../data/database';
import {getMember, type AppContext} from '../http/access';
import {mergeChanges, wasSchema} from '../http/mergeChanges';
import {refuse} from '../http/refuse';
import {listOf, readBody} from '../http/requests';

interface Category {
  id: string;
  name: string;
  isVisible: number;
  storeId: string;
}

const name = z.string().trim().min(1);
const visible = z.coerce.boolean();

const describe = ({isVisible, ...category}: Category) => ({...category, isVisible: Boolean(isVisible)});

function getOwnCategory(c: AppContext, id: string) {
  const category = c.var.backend.db.get<Category>(
    'SELECT id, name, isVisible, storeId FROM categories WHERE id = :id',
    {id},
  );
  if (!category) throw refuse(404, 'There is no such category');
  getMember(c, category.storeId, 'MODIFY_OR_DELETE_PRODUCTS_AND_INGREDIENTS');
  return category;
}

function checkUnique(db: Database, {id, name, storeId}: Pick<Category, 'id' | 'name' | 'storeId'>) {
  const others = db.all<{name: string}>('SELECT name FROM categories WHERE storeId = :storeId AND id <> :id', {
    storeId,
    id,
  });
  if (others.some((other) => isSameText(other.name, name))) {
    throw refuse(409, 'There is a category of this name', 'CATEGORY_EXISTS');
  }
}

export const categoryRoutes = new Hono<AppEnv>()
  .get('/orchestrator/categories/:storeId', (c) => {
    const {storeId} = getMember(c, c.req.param('storeId'));
    const categories = c.var.backend.db.all<Category>(
      `SELECT id, name, isVisible, storeId FROM categories WHERE storeId = :storeId ORDER BY ${byName('name')}`,
      {storeId},
    );
    return c.json(categories.map(describe));
  })

  .post('/orchestrator/categories/create', async (c) => {
    const {db} = c.var.backend;
    const wanted = await readBody(c, listOf(z.object({name, is_visible: visible.default(true), store_id: z.string()})));
    const categories = db.transaction(() =>
      wanted.map(({name, is_visible: isVisible, store_id: storeId}) => {
        getMember(c, storeId, 'CREATE_PRODUCTS_AND_INGREDIENTS');
        const category = {id: randomUUID(), name, isVisible, storeId};
        checkUnique(db, category);
        db.insert('categories', {...category, createdAt: Date.now()});
        return category;
      }),
    );
    return c.json(categories, 201);
  })

  .put('/orchestrator/categories/update', async (c) => {
    const {db} = c.var.backend;
    const changes = await readBody(
      c,
      listOf(z.object({id: z.string(), name, is_visible: visible.optional(), was: wasSchema})),
    );
    db.transaction(() => {
      for (const {id, was, ...body} of changes) {
        const {isVisible, ...stored} = getOwnCategory(c, id);
        const {name, is_visible} = mergeChanges({...stored, is_visible: isVisible}, body, was);
        if (name && !isSameText(name, stored.name)) checkUnique(db, {...stored, name});
        db.update('categories', id, {name, isVisible: is_visible});
      }
    });
    return c.json({});
  })

  // Its products stay, without a category.
  .delete('/orchestrator/categories/delete', async (c) => {
    const {db} = c.var.backend;
    const ids = await readBody(c, listOf(z.string()));
    db.transaction(() => {
      for (const id of ids) db.run('DELETE FROM categories WHERE id = :id', {id: getOwnCategory(c, id).id});
    });
    return c.json({});
  });
