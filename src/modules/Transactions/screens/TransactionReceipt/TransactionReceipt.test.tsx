/*
 * Tests the receipt screen in the running app against a test server. The table checks which texts
 * a charge shows and which must not appear, by its status, terminal data and country. The last
 * test follows the two buttons: one closes the hint for good, the other leads to the download.
 */
import {openShop, renderInApp, server} from '@/testing/renderInApp';
import {fireEvent, screen, waitFor, within} from '@testing-library/react-native';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {COUNTRIES} from '@/modules/core/tables/countries';
import type {Transaction} from '@/modules/Transactions/types';
import {keyValueStorage} from '@/platform/keyValueStorage';

const PAID = 1;
const PENDING = 2;
const REJECTED = 6;

const card = {terminal_id: 80012345, tdc_last: '4821', acq_auth_code: '204518', transaction_net_amount: 80_791};
/**
 * The rates are fractions and the tax fields are amounts: 0.015 of 84.000 is 1.260, and 0.00414 is
 * shown rounded as 0.41%. There is no reteiva, so the paid charge must not mention it.
 */
const fees = {
  credit_card: 0.0299,
  fee_credit_card: 2_512,
  retefuente: 0.015,
  tax_retefuente: 1_260,
  reteica: 0.00414,
  tax_reteica: 348,
};

/**
 * What a case doesn't set falls back to the defaults in openReceipt: Colombia, no terminal data
 * and a value of 84.000.
 */
interface Charge {
  transactionStatusId: number;
  value?: number;
  paymentsData?: object;
  countryId?: number;
}

/** Opens the receipt of a new charge and gives its id and its texts. */
async function openReceipt({countryId = COUNTRIES.COLOMBIA, paymentsData = {}, ...fields}: Charge) {
  // The order matters: the charge is recorded in the shop, and the screen then opens with nothing
  // but the id, so it has to get the rest by itself.
  const shop = await openShop({countryId});
  const id = server.recordCharge(shop, {paymentTypeId: 12, value: 84_000, paymentsData, ...fields});
  await renderInApp('TransactionReceipt', {transaction: {id} as Transaction}, {shop});

  // Collects the texts of the receipt card alone. The children of a text are joined into one
  // string and the texts are set apart by line breaks, so a \n in an expected part means that its
  // amount comes in the text right after the label.
  const texts = within(screen.getByTestId('multimedia-card-id')).getAllByText(/./);
  return {id, text: texts.map(({props}) => [props.children].flat().join('')).join('\n')};
}

// The refused charge is recorded with the same card and fees as the paid one, yet must show zeros
// and neither the approval code nor the net amount. In Brazil no text may begin with a bare $,
// since amounts there start with R$.
it.each([
  {
    charge: 'that was paid',
    recorded: {transactionStatusId: PAID, paymentsData: {...card, fees}},
    shown: [
      'PAGO EXITOSO',
      'Código de aprobación \n204518',
      '$84.000',
      'Costo de transacción (2.99%)\n-$2.512',
      'Retefuente (1.50%)\n-$1.260',
      'Reteica (0.41%)\n-$348',
      'Lo que recibes en tu cuenta\n$80.791',
      'No.80012345',
      '**** 4821',
      'Cliente\n-',
    ],
    hidden: /ReteIVA|NaN/,
  },
  {
    charge: 'of which the terminal said little',
    recorded: {transactionStatusId: PAID, paymentsData: {fees: {tax_reteiva: 5}}},
    shown: ['Código de aprobación \n-', 'Retefuente (0.00%)\n$0', 'ReteIVA (15% del valor del IVA)\n-$5', 'cuenta\n$0'],
    hidden: /NaN|undefined/,
  },
  {
    charge: 'that was refused',
    recorded: {transactionStatusId: REJECTED, paymentsData: {...card, fees}},
    shown: ['PAGO RECHAZADO', 'No fue posible procesar el pago.', '(0.00%)\n$0', 'cuenta\n$0', '**** 0000'],
    hidden: /204518|80\.791|Cliente/,
  },
  {
    charge: 'that may still come',
    recorded: {transactionStatusId: PENDING, paymentsData: card},
    shown: ['En proceso'],
    hidden: /RECHAZADO|EXITOSO|No fue posible/,
  },
  {
    charge: 'in Brazil',
    recorded: {transactionStatusId: PAID, value: 149.9, countryId: COUNTRIES.BRASIL},
    shown: ['R$149,9', 'conta\nR$0'],
    hidden: /\n\$/,
  },
])('tells of a charge $charge', async ({recorded, shown, hidden}) => {
  const {text} = await openReceipt(recorded);
  for (const part of shown) expect(text).toContain(part);
  expect(text).not.toMatch(hidden);
});

it('gives the receipt as a file, and its hint once', async () => {
  const {id} = await openReceipt({transactionStatusId: PAID});
  // Waits for the button, since the hint appears only after the storage was read.
  fireEvent.press(await screen.findByRole('button', {name: 'Cerrar'}));
  expect(screen.queryByText('Descárgalos desde Balance')).toBeNull();
  // The write isn't awaited by the screen, so the test has to poll for it.
  await waitFor(async () => expect(await keyValueStorage.getItem('hidePOSAlert')).toBe('{"hidePOSAlert":true}'));

  fireEvent.press(screen.getByRole('button', {name: 'Comprobante'}));
  expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'DownloadReceipt', params: {transactionId: id}});
});
