import {Workbook, type Worksheet} from 'exceljs';
import {ANA, LUIS, startTestBackend} from './testClient';

const server = startTestBackend();
afterAll(server.stop);
beforeEach(server.backend.reset);

async function download(address: string) {
  const response = await server.app.request(address);
  return {type: response.headers.get('content-type'), content: Buffer.from(await response.arrayBuffer())};
}

async function readSheets(address: string) {
  const workbook = new Workbook();
  // The package's own types are older than Node's buffers.
  await workbook.xlsx.load((await download(address)).content as never);
  const readRows = (sheet: Worksheet) => {
    const rows: unknown[][] = [];
    sheet.eachRow((row) => rows.push((row.values as unknown[]).slice(1)));
    return rows;
  };
  return Object.fromEntries(workbook.worksheets.map((sheet) => [sheet.name, readRows(sheet)]));
}

it('lists every product with its value, and texts that look like formulas as they are', async () => {
  const ana = await server.signIn(ANA);
  const storeId = ana.stores[0].id;
  await ana.post('/core/v3/products', {storeId, name: '=1+1', price: 10.5, cost: 7.25, stock: 2, variants: []});
  await ana.post('/core/v3/products', {storeId, name: 'Pedido', price: 10, cost: 7, stock: -3, variants: []});
  const request = {storeId, locale: 'es-CO', timezone: 'America/Bogota'};

  const {filePath} = (await ana.post('/orchestrator/inventory/generate-excel', request)).body;
  const {Resumen: summary, Productos: products} = await readSheets(filePath);
  const {inventoryValue, totalReferences} = (await ana.get(`/core/inventory/summary/${storeId}`)).body;
  expect(summary).toEqual(
    expect.arrayContaining([
      ['Referencias', totalReferences],
      ['Valor del inventario', inventoryValue],
    ]),
  );
  expect(products.slice(1).reduce((sum, row) => sum + Number(row[6]), 0)).toBe(inventoryValue);
  expect(products).toEqual(
    expect.arrayContaining([
      ['=1+1', undefined, undefined, 10.5, 7.25, 2, 14.5],
      ['Pedido', undefined, undefined, 10, 7, -3, 0],
      ['Medias (Negro / L)', undefined, undefined, 8_000, 5_000, 5, 25_000],
    ]),
  );

  const pdf = (await ana.post('/orchestrator/inventory/generate-pdf', request)).body.filePath;
  expect(pdf).toMatch(/^http:\/\/localhost\/files\/[\w-]{32}\/inventario\.pdf$/);
  const {type, content} = await download(pdf);
  expect(type).toBe('application/pdf');
  expect(content.toString('latin1', 0, 5)).toBe('%PDF-');

  const luis = await server.signIn(LUIS);
  expect((await luis.post('/orchestrator/inventory/generate-pdf', request)).status).toBe(403);
});
