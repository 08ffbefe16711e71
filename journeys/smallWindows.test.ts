/*
 * Runs the same journeys in a narrow, low window and in a wide, very low one, and checks that what
 * must be pressed or read can be seen there. Two kinds of check alternate: a bare toBeInViewport
 * wants something in view without turning the wheel, while reach scrolls first and then wants it
 * pressable. Since reach never really presses, a journey goes on from the page it was on. The
 * tests take their viewport from the describe block around them, which reach relies on to aim the
 * mouse.
 */
import type {Locator, Page} from '@playwright/test';
import {openBalance} from './balanceTab';
import {expect, test} from './fixtures';
import {openWallet} from './openWallet';
import {press} from './press';
import {openInventory} from './products';
import {typeAmount} from './recording';
import {describeFirstStore, owner, signIn, signUp} from './signIn';

/**
 * Pages and sheets can lie over one another with buttons of the same name, so hidden ones are
 * dropped and the last in document order is taken.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).filter({visible: true}).last();

/** Turns the wheel over the lower half of the window, where lists are, until the whole of it can be pressed. */
async function reach(page: Page, target: Locator) {
  // The size is null only in a context without a fixed viewport, and test.use sets one for these
  // tests.
  const {width, height} = page.viewportSize()!;
  await target.waitFor();
  // The wheel scrolls whatever lies under the mouse. At a height of 560 the mouse rests at 392, at
  // 390 it rests at 273.
  await page.mouse.move(width / 2, height * 0.7);
  // One turn is seldom enough, so toPass repeats all three steps together: turn by half a window,
  // look, try. In the higher window a turn is 280 pixels, in the lower one 195.
  await expect(async () => {
    await page.mouse.wheel(0, height / 2);
    // The short timeouts make a failed look end soon, so that the next turn of the wheel follows.
    // A ratio of 0.99 leaves room for fractions of a pixel.
    await expect(target).toBeInViewport({ratio: 0.99, timeout: 300});
    // A trial goes through the checks of a click without clicking. It fails when something else,
    // such as a fixed bar, covers the button, which being in the viewport would not reveal.
    await target.click({trial: true, timeout: 300});
  }).toPass();
}

for (const viewport of [
  {width: 390, height: 560},
  {width: 844, height: 390},
]) {
  // The size is part of the title, as the six tests below are registered once for each window and
  // would otherwise share their names.
  test.describe(`in a window of ${viewport.width} by ${viewport.height}`, () => {
    test.use({viewport});
    test.describe.configure({timeout: 90_000});

    test('one can sign up', async ({page}) => {
      await page.goto('/');
      await press(page, 'Ya tengo una cuenta');
      await expect(button(page, 'Atrás')).toBeInViewport();
      // Nothing is pressed here, so the 'Atrás' that follows still belongs to the same page.
      await reach(page, button(page, 'Regístrate'));
      await press(page, 'Atrás');
      await press(page, 'Empezar');
      await reach(page, page.getByRole('checkbox'));
      await reach(page, button(page, 'Continuar'));
    });

    test('the last row and button of each page come into view', async ({page, backend}) => {
      await signIn(page, backend, owner.phone);
      await press(page, 'Notificaciones');
      await expect(button(page, 'Atrás')).toBeInViewport();
      // The locator is looked up again at each try. If scrolling makes the list longer, the target
      // moves on to the new last row.
      await reach(page, page.getByRole('list').getByRole('button').last());

      await page.goto('/');
      await press(page, 'Ayuda');
      await press(page, /^Preguntas frecuentes/);
      await press(page, 'Balance');
      await press(page, '¿Qué puedo hacer en Balance?');
      await reach(page, button(page, 'Necesito ayuda'));

      await page.goto('/');
      await openBalance(page);
      // Only the list that can be seen counts, as one left hidden in the document could otherwise
      // supply the last button.
      await reach(page, page.getByRole('list').filter({visible: true}).getByRole('button').last());

      await page.getByRole('tab', {name: 'Home'}).click();
      await openWallet(page);
      await reach(page, button(page, /^Transacción/));
    });

    test('a sheet opens in view, and leaves the page where it was', async ({page, backend}) => {
      await signIn(page, backend, owner.phone);
      await press(page, 'Registrar venta');
      // No wheel is turned before these two checks: both choices must be in view as soon as the
      // sheet is open.
      await expect(button(page, /^Venta de productos/)).toBeInViewport({ratio: 0.99});
      await expect(button(page, /^Venta libre/)).toBeInViewport({ratio: 0.99});
      await press(page, 'Cerrar');
      await expect(button(page, 'Registrar venta')).toBeInViewport({ratio: 0.99});
    });

    test('what became of a press is said in view', async ({page, backend}) => {
      await signIn(page, backend, owner.phone);
      await press(page, 'Registrar venta');
      await press(page, /^Venta libre/);
      await typeAmount(page, '5000');
      await press(page, /^Crear venta/);
      await expect(button(page, 'Descargar comprobante')).toBeInViewport({ratio: 0.99});
      await press(page, 'Cerrar');

      await page.getByRole('tab', {name: 'Home'}).click();
      await press(page, 'Clientes');
      await press(page, /Marta Gómez/);
      await press(page, 'Editar');
      await page.getByRole('textbox', {name: 'Comentarios'}).fill('Paga los viernes');
      // The failure is set up only now, with the form already filled in, so that it meets the
      // saving and not the steps that lead there.
      await backend.control('fail', {method: 'PATCH', path: '/core/contacts', status: 400});
      await press(page, 'Guardar cambios');
      await expect(page.getByText('Error al guardar los cambios')).toBeInViewport({ratio: 0.99});
    });

    test('a high sheet opens with its title and its button in view', async ({page, backend}) => {
      await signIn(page, backend, owner.phone);
      await openInventory(page);
      await press(page, 'Buscar');
      await page.getByRole('textbox', {name: 'Buscar'}).fill('Medias');
      await press(page, /^Medias/);
      await press(page, 'Filtros');
      await expect(page.getByRole('heading', {name: 'Filtros'})).toBeInViewport({ratio: 0.99});
      await expect(button(page, 'Aplicar filtros')).toBeInViewport({ratio: 0.99});
      await page.getByRole('checkbox', {name: 'Blanco'}).last().click();
      // Having chosen a colour must not push the button out of reach or leave it covered.
      await reach(page, button(page, 'Aplicar filtros'));
    });

    test('somebody suspended can write to support', async ({page, backend}) => {
      const phone = '3101112233';
      // Set before signUp, which loads the page, so that the app starts with the flag already off.
      await backend.control('flags', {new_onboarding: 'off'});
      await signUp(page, backend, phone);
      await describeFirstStore(page, {name: 'Marta', store: 'Piñatas Marta', sells: 'Piñatería'});
      // The form is filled in but not yet sent, so the suspension takes hold between the two, and
      // 'Continuar' is the press that meets it.
      await backend.control('suspend', {phone});
      await press(page, 'Continuar');
      await reach(page, button(page, 'Contactar a soporte'));
    });
  });
}
