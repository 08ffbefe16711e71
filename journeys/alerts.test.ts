import {readAmount} from './amounts';
import {askAsApp} from './askAsApp';
import {openBalance, readExpenses, readSales} from './balanceTab';
import {expect, test} from './fixtures';
import {askForCode, enterCode, openPhone, owner, signIn} from './signIn';

const DAILY_SUMMARY = 1;
const TITLE = 'Resumen de tu día';

test('an alert reaches the open app, whose message opens it once, with the figures of the balance', async ({
  page,
  context,
  backend,
}) => {
  await context.grantPermissions(['notifications']);
  const registration = page.waitForResponse('**/notifications/message-token');
  await signIn(page, backend, owner.phone);
  await registration;
  await openBalance(page);
  const balance = {sales: await readSales(page), expenses: await readExpenses(page)};

  const opened: string[] = [];
  page.on('request', (request) => {
    if (request.method() === 'PUT') opened.push(new URL(request.url()).pathname);
  });
  await backend.control('alert', {alertTypeId: DAILY_SUMMARY});
  await page.getByRole('alert').getByRole('button', {name: TITLE}).click();

  const sheet = page.getByRole('dialog', {name: TITLE});
  await expect(sheet).toBeVisible();
  for (const part of [sheet, sheet.getByTestId('alert-summary-receipt')]) {
    expect({
      sales: await readAmount(part.getByTestId('sells-row-0-col-1').last()),
      expenses: await readAmount(part.getByTestId('spends-row-0-col-1').last()),
    }).toEqual(balance);
  }

  await page.goBack();
  await expect(sheet).toBeHidden();
  const row = page.getByTestId('alert-inbox-item').first();
  await expect(row).toContainText(TITLE);
  await expect(row).not.toContainText('NUEVO');
  expect(opened).toHaveLength(1);
});

test('who has yet to agree to notifications is asked right after signing in', async ({page, browser, backend}) => {
  const permissions = page.waitForRequest('**/core/permissions/**');
  await signIn(page, backend, owner.phone);
  const sent = await permissions;
  const [, userId] = /permissions\/([^/]+)/.exec(sent.url()) ?? [];
  const body = JSON.stringify({userId, props: {legalModalNotifications: false}});
  await askAsApp(sent, '/core/user/set-props/firstTimes', {method: 'POST', body});
  await backend.control('flags', {new_onboarding: 'off'});

  const phone = await openPhone(browser);
  await askForCode(phone, owner.phone);
  await enterCode(phone, backend, owner.phone);
  await phone.getByRole('button', {name: 'Acepto recibir notificaciones'}).click();
  await phone.getByRole('tab', {name: 'Balance'}).click();
  await expect(phone.getByRole('button', {name: 'Nueva venta'})).toBeVisible();
});

test('a summary is saved as a picture', async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await page.getByRole('tab', {name: 'Home'}).click();
  await page.getByRole('button', {name: 'Notificaciones'}).click();
  await page
    .getByRole('button', {name: new RegExp(TITLE)})
    .first()
    .click();

  const saving = page.waitForEvent('download');
  await page.getByRole('button', {name: 'DESCARGAR RESUMEN'}).dblclick();
  expect((await saving).suggestedFilename()).toBe(`Recibo de ${owner.store}.png`);
});

test('the help center answers, and says so when it cannot', async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await page.getByRole('tab', {name: 'Home'}).click();
  await page.getByRole('button', {name: 'Ayuda', exact: true}).click();
  await page.getByRole('button', {name: /^Preguntas frecuentes/}).click();

  await backend.control('fail', {path: '/orchestrator/help/fqa/category', status: 503, times: 3});
  await page.getByRole('button', {name: 'Deudas'}).click();
  await expect(page.getByText('Ops, algo salió mal')).toBeVisible();
  await page.getByRole('button', {name: 'Intentar de nuevo'}).click();
  await page.getByRole('button', {name: '¿Qué puedo encontrar en Deudas?'}).click();
  await expect(page.getByRole('heading', {name: '¿Qué puedo encontrar en Deudas?'})).toBeVisible();
});

test('somebody in Brazil finds help in Portuguese', async ({page, backend}) => {
  await backend.control('flags', {new_onboarding: 'off'});
  await page.goto('/');
  await page.getByRole('button', {name: /^Colombia/}).click();
  await page.getByText('Brasil').click();
  await page.getByRole('button', {name: 'Começar'}).click();
  await page.getByRole('textbox', {name: /celular/i}).fill('11987654321');
  await page.getByRole('checkbox').click();
  await page.getByRole('button', {name: 'Continuar'}).click();
  await enterCode(page, backend, '11987654321');

  await page.getByRole('textbox', {name: 'Seu nome'}).fill('João');
  await page.getByRole('textbox', {name: 'Nome do seu negócio'}).fill('Padaria Pão Quente');
  await page.getByRole('button', {name: /^Tipo de negócio/}).click();
  await page.getByRole('textbox', {name: /Qual/}).fill('Padaria');
  await page.getByTestId('store-type-continue-button').click();
  await page.getByTestId('continue-button').click();

  await page.getByRole('button', {name: 'Ajuda', exact: true}).click();
  await page.getByRole('button', {name: /^Perguntas frequentes/}).click();
  await page.getByRole('button', {name: 'DÍVIDAS'}).click();
  await expect(page.getByRole('heading', {name: 'Perguntas DÍVIDAS'})).toBeVisible();
  await expect(page.getByRole('button', {name: /^O que posso encontrar/})).toBeVisible();
});
