import {PERMISSIONS} from '@/modules/core/tables/permissions';
import {ROLE} from '@/modules/core/tables/roles';
import {ANA, LUIS, startTestBackend} from '../testClient';

const server = startTestBackend();
afterAll(server.stop);
beforeEach(server.backend.reset);

interface Option {
  id?: string;
  value: string;
}

/** A store in which a shirt comes in two sizes. */
async function openStore() {
  const ana = await server.signIn(ANA);
  const store = await ana.createStore();
  const path = `/core/store-attributes/stores/${store.id}`;
  const save = async (attribute: {id?: string; name: string; options: Option[]; was?: object}, as = ana) =>
    as.put(`${path}?forceBy=name`, attribute);
  const select = ({id: attributeId, name, options}: {id: string; name: string; options: Required<Option>[]}) =>
    options.map(({id: attributeOptionId, value}) => ({attributeId, attributeOptionId, name, value}));
  const generate = async (selectedAttributes: object[], variants: object[] = []) =>
    (await ana.post(`${path}/product-variants/generate`, {price: 900, selectedAttributes, variants})).body;

  const size = (await save({name: 'Talla', options: [{value: 'M'}, {value: 'L'}]})).body;
  const addProduct = async (name: string) =>
    (await ana.post('/core/v3/products', {storeId: store.id, name, price: 900, variants: await generate(select(size))}))
      .body.id as string;
  return {
    ana,
    storeId: store.id as string,
    size,
    save,
    select,
    generate,
    addProduct,
    listNames: async (productId: string) => {
      const {variants} = (await ana.get(`/core/v1/products/${productId}/variants`)).body;
      return variants.map(({name, attributes}: {name: string; attributes: {name: string}[]}) => [
        name,
        attributes[0]?.name,
      ]);
    },
    listOptions: async () => (await ana.get(path)).body[0].options.map(({value}: Option) => value),
  };
}

it('keeps the options that a product leaves out', async () => {
  const {size, save, listOptions} = await openStore();
  const [medium] = size.options;
  const saved = (await save({...size, options: [{value: 'S'}, medium]})).body;
  expect(saved.options.map(({value}: Option) => value)).toEqual(['S', 'M']);
  expect(await listOptions()).toEqual(['S', 'M', 'L']);
});

it('gives no option the name of another', async () => {
  const {size, save, listOptions} = await openStore();
  const [medium, large] = size.options;
  expect((await save({...size, options: [{...medium, value: 'l'}]})).status).toBe(409);

  // Another phone calls M "XL" meanwhile.
  await save({...size, options: [{...medium, value: 'XL'}, large]});
  const both = [medium, {...large, value: 'XL'}];
  expect((await save({...size, options: both, was: {options: size.options}})).status).toBe(409);

  expect((await save({name: 'talla', options: [{value: ' xl '}]})).body.options).toEqual([{...medium, value: 'XL'}]);
  expect(await listOptions()).toEqual(['XL', 'L']);
});

it.each([
  {sizes: 'S, M and L', typed: [{over: 'M', value: 'S'}, {over: 'L', value: 'M'}, {value: 'L'}]},
  {sizes: 'S and L', typed: [{over: 'M', value: 'S'}, {value: 'L'}]},
])('keeps $sizes apart, typed over M and L', async ({typed}) => {
  const {size, save, listOptions} = await openStore();
  const options = typed.map(({over, value}) => ({
    id: size.options.find((old: Option) => old.value === over)?.id,
    value,
  }));
  const saved = (await save({...size, options})).body.options as Required<Option>[];
  expect(new Set(saved.map(({id}) => id)).size).toBe(typed.length);
  expect(await listOptions()).toEqual(typed.map(({value}) => value));
});

it('carries new names into every product, also when two options change places', async () => {
  const {ana, size, save, addProduct, listNames} = await openStore();
  const products = [await addProduct('Camisa'), await addProduct('Saco')];
  const openedBefore = (await ana.get(`/core/v1/products/${products[0]}/variants`)).body;
  const [medium, large] = size.options;
  await save({
    id: size.id,
    name: 'Tamaño',
    options: [
      {...medium, value: 'L'},
      {...large, value: 'M'},
    ],
  });
  await ana.patch(`/core/v3/products/${products[0]}`, openedBefore);
  for (const id of products) {
    expect(await listNames(id)).toEqual([
      ['L', 'Tamaño'],
      ['M', 'Tamaño'],
    ]);
  }
});

it('keeps the names that another phone has given to options', async () => {
  const {size, save, listOptions} = await openStore();
  const [medium, large] = size.options;
  await save({...size, options: [{...medium, value: 'Mediana'}, large]});
  const was = {options: size.options};
  const {body} = await save({...size, options: [medium, {...large, value: 'Grande'}], was});
  expect(body.options.map(({value}: Option) => value)).toEqual(['Mediana', 'Grande']);

  expect((await save({...size, options: [{...medium, value: 'Media'}], was})).body).toMatchObject({
    now: {options: [{id: medium.id, value: 'Mediana'}]},
  });
  expect((await save({...size, name: 'Tamaño', was: {name: 'Talla'}})).body).toMatchObject({
    name: 'Tamaño',
    options: [{value: 'Mediana'}, {value: 'Grande'}],
  });
  expect(await listOptions()).toEqual(['Mediana', 'Grande']);
});

it('generates known combinations with the new names and everything else as it was sent', async () => {
  const {size, select, generate} = await openStore();
  const [medium, large] = await generate(select(size));
  const edited = {...medium, id: 'on-the-device', stock: 5, status: 'disabled', isNew: true};
  const renamed = select(size).map((option) => (option.value === 'M' ? {...option, value: 'Mediana'} : option));
  expect(await generate(renamed, [edited, large])).toEqual([
    {...edited, name: 'Mediana', attributes: [renamed[0]]},
    large,
  ]);
});

it.each([
  {right: PERMISSIONS.CREATE_PRODUCTS_AND_INGREDIENTS, status: 200},
  {right: PERMISSIONS.MODIFY_OR_DELETE_PRODUCTS_AND_INGREDIENTS, status: 200},
  {right: PERMISSIONS.SHOW_INVENTORY, status: 403},
])('answers $status to an employee with the right $right', async ({right, status}) => {
  const {ana, storeId, save} = await openStore();
  const luis = await server.signIn(LUIS);
  const employee = {name: 'Luis Paz', phone: LUIS, role: ROLE.EMPLOYEE_LIMITED, permissions: [right]};
  await ana.post(`/core/employees/create-employee/${storeId}`, employee);
  expect((await save({name: 'Color', options: [{value: 'Azul'}]}, luis)).status).toBe(status);
});
