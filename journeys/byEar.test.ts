import type {Page} from '@playwright/test';
import axe from 'axe-core';
import {expect, test} from './fixtures';
import {askForCode, owner, signIn} from './signIn';

test.describe.configure({timeout: 90_000});

const LEFT_OUT = {
  // The colours are those of the brand.
  'color-contrast': {enabled: false},
  // It takes the end of one line and the start of the next for a single word.
  'label-content-name-mismatch': {enabled: false},
};

/** What stands in the way of people who hear the page or move through it by keyboard. */
async function findFaults(page: Page) {
  // What opens isn't a dialog before it is in place.
  await page.evaluate(async () => {
    const passing = document.getAnimations().filter(({effect}) => effect?.getTiming().iterations === 1);
    await Promise.allSettled(passing.map(({finished}) => finished));
  });
  await page.evaluate(axe.source);
  const {violations} = await page.evaluate(
    (rules) => (window as unknown as {axe: typeof axe}).axe.run({rules}),
    LEFT_OUT,
  );
  return violations
    .filter(({impact}) => impact === 'critical' || impact === 'serious')
    .flatMap(({id, nodes}) => nodes.map(({html}) => `${id}: ${html}`));
}

async function check(page: Page, shown: string | RegExp) {
  await expect(page.getByText(shown).filter({visible: true}).first()).toBeVisible();
  expect.soft(await findFaults(page), `where it says ${shown}`).toEqual([]);
}

/** A button, and what the page or sheet that it opens says; nothing on the way back. */
type Step = [name: string | RegExp, shown?: string | RegExp];

const back: Step = ['Atrás'];
const close: Step = ['Cerrar'];

const WALKS: Record<string, Step[]> = {
  Home: [
    ['Perfil', 'Cerrar sesión'],
    back,
    ['Notificaciones', /^Vendiste/],
    [/^Cuentas por cobrar/, 'VER DEUDAS'],
    close,
    back,
    ['Clientes', 'Clientes totales'],
    [/^Marta Gómez/, 'Ventas por cobrar'],
    back,
    back,
    ['Empleados', 'Luis Paz'],
    ['Crear empleado', 'Rol'],
    back,
    back,
    ['Estadísticas', 'Ventas totales'],
    [/^Ventas totales/, 'Productos vendidos'],
    back,
    back,
    ['Plan de negocio', 'Plan de negocio'],
    back,
    ['Catálogo virtual', 'Compartir QR'],
    back,
    ['Ayuda', '¿Cómo podemos ayudarte?'],
    back,
    ['Ver mi dinero', 'Llega a más clientes'],
    ['Siguiente'],
    ['Ir a Mi Dinero', 'Toca para continuar'],
  ],
  Balance: [
    ['Filtros', 'Métodos de pago'],
    back,
    ['Descargar Reportes', 'Reporte de balance'],
    close,
    ['Ver Balance', 'Detalle del balance'],
    back,
    ['Nuevo gasto', 'Categoría del gasto'],
    back,
    ['Nueva venta', 'Venta libre'],
    [/^Venta libre/, 'Concepto'],
    back,
    [/^Venta de productos/, 'Aceite 1 L'],
    back,
    close,
    // Sales of the card terminal can't be edited.
    [/^(?!.*Datáfono).*Pagado$/, 'Resumen de la venta'],
    ['Editar', 'Fecha de la venta'],
  ],
  Deudas: [
    [/^Marta Gómez/, 'Mercado de la semana'],
    ['Registrar abono', 'Concepto'],
  ],
  Inventario: [
    close,
    ['Categorías', 'Crear nueva categoría'],
    back,
    [/^Arroz/, 'Cantidad disponible'],
    ['Editar producto', 'Información general'],
    back,
    ['Crear producto', 'Nombre del producto'],
  ],
};

test('nothing on the pages to sign in keeps a screen reader out', async ({page}) => {
  await page.goto('/');
  await check(page, 'Ya tengo una cuenta');
  await askForCode(page, owner.phone);
  await check(page, /código/i);
});

test('a search says how much it has found', async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  for (const {tab, search, matches} of [
    {tab: 'Balance', search: 'nadie', matches: 'Resultados: 0'},
    {tab: 'Deudas', search: 'rosa', matches: 'Resultados: 1'},
  ]) {
    await page.getByRole('tab', {name: tab}).click();
    await page.getByRole('button', {name: 'Buscar'}).filter({visible: true}).click();
    await page.getByRole('textbox', {name: 'Buscar'}).filter({visible: true}).fill(search);
    await expect(page.getByText(matches)).toBeAttached();
  }
});

for (const [tab, steps] of Object.entries(WALKS)) {
  test(`nothing in ${tab} and what opens from it keeps a screen reader out`, async ({page, backend}) => {
    await signIn(page, backend, owner.phone);
    await page.getByRole('tab', {name: tab}).click();
    for (const [name, shown] of steps) {
      await page.getByRole('button', {name}).filter({visible: true}).last().click();
      if (shown) await check(page, shown);
    }
  });
}
