import type {Locator} from '@playwright/test';
import {expect, test} from './fixtures';
import {openWallet} from './openWallet';
import {owner, signIn} from './signIn';

const BAR = 48;

test("a phone's navigation bar lies over no control", async ({page, backend, context}) => {
  const phone = await context.newCDPSession(page);
  await phone.send('Emulation.setSafeAreaInsetsOverride', {insets: {top: 32, bottom: BAR}});
  const visible = (name: string | RegExp) => page.getByRole('button', {name}).filter({visible: true}).last();
  const expectAboveBar = (control: Locator) =>
    expect
      .poll(async () => {
        const place = await control.boundingBox();
        return place ? place.y + place.height : Infinity;
      })
      .toBeLessThanOrEqual(page.viewportSize()!.height - BAR);

  await signIn(page, backend, owner.phone);
  await expectAboveBar(page.getByRole('tab', {name: 'Balance'}).getByText('Balance'));

  await page.getByRole('tab', {name: 'Balance'}).click();
  await visible(/^Elige el periodo/).click();
  await visible('Rango personalizado').click();
  await expectAboveBar(visible(/^\d+ de /));
  await visible('Cerrar').click();
  await page.getByRole('tab', {name: 'Home'}).click();

  await visible('Registrar venta').click();
  await visible(/^Venta de productos/).click();
  await expectAboveBar(visible(/^Añadir productos/));
  await visible('Escanear código de barras').click();
  await expectAboveBar(visible('Agregar'));
  await page.goto('/');

  await openWallet(page);
  await expectAboveBar(visible('Ver consignaciones recibidas'));
  await visible(/Envío rápido a mi cuenta/).click();
  await expectAboveBar(visible('Continuar'));
});
