import {Hono} from 'hono';
import {z} from 'zod';
import {formatPrice} from '@/modules/Inventory/utils/formatPrice';
import type {AppEnv} from '../backend';
import {getLanguage, readLanguage} from '../books/languages';
import {listOpeningHours} from '../books/openingHours';
import {byName} from '../books/search';
import {getCountry} from '../books/stores';
import {isRestaurant} from '../books/storeTypes';
import type {AppContext} from '../http/access';
import {refuse} from '../http/refuse';
import {assistantPage} from '../pages/assistantPage';
import {creditPage} from '../pages/creditPage';
import {legalPage} from '../pages/legalPages';
import {menuPage, missingMenuPage, type MenuProduct} from '../pages/menuPage';
import {tablesPage} from '../pages/tablesPage';
import {terminalPage} from '../pages/terminalPage';

/** The address carries the buyer as Base64 of a JSON record. */
function readBuyer(token: string) {
  try {
    const record: unknown = JSON.parse(Buffer.from(token, 'base64').toString());
    return z.object({userId: z.string().optional(), firstName: z.string().nullish()}).parse(record);
  } catch {
    throw refuse(400, 'The token cannot be read');
  }
}

const readBrowserLanguage = (c: AppContext) => readLanguage(c.req.header('accept-language'));

/** The language in which the app around the page speaks to the user, whatever the phone's own is. */
function getAppLanguage(c: AppContext, userId = '') {
  const user = c.var.backend.db.get<{countryId: number | null}>('SELECT countryId FROM users WHERE id = :userId', {
    userId,
  });
  return user ? getLanguage(user.countryId) : readBrowserLanguage(c);
}

/** Of the combinations on sale, or both the product's own. */
interface Prices {
  lowest: number;
  highest: number;
}

/** Pages of the web that the app shows or opens. */
export const companionRoutes = new Hono<AppEnv>()
  .get('/web-app/mesas/:storeId', (c) => c.html(tablesPage('es')))
  .get('/web-app-br/mesas/:storeId', (c) => c.html(tablesPage('pt')))
  .get('/web-app/waiter', async (c) => {
    const {tokens, db} = c.var.backend;
    const claims = await tokens.read('id', c.req.header('authorization')?.replace('Bearer ', '') ?? '');
    const waiter = db.get('SELECT firstName FROM users WHERE uid = :uid', {uid: claims?.sub ?? ''});
    if (!waiter) throw refuse(401, 'Sign in first');
    return c.json(waiter);
  })

  .get('/assistant/', (c) => c.html(assistantPage(getAppLanguage(c, c.req.query('user_id')))))

  .get('/legal/:language/:document', (c) => {
    const {language, document} = c.req.param();
    const content = legalPage(`${language}/${document}`);
    return content ? c.html(content) : c.notFound();
  })

  .get('/dataphone/purchase-order', (c) => {
    const {userId, firstName} = readBuyer(c.req.query('token') ?? '');
    return c.html(terminalPage(getAppLanguage(c, userId), firstName ?? ''));
  })

  .get('/credit-form', (c) => c.html(creditPage(readBrowserLanguage(c))))

  .get('/menu/:urlName', (c) => {
    const {db} = c.var.backend;
    const store = db.get<{id: string; name: string; imageUrl: string | null}>(
      'SELECT id, name, imageUrl FROM stores WHERE urlName = :urlName COLLATE NOCASE AND deletedAt IS NULL',
      {urlName: c.req.param('urlName')},
    );
    if (!store) return c.html(missingMenuPage(readBrowserLanguage(c)), 404);
    const products = db.all<Omit<MenuProduct, 'price'> & Prices>(
      `SELECT products.name, categories.name AS category, products.notes AS description, products.imageUrl,
         coalesce(min(variants.price), products.price) AS lowest,
         coalesce(max(variants.price), products.price) AS highest
       FROM products LEFT JOIN categories ON categories.id = storeCategoriesId
       LEFT JOIN variants ON productId = products.id AND status = 'enabled'
       WHERE products.storeId = :storeId AND deletedAt IS NULL
         AND products.isVisible = 1 AND coalesce(categories.isVisible, 1) = 1
       GROUP BY products.id
       ORDER BY category IS NULL, ${byName('category')}, ${byName('products.name')}`,
      {storeId: store.id},
    );
    const country = getCountry(db, store.id);
    const priced = products.map(({lowest, highest, ...product}) => ({
      ...product,
      price: formatPrice([...new Set([lowest, highest])], country),
    }));
    const language = readLanguage(country.locale);
    return c.html(
      menuPage({...store, servesFood: isRestaurant(db, store.id)}, priced, listOpeningHours(db, store.id), language),
    );
  });
