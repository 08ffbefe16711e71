import {Hono} from 'hono';
import {randomUUID} from 'node:crypto';
import {z} from 'zod';
import type {PERMISSIONS} from '@/modules/core/tables/permissions';
import {fold} from '@/modules/core/utils/fold';
import {isSameText} from '@/modules/core/utils/isSameText';
import type {AppEnv} from '../backend';
import {getCombinationKey, nameCombination, renameInProducts, renameOptions, type Option} from '../books/combinations';
import {optionSchema, variantSchema} from '../books/products';
import {byName} from '../books/search';
import type {Database} from '../data/database';
import {getMember} from '../http/access';
import {mergeChanges} from '../http/mergeChanges';
import {refuse} from '../http/refuse';
import {readBody} from '../http/requests';

const MOST_COMBINATIONS = 500;

const attributeSchema = z.object({
  id: z.string().optional(),
  name: z.string().trim().min(1),
  options: z
    .array(z.object({id: z.string().optional(), value: z.string().trim().min(1)}))
    .min(1)
    .max(MOST_COMBINATIONS),
  was: z.looseObject({options: z.array(z.looseObject({})).nullish()}).nullish(),
});

const generationSchema = z.object({
  price: z.coerce.number().default(0),
  selectedAttributes: z.array(optionSchema),
  variants: z.array(variantSchema).default([]),
});

interface Attribute {
  id: string;
  name: string;
}

const PRODUCT_RIGHTS: PERMISSIONS[] = ['CREATE_PRODUCTS_AND_INGREDIENTS', 'MODIFY_OR_DELETE_PRODUCTS_AND_INGREDIENTS'];

const listOptions = (db: Database, attributeId: string) =>
  db.all<{id: string; value: string; attributeId: string}>(
    'SELECT id, value, attributeId FROM attributeOptions WHERE attributeId = :attributeId ORDER BY position',
    {attributeId},
  );

const countRepeated = (options: {value: string}[]) =>
  options.length - new Set(options.map(({value}) => value.toLowerCase())).size;

/** Every choice of one option from each attribute. */
function combine(options: Option[]) {
  const tooMany = () =>
    refuse(400, `A product can have ${MOST_COMBINATIONS} combinations at most`, 'TOO_MANY_COMBINATIONS');
  if (options.length > MOST_COMBINATIONS) throw tooMany();

  const attributeIds = [...new Set(options.map(({attributeId}) => attributeId))];
  const sizes = attributeIds.map((id) => options.filter(({attributeId}) => attributeId === id).length);
  if (sizes.reduce((product, size) => product * size, 1) > MOST_COMBINATIONS) throw tooMany();

  return attributeIds.reduce<Option[][]>(
    (combinations, id) => {
      const group = options.filter(({attributeId}) => attributeId === id);
      return combinations.flatMap((chosen) => group.map((option) => [...chosen, option]));
    },
    options.length > 0 ? [[]] : [],
  );
}

type AttributeInput = z.output<typeof attributeSchema>;

/** An attribute with those options that its sender uses, under the names that they have by now. */
function mergeAttribute(stored: AttributeInput, body: AttributeInput, was: AttributeInput['was']) {
  const identify = ({id, value}: AttributeInput['options'][number]) => id ?? value;
  const used = new Set(body.options.map(identify));
  const {name = stored.name, options = stored.options} = mergeChanges(stored, body, was, {lists: {options: identify}});
  return {name, options: options.filter((option) => used.has(identify(option)))};
}

export const attributeRoutes = new Hono<AppEnv>()
  .get('/core/store-attributes/stores/:storeId', (c) => {
    const {db} = c.var.backend;
    const {storeId} = getMember(c, c.req.param('storeId'));
    const wanted = c.req.query('attributeName');
    const attributes = db
      .all<Attribute>(`SELECT id, name FROM attributes WHERE storeId = :storeId ORDER BY ${byName('name')}`, {storeId})
      .filter(({name}) => !wanted || fold(name).includes(fold(wanted)));
    return c.json(attributes.map((attribute) => ({...attribute, options: listOptions(db, attribute.id)})));
  })

  // An attribute without an id is the store's attribute of that name, or a new one.
  .put('/core/store-attributes/stores/:storeId', async (c) => {
    const {db} = c.var.backend;
    const {id: sentId, was, ...body} = await readBody(c, attributeSchema);
    const {storeId, permissions} = getMember(c, c.req.param('storeId'));
    if (!PRODUCT_RIGHTS.some((right) => permissions.includes(right))) throw refuse(403, 'You may not write products');
    const attributes = db.all<Attribute>('SELECT id, name FROM attributes WHERE storeId = :storeId', {storeId});
    const findNamesake = (name: string) => attributes.find((attribute) => fold(attribute.name) === fold(name));
    const stored = sentId ? attributes.find(({id}) => id === sentId) : findNamesake(body.name);
    if (sentId && !stored) throw refuse(404, 'There is no such attribute');

    const attributeId = stored?.id ?? randomUUID();
    const known = listOptions(db, attributeId);
    const {name, options} = mergeAttribute({name: body.name, ...(sentId && stored), options: known}, body, was);
    const namesake = findNamesake(name);
    if (namesake && namesake.id !== attributeId) throw refuse(409, `Duplicate attribute ${name}`);

    const saved = db.transaction(() => {
      if (!stored) db.insert('attributes', {id: attributeId, storeId, name});
      else if (sentId) db.update('attributes', sentId, {name});

      // Sizes may have been typed over others: "L" is a new one when the old L is called "M" from now on.
      const unnamed = known.filter((option) => !options.some(({id}) => id === option.id));
      const sent = options.map((typed, position) => {
        const isKnown = known.some(({id}) => id === typed.id);
        // Whoever adds "xl" gets the "XL" of other products.
        const stored = isKnown ? typed : unnamed.find(({value}) => isSameText(value, typed.value));
        const option = {id: stored?.id ?? randomUUID(), value: stored?.value ?? typed.value, attributeId};
        if (stored) db.update('attributeOptions', option.id, {value: option.value, position});
        else db.insert('attributeOptions', {...option, position});
        return option;
      });
      // The form knows only the options that its product uses. The others stay for the rest, behind them.
      known
        .filter((option) => !sent.some(({id}) => id === option.id))
        .forEach(({id}, index) => db.update('attributeOptions', id, {position: sent.length + index}));
      if (countRepeated(listOptions(db, attributeId)) > countRepeated(known)) {
        throw refuse(409, 'Another option has this name', 'OPTION_EXISTS');
      }
      renameInProducts(db, storeId, attributeId);
      return sent;
    });
    return c.json({id: attributeId, name, options: saved});
  })

  // A combination that the app knows comes back as it was sent, but for new names.
  .post('/core/store-attributes/stores/:storeId/product-variants/generate', async (c) => {
    const {price, selectedAttributes, variants} = await readBody(c, generationSchema);
    getMember(c, c.req.param('storeId'));
    const known = new Map(variants.map((variant) => [getCombinationKey(variant), variant]));
    return c.json(
      combine(selectedAttributes).map((attributes) => {
        const name = nameCombination(attributes);
        const variant = known.get(getCombinationKey({name, attributes}));
        if (variant) return renameOptions(variant, attributes);
        return {name, price, cost: 0, stock: 0, stockMin: 0, status: 'enabled', attributes};
      }),
    );
  });
