import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {askForCode, owner, readCode, signIn} from './signIn';

// Without touch, but as narrow as a phone: in a wider window the app is framed.
test.use({isMobile: false, hasTouch: false});

/** What of the focus can't be seen: the control, its ring or all of it. */
const findHidden = (page: Page) =>
  page.evaluate(() => {
    const control = document.activeElement!;
    if (control === document.body) return 'the focus is lost';
    const {left, top, right, bottom} = control.getBoundingClientRect();
    const {outlineOffset, outlineWidth} = getComputedStyle(control);
    const width = parseFloat(outlineWidth);
    // Some fields show the focus by their frame. Half a pixel more or less comes from rounding.
    const ring = (width && width + parseFloat(outlineOffset)) - 0.5;

    const frames = [new DOMRect(0, 0, window.innerWidth, window.innerHeight)];
    for (let frame = control.parentElement!; frame !== document.body; frame = frame.parentElement!) {
      if (getComputedStyle(frame).overflowY !== 'visible') frames.push(frame.getBoundingClientRect());
    }
    const isCut = frames.some(
      (frame) =>
        left - ring < frame.left ||
        top - ring < frame.top ||
        right + ring > frame.right ||
        bottom + ring > frame.bottom,
    );
    const above = document.elementFromPoint((left + right) / 2, bottom - 2);
    const isCovered = !control.contains(above) && !above?.contains(control);
    const name = control.getAttribute('aria-label') ?? control.textContent;
    return isCut || isCovered ? `${name} is ${isCut ? 'cut off' : 'covered'}` : '';
  });

/** Presses the tab key until the control has the focus, which stays in view on the way. */
async function goTo(page: Page, role: 'button' | 'tab' | 'textbox', name: string | RegExp, key = 'Tab') {
  const control = page.getByRole(role, {name}).filter({visible: true}).last();
  await expect(control).toBeEnabled();
  for (let step = 0; step < 60; step++) {
    await page.keyboard.press(key);
    await expect.poll(() => findHidden(page)).toBe('');
    if (await control.evaluate((element) => element === document.activeElement)) return;
  }
  throw new Error(`The tab key doesn't lead to ${name}`);
}

async function press(page: Page, name: string | RegExp, key?: string) {
  await goTo(page, 'button', name, key);
  await page.keyboard.press('Enter');
}

/** From the tab that is open, the arrow keys lead to the others. */
async function openTab(page: Page, name: string) {
  await page.keyboard.press('ArrowRight');
  while (!(await page.getByRole('tab', {name}).evaluate((tab) => tab === document.activeElement))) {
    await page.keyboard.press('ArrowRight');
  }
  await page.keyboard.press('Enter');
}

const heading = (page: Page, name: string) => page.getByRole('heading', {name, exact: true}).last();

async function typeAmount(page: Page, keys: string) {
  await press(page, /^Valor/);
  await expect(page.getByTestId('modal-keyboard-calculator')).toBeVisible();
  await page.keyboard.type(keys);
  await page.keyboard.press('Enter');
}

test('a sale, a payment and a product are recorded by keyboard, with the focus in view', async ({page, backend}) => {
  test.setTimeout(120_000);
  await signIn(page, backend, owner.phone);

  await page.getByRole('button', {name: 'Perfil'}).focus();
  await press(page, 'Registrar venta');
  await press(page, /^Venta libre/);
  await expect(heading(page, 'Nueva venta')).toBeFocused();
  await expect(page).toHaveTitle('Nueva venta · Tallimo');
  await typeAmount(page, '20000');
  await press(page, /^Crear venta/);
  await expect(page.getByText('balance por un valor de $20.000')).toBeVisible();
  await press(page, 'Cerrar');
  await expect(page.getByRole('tab', {name: 'Balance'})).toBeFocused();

  await openTab(page, 'Deudas');
  await page.getByRole('button', {name: 'Perfil'}).filter({visible: true}).focus();
  await press(page, /^Marta Gómez/);
  await press(page, 'Registrar abono');
  await typeAmount(page, '5000');
  await goTo(page, 'textbox', 'Concepto');
  await page.keyboard.type('Quincena');
  await press(page, 'Registrar abono');
  await expect(page.getByText('Registraste un abono')).toBeVisible();
  await press(page, 'Atrás', 'Shift+Tab');
  await expect(page.getByRole('button', {name: /^Marta Gómez \$40\.000/})).toBeFocused();

  await goTo(page, 'tab', 'Deudas');
  await openTab(page, 'Inventario');
  await page.getByRole('dialog').press('Escape');
  await expect(page.getByRole('tab', {name: 'Inventario'})).toBeFocused();
  await expect(page.getByRole('button', {name: 'Crear producto'})).toBeVisible();
  await page.getByRole('button', {name: 'Buscar'}).filter({visible: true}).focus();
  // Before the products, of which there may be hundreds.
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', {name: 'Crear producto'})).toBeFocused();
  await page.keyboard.press('Enter');
  await goTo(page, 'textbox', 'Nombre del producto');
  await page.keyboard.type('Achiras');
  await goTo(page, 'textbox', 'Precio');
  await page.keyboard.type('3500');
  await press(page, 'Crear producto');
  await expect(page.getByText('Creaste “Achiras” con éxito.')).toBeVisible();
});

const pressEnter = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name}).filter({visible: true}).last().press('Enter');

test('the focus is on the field again after what it has opened', async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await page.getByRole('tab', {name: 'Deudas'}).click();
  await pressEnter(page, /^Marta Gómez/);
  await pressEnter(page, 'Registrar abono');
  await typeAmount(page, '99000');
  await pressEnter(page, 'Registrar abono');
  await pressEnter(page, 'Cancelar');
  await expect(page.getByRole('button', {name: /^Valor/})).toBeFocused();

  await page.goto('/');
  await page.getByRole('tab', {name: 'Home'}).click();
  await pressEnter(page, 'Empleados');
  await pressEnter(page, 'Crear empleado');
  const role = page.getByRole('combobox', {name: 'Rol'});
  await role.press('Enter');
  await pressEnter(page, /^Vendedor/);
  await page.getByRole('dialog', {name: 'Permisos de Vendedor'}).press('Escape');
  await expect(role).toBeFocused();
});

test('the arrow keys lead to the names of variants that the shop has, and back', async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await page.getByRole('tab', {name: 'Inventario'}).click();
  await page.getByRole('dialog').press('Escape');
  await pressEnter(page, 'Crear producto');
  await page.getByRole('tab', {name: 'Agregar variantes'}).click();
  await pressEnter(page, 'Agregar variante');
  const name = page.getByTestId('variant-name-input');
  await name.focus();
  await page.keyboard.press('ArrowDown');
  await expect(page.getByRole('option', {name: 'Color'})).toBeFocused();
  await page.keyboard.press('ArrowUp');
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await expect(name).toHaveValue('Sabor');
});

test('typing alone draws no ring around the focus', async ({page, backend}) => {
  await askForCode(page, owner.phone);
  const code = page.getByRole('textbox', {name: /código/i});
  await code.click();
  await code.pressSequentially(await readCode(backend, owner.phone));
  await expect(heading(page, 'Accesos rápidos')).toBeFocused();
  await expect(heading(page, 'Accesos rápidos')).toHaveCSS('outline-style', 'none');
  await page.keyboard.press('Tab');
  await expect(page.locator(':focus')).toHaveCSS('outline-style', 'solid');
});
