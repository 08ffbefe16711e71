import type {Locator, Page, Request} from '@playwright/test';
import {askAsApp} from './askAsApp';
import {openBalance, row} from './balanceTab';
import {expect, test} from './fixtures';
import {press} from './press';
import {about, pick} from './products';
import {owner, signIn} from './signIn';

// A whole errand, which takes its time on a busy machine.
test.describe.configure({timeout: 120_000});

const raise = (page: Page, name: string) => about(page, name).getByRole('button', {name: 'Aumentar'}).click();

async function findMedias(page: Page) {
  await page.getByRole('button', {name: 'Buscar'}).last().dblclick();
  await page.getByRole('textbox', {name: 'Buscar'}).fill('medias');
  await pick(page, 'Medias');
  await about(page, 'Blanco / M').waitFor();
}

/** The page hears of both presses long after they were made. */
async function pressTwiceWhileBusy(page: Page, button: Locator) {
  await button.click({trial: true});
  const {x, y, width, height} = (await button.boundingBox())!;
  await page.evaluate(() => {
    setTimeout(() => {
      const end = performance.now() + 600;
      while (performance.now() < end);
    });
  });
  const tap = () => page.touchscreen.tap(x + width / 2, y + height / 2);
  await Promise.all([tap(), tap()]);
}

/** What there is of each product and combination, asked for as the app did. */
async function readStock(listing: Request): Promise<Record<string, number>> {
  const get = async (path: string) => (await askAsApp(listing, path)).json();
  const storeId = new URL(listing.url()).searchParams.get('storeId');
  const products: {id: string; name: string; stock: number}[] = (await get(`?storeId=${storeId}`)).data;
  const {variants} = await get(`/core/v1/products/${products.find(({name}) => name === 'Medias')?.id}/variants`);
  return Object.fromEntries([...products, ...variants].map(({name, stock}) => [name, stock]));
}

test.beforeEach(async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await openBalance(page);
});

test('sales and purchases of products move exactly their stock', async ({page}) => {
  const listing = page.waitForRequest(/\/v3\/products\/summary/);
  await press(page, 'Nueva venta');
  await press(page, /^Venta de productos/);
  const before = await readStock(await listing);
  const expectMoved = (moved: Record<string, number>) =>
    expect(async () => {
      const now = await readStock(await listing);
      const changes = Object.keys(now).map((name) => [name, now[name]! - before[name]!] as const);
      expect(Object.fromEntries(changes.filter(([, change]) => change !== 0))).toEqual(moved);
    }).toPass({timeout: 10_000});

  await pick(page, 'Aceite 1 L');
  await pick(page, 'Aceite 1 L');
  await findMedias(page);
  await raise(page, 'Blanco / M');
  await raise(page, 'Blanco / M');
  await raise(page, 'Negro / L');
  await press(page, 'Confirmar');
  await press(page, /Añadir productos.*47\.800/);
  await press(page, /Confirmar.*47\.800/);
  await press(page, /Crear venta.*47\.800/);
  await expect(page.getByText('balance por un valor de $47.800')).toBeVisible();
  await expectMoved({'Aceite 1 L': -2, Medias: -3, 'Blanco / M': -2, 'Negro / L': -1});

  await press(page, 'Cerrar');
  await row(page, '2 Aceite 1 L, 2 Medias').click();
  await press(page, 'Editar');
  await press(page, /^Seleccionar productos/);
  await press(page, /Añadir productos/);
  await about(page, 'Medias (Blanco / M)').getByRole('button', {name: 'Disminuir'}).click();
  await press(page, 'Eliminar Medias (Negro / L)');
  await press(page, /Confirmar.*31\.800/);
  await press(page, /Guardar.*31\.800/);
  await expect(page.getByTestId('transaction-summary').last()).toContainText('Valor total$31.800');
  await expectMoved({'Aceite 1 L': -2, Medias: -1, 'Blanco / M': -1});

  await press(page, 'Eliminar');
  await press(page, 'Sí, eliminar');
  await expect(page.getByText('Transacción eliminada')).toBeVisible();
  await expectMoved({});

  await press(page, 'Nuevo gasto');
  await press(page, /^Categoría/);
  await page.getByRole('radio', {name: 'Compra de productos e insumos'}).click();
  await press(page, /^Seleccionar productos/);
  await findMedias(page);
  await raise(page, 'Negro / M');
  await press(page, 'Confirmar');
  await press(page, /Añadir productos.*5\.000/);
  await press(page, /Confirmar.*5\.000/);
  await press(page, 'Crear gasto');
  await expect(page.getByText('Gasto creado con éxito')).toBeVisible();
  await expectMoved({Medias: 1, 'Negro / M': 1});
});

test('hurried presses lead one page on, and record no sale that nobody has seen', async ({page}) => {
  await press(page, 'Nueva venta');
  await press(page, /^Venta de productos/);
  for (const name of ['Aceite 1 L', 'Agua 600 ml', 'Aguacate', 'Arroz 500 g']) await pick(page, name);
  const button = await page.getByTestId('transaction-confirm-button').last().boundingBox();
  await page.mouse.click(button!.x + 150, button!.y + 20, {clickCount: 3});
  await expect(page.getByRole('heading', {name: 'Confirma precios y cantidades'})).toBeVisible();
  const trashCans = page.getByRole('button', {name: /^Eliminar /});
  await trashCans.first().dblclick();
  await expect(trashCans).toHaveCount(3);
  await pressTwiceWhileBusy(page, trashCans.first());
  await expect(trashCans).toHaveCount(2);
  await page.getByRole('button', {name: /Confirmar/}).dblclick();
  const create = page.getByRole('button', {name: /Crear venta/});
  await expect(create).toBeVisible();

  await press(page, /^Cliente/);
  await page.getByRole('radio', {name: 'Camilo Ortiz'}).dblclick();
  await press(page, 'Atrás');
  await press(page, 'Cancelar');
  await expect(create).toBeVisible();
});
