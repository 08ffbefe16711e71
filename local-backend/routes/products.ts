import {Hono} from 'hono';
import {z} from 'zod';
import type {AppEnv} from '../backend';
import {
  createProduct,
  findProduct,
  findTakenSku,
  listProducts,
  mergeProduct,
  productChangeSchema,
  productSchema,
  sumInventory,
  updateProduct,
  type ProductInput,
} from '../books/products';
import {byName, toNamePattern} from '../books/search';
import {getMember} from '../http/access';
import {refuse} from '../http/refuse';
import {listOf, readBody, readQuery} from '../http/requests';

const sortColumns = {
  name: byName('products.name'),
  price: `coalesce(
    (SELECT min(price) FROM variants WHERE productId = products.id AND status = 'enabled'), products.price)`,
  stock: 'products.stock',
  sales: 'products.unitsSold',
  createdAt: 'products.createdAt',
} as const;

const listSchema = z.object({
  storeId: z.string(),
  page: z.coerce.number().int().min(1).optional(),
  limit: z.coerce.number().int().min(1).max(200).optional(),
  search: z.string().default(''),
  category: z.string().optional(),
  storeCategoriesId: z.string().optional(),
  sku: z.string().optional(),
  sort: z.enum(['name', 'price', 'stock', 'sales', 'createdAt']).catch('name'),
  order: z.enum(['asc', 'desc']).catch('asc'),
});

type ListQuery = z.output<typeof listSchema>;

function readFilters({storeId, search, category, storeCategoriesId, sku}: ListQuery) {
  const conditions = ['products.storeId = :storeId', 'products.deletedAt IS NULL'];
  const values: Record<string, unknown> = {storeId};
  if (search.trim()) {
    conditions.push('(products.name GLOB :search OR products.sku GLOB :search)');
    values.search = toNamePattern(search);
  }
  if (storeCategoriesId) {
    conditions.push('products.storeCategoriesId = :storeCategoriesId');
    values.storeCategoriesId = storeCategoriesId;
  } else if (category) {
    conditions.push('categories.name = :category');
    values.category = category;
  }
  if (sku) {
    conditions.push(
      `(products.sku = :sku
        OR products.id IN (SELECT productId FROM variants WHERE sku = :sku AND status = 'enabled'))`,
    );
    values.sku = sku;
  }
  return {condition: conditions.join(' AND '), values};
}

/** What the sorting sheet offers, in the language of the app's texts. */
const sortFields = (isPortuguese: boolean) => {
  const text = (spanish: string, portuguese: string) => (isPortuguese ? portuguese : spanish);
  const field = (name: keyof typeof sortColumns, label: string, rising: string, falling: string) => ({
    field: name,
    label,
    options: [
      {value: 'asc', label: rising, isSelected: false},
      {value: 'desc', label: falling, isSelected: false},
    ],
  });
  return [
    field('name', text('Nombre', 'Nome'), 'A - Z', 'Z - A'),
    field('price', text('Precio', 'Preço'), text('Más bajo', 'Mais baixo'), text('Más alto', 'Mais alto')),
    field(
      'stock',
      text('Unidades', 'Unidades'),
      text('Menos unidades', 'Menos unidades'),
      text('Más unidades', 'Mais unidades'),
    ),
    field(
      'sales',
      text('Ventas', 'Vendas'),
      text('Menos vendidos', 'Menos vendidos'),
      text('Más vendidos', 'Mais vendidos'),
    ),
    field(
      'createdAt',
      text('Fecha de creación', 'Data de criação'),
      text('Más antiguos', 'Mais antigos'),
      text('Más recientes', 'Mais recentes'),
    ),
  ];
};

const refuseTakenSku = (sku: string | undefined) => {
  if (sku) throw refuse(409, `${sku} matches another variant SKU`);
};

const withStore = productSchema.extend({storeId: z.string()});
const idList = listOf(z.string());

export const productRoutes = new Hono<AppEnv>()
  // Without a limit it gives everything.
  .get('/core/v3/products/summary', (c) => {
    const {db} = c.var.backend;
    const query = readQuery(c, listSchema);
    getMember(c, query.storeId);
    const {condition, values} = readFilters(query);
    const {total} = db.get<{total: number}>(
      `SELECT count(*) AS total FROM products LEFT JOIN categories ON categories.id = storeCategoriesId WHERE ${condition}`,
      values,
    )!;
    const {page = 1, limit = total, sort, order} = query;
    const data = listProducts(
      db,
      `${condition} ORDER BY ${sortColumns[sort]} ${order}, products.id LIMIT :limit OFFSET :offset`,
      {...values, limit, offset: (page - 1) * limit},
    );
    return c.json({data, limit, total, page});
  })

  .get('/core/v3/products/filters', (c) => c.json(sortFields(c.req.query('locale')?.startsWith('pt') ?? false)))

  // Without a page it gives everything.
  .on('GET', ['/orchestrator/product/find', '/orchestrator/product/find/'], (c) => {
    const query = readQuery(c, listSchema);
    getMember(c, query.storeId);
    const {condition, values} = readFilters(query);
    const {page, limit = 20} = query;
    const paging = page ? `LIMIT ${limit} OFFSET ${(page - 1) * limit}` : '';
    return c.json(
      listProducts(c.var.backend.db, `${condition} ORDER BY ${sortColumns.name}, products.id ${paging}`, values),
    );
  })

  .get('/core/v1/products/:id/variants', (c) => {
    const product = findProduct(c.var.backend.db, c.req.param('id'));
    getMember(c, product.storeId);
    return c.json(product);
  })

  .post('/core/v3/products', async (c) => {
    const {db} = c.var.backend;
    const {storeId, ...product} = await readBody(c, withStore);
    getMember(c, storeId, 'CREATE_PRODUCTS_AND_INGREDIENTS');
    refuseTakenSku(findTakenSku(db, storeId, product));
    return c.json(createProduct(db, storeId, product), 201);
  })

  .patch('/core/v3/products/:id', async (c) => {
    const {db} = c.var.backend;
    const product = await readBody(c, productChangeSchema);
    const stored = findProduct(db, c.req.param('id'));
    const {id, storeId} = stored;
    getMember(c, storeId, 'MODIFY_OR_DELETE_PRODUCTS_AND_INGREDIENTS');
    const changes = mergeProduct(stored, product);
    refuseTakenSku(findTakenSku(db, storeId, changes, id));
    return c.json(updateProduct(db, id, changes));
  })

  .post('/orchestrator/product/create/by-store/:storeId', async (c) => {
    const {db} = c.var.backend;
    const products = await readBody(c, listOf(productSchema));
    const {storeId} = getMember(c, c.req.param('storeId'), 'CREATE_PRODUCTS_AND_INGREDIENTS');
    return c.json(
      saveEach(products, (product) =>
        findTakenSku(db, storeId, product) ? undefined : createProduct(db, storeId, product),
      ),
      201,
    );
  })

  .put('/orchestrator/product/update/by-store/:storeId', async (c) => {
    const {db} = c.var.backend;
    const products = await readBody(c, listOf(productChangeSchema.extend({id: z.string()})));
    const {storeId} = getMember(c, c.req.param('storeId'), 'MODIFY_OR_DELETE_PRODUCTS_AND_INGREDIENTS');
    const save = ({id, ...product}: (typeof products)[number]) => {
      const stored = findProduct(db, id);
      if (stored.storeId !== storeId) throw refuse(403, 'This belongs to another store');
      const changes = mergeProduct(stored, product);
      return findTakenSku(db, storeId, changes, id) ? undefined : updateProduct(db, id, changes);
    };
    return c.json(saveEach(products, save));
  })

  .delete('/orchestrator/product/delete-with-validation', async (c) => {
    const {db} = c.var.backend;
    const ids = await readBody(c, idList);
    db.transaction(() => {
      for (const id of ids) {
        getMember(c, findProduct(db, id).storeId, 'MODIFY_OR_DELETE_PRODUCTS_AND_INGREDIENTS');
        db.update('products', id, {deletedAt: Date.now()});
      }
    });
    return c.json({});
  })

  .get('/core/inventory/summary/:storeId', (c) => {
    const {storeId} = getMember(c, c.req.param('storeId'));
    return c.json(sumInventory(c.var.backend.db, storeId));
  });

/** Products that are refused come back beside those that were saved. */
function saveEach<T extends ProductInput>(products: T[], save: (product: T) => object | undefined) {
  const productsAffected: object[] = [];
  const productsWithErrors: object[] = [];
  for (const product of products) {
    const saved = save(product);
    if (saved) productsAffected.push(saved);
    else productsWithErrors.push({...product, errors: ['sku']});
  }
  return {productsAffected, productsWithErrors};
}
