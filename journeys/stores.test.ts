/*
 * Follows an owner through several stores and checks that nothing of one turns up in another. The
 * first test learns which amounts belong to which store, has the page note its own text frame by
 * frame while stores are switched over a slow and then a failing network, and finally searches
 * those notes for foreign amounts. The second reads a downloaded QR code, renames the store and
 * opens the address from the code. The helpers find the top bar's button by the name of the open
 * store, so callers must know at each step which one that is.
 */
import {createCanvas, loadImage} from '@napi-rs/canvas';
import type {Page} from '@playwright/test';
import {BinaryBitmap, DecodeHintType, HybridBinarizer, QRCodeReader, RGBLuminanceSource} from '@zxing/library';
import {expect, test} from './fixtures';
import {owner, signIn} from './signIn';

/**
 * These names must match the accounts exactly, as findStore looks for them in the text of the
 * page. The third store does not exist until the first test creates it.
 */
const SOL = 'Tienda Sol';
const LUNA = 'Café Luna';
const MAR = 'Kiosco Mar';

const openStores = (page: Page, current: string) => page.getByRole('button', {name: current, exact: true}).click();

/** From the store that is open to another, as the user does it: two touches. */
async function switchStore(page: Page, current: string, next: string) {
  await openStores(page, current);
  await page
    .getByRole('dialog')
    .getByRole('button', {name: new RegExp(`^${next}`)})
    .click();
}

const expectToBeIn = (page: Page, store: string) =>
  expect(page.getByRole('button', {name: store, exact: true})).toBeVisible();

async function createStore(page: Page, current: string, name: string) {
  await openStores(page, current);
  await page.getByRole('button', {name: 'Añadir otro negocio'}).click();
  await page.getByRole('button', {name: /^Tipo de negocio/}).click();
  await page.getByText('Licorería').click();
  await page.getByRole('button', {name: 'Continuar'}).click();
  await page.getByRole('textbox', {name: 'Nombre del negocio'}).fill(name);
  await page.getByRole('textbox', {name: 'Número de celular'}).fill('3001112233');
  // A double press, after which the new store must simply be open. The function thus leaves the
  // user in the store it made.
  await page.getByRole('button', {name: 'Guardar'}).dblclick();
  await expectToBeIn(page, name);
}

/** Writes down every picture that the page shows from now on. */
const watch = (page: Page) =>
  page.evaluate(() => {
    // A set, because most frames repeat the one before, and only different texts are of use.
    const pictures = new Set<string>();
    // Kept on window so that readPictures can get at it later. Loading the page anew would lose
    // it, which is why the first test moves about by pressing only.
    Object.assign(window, {pictures});
    const look = () => {
      pictures.add(document.body.innerText);
      // It books itself again for the next frame, so even a text that stands for a single frame is
      // written down.
      requestAnimationFrame(look);
    };
    look();
  });

/**
 * A Set does not survive the way out of the browser, so its entries are spread into an array.
 */
const readPictures = (page: Page) => page.evaluate(() => [...(window as unknown as {pictures: Set<string>}).pictures]);

/**
 * An amount has to end in a digit, so the full stop after "$41.500." stays out. Without any amount
 * match gives null, hence the empty list.
 */
const readAmounts = (picture: string) => picture.match(/\$\s?[\d.,]*\d/g) ?? [];

/** The store in whose name the picture is shown: that of the top bar, which is written first. */
const findStore = (picture: string) =>
  [SOL, LUNA, MAR]
    .filter((store) => picture.includes(store))
    .sort((one, other) => picture.indexOf(one) - picture.indexOf(other))[0];

test('nobody sees the figures of one shop in another, also when the network fails in the middle', async ({
  page,
  backend,
}) => {
  await signIn(page, backend, owner.phone);
  await createStore(page, SOL, MAR);
  // Started once the new store is open, so that the notes begin there and cover each switch from
  // then on.
  await watch(page);

  // What each of them shows once everything has loaded.
  const figures: Record<string, string[]> = {};
  let current = MAR;
  for (const store of [SOL, LUNA]) {
    await switchStore(page, current, store);
    await expectToBeIn(page, store);
    // The figures are read only after this text has appeared. Read earlier, the list of known
    // amounts could be incomplete and a mix-up go unnoticed.
    await page.getByText('Tus ganancias').waitFor();
    const home = await page.locator('body').innerText();
    await page.getByRole('tab', {name: 'Balance'}).click();
    await page.getByRole('list').getByRole('button').first().waitFor();
    figures[store] = readAmounts(home + (await page.locator('body').innerText()));
    current = store;
  }
  // Amounts that both stores show cannot tell them apart. From $0 and $500 here, and $0 and $900
  // there, only $500 remains.
  const ownFigures = (store: string, other: string) =>
    figures[store]!.filter((amount) => !figures[other]!.includes(amount));
  // For each store, the amounts that would betray another. The new one has sold nothing, so there
  // all figures of the other two are foreign.
  const foreign: Record<string, string[]> = {
    [SOL]: ownFigures(LUNA, SOL),
    [LUNA]: ownFigures(SOL, LUNA),
    [MAR]: Object.values(figures).flat(),
  };
  // With nothing foreign to look for, the final check would pass whatever the page had shown.
  expect(foreign[SOL]).not.toEqual([]);
  expect(foreign[LUNA]).not.toEqual([]);

  // The delay widens the gap between the switch and the new figures, in which those of the store
  // before could linger.
  await page.route('**/{core,orchestrator,home-service}/**', async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 150));
    // A request may have been given up while it was held back, and continuing it then fails. That
    // is no concern of this test.
    await route.continue().catch(() => {});
  });
  for (const store of [SOL, LUNA, SOL, MAR]) {
    await switchStore(page, current, store);
    // Only the name is waited for, not the figures, so the next switch comes while answers for the
    // last store may still be under way.
    await expectToBeIn(page, store);
    current = store;
  }

  await backend.control('fail', {path: '/core/users', status: 'drop'});
  await switchStore(page, MAR, LUNA);
  // It opens from what the phone knows of the stores.
  await expectToBeIn(page, LUNA);
  // Once the network is back, the figures have to appear without a further press.
  await backend.stopFailing();
  await page.getByText('Tus ganancias').waitFor();

  const pictures = await readPictures(page);
  // Proves that the watching worked: each store was caught at least once, as were moments in which
  // none of the names stood on the page.
  expect(new Set(pictures.map(findStore))).toEqual(new Set([SOL, LUNA, MAR, undefined]));
  // A picture without a store is passed over, and so is $0, which may stand in any store.
  const mixed = pictures.filter((picture) => {
    const store = findStore(picture);
    return store && readAmounts(picture).some((amount) => foreign[store]!.includes(amount) && !/^\$\s?0$/.test(amount));
  });
  expect(mixed).toEqual([]);
});

async function readCode(path: string) {
  const picture = await loadImage(path);
  const {width, height} = picture;
  const context = createCanvas(width, height).getContext('2d');
  context.drawImage(picture, 0, 0);
  const {data} = context.getImageData(0, 0, width, height);
  // The picture has four bytes per pixel, and the second, green, serves as brightness. Pixel 2
  // thus takes byte 9.
  const grey = Uint8ClampedArray.from({length: width * height}, (_, pixel) => data[4 * pixel + 1]!);
  const bitmap = new BinaryBitmap(new HybridBinarizer(new RGBLuminanceSource(grey, width, height)));
  // The hint says that the picture holds nothing but the code, drawn straight. Where none can be
  // read, decode throws and the test fails there.
  return new QRCodeReader().decode(bitmap, new Map([[DecodeHintType.PURE_BARCODE, true]])).getText();
}

test("a printed code opens the store's menu, also after the store was changed", async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await page.getByText('Catálogo virtual').click();
  await page.getByRole('button', {name: 'Compartir QR'}).click();
  const download = page.waitForEvent('download');
  await page.getByRole('button', {name: 'Descargar'}).click();
  const address = await readCode(await (await download).path());

  // Two pages were opened on the way to the code, so it takes two steps back to reach the button
  // with the store's name.
  for (let pages = 0; pages < 2; pages++) await page.getByTestId('go-back-icon').last().click();
  await openStores(page, SOL);
  await page.getByRole('button', {name: /^EDITAR/}).click();
  await page.getByRole('textbox', {name: 'Nombre del negocio'}).fill('Tienda Luz');
  await page.getByRole('button', {name: 'Guardar'}).click();
  await expectToBeIn(page, 'Tienda Luz');

  // The address comes from the code as it was before the renaming, and must lead to the store
  // under its new name.
  await page.goto(address);
  await expect(page.getByRole('heading', {name: 'Tienda Luz'})).toBeVisible();
  await expect(page.getByRole('heading', {name: 'Catálogo'})).toBeVisible();
});
