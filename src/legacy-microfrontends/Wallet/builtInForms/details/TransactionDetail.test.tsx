import {screen} from '@testing-library/react-native';
import {openShop} from '@/testing/renderInApp';
import {renderInWallet} from '../../testing/renderInWallet';
import {TransactionDetail} from './TransactionDetail';

const fees = {
  creditCardTaxPercentage: 2.9,
  taxCreditCard: 2900,
  reteFuenteTaxPercentage: 2.5,
  reteFuente: 0,
  reteIca: 414,
  reteIvaTaxPercentage: 15,
  reteIva: 2850,
};

const REVIEW = /revisión preventiva/;
const FAILURE = /Hubo problemas al hacer este envío/;

async function renderDetail(origin: string, status: string) {
  const detail = {status, fees, subTotal: 100000, total: 93836, date: '2023-02-12T15:30:00-05:00'};
  await renderInWallet(<TransactionDetail transactionId="12" transactionOrigin={origin} detail={detail} />, {
    shop: await openShop(),
  });
}

it.each([
  {origin: 'SALE', status: 'entry.created', tag: 'POR ENVIAR'},
  {origin: 'SALE', status: 'entry.sent', tag: 'EN PROCESO'},
  {origin: 'SALE', status: 'entry.failed', tag: 'ERROR', alert: FAILURE, hasHelp: true},
  {origin: 'REVIEW', status: 'entry.created', tag: 'EN REVISIÓN', alert: REVIEW, hasHelp: true},
  {origin: 'REVIEW', status: 'entry.failed', tag: 'ERROR', alert: REVIEW, hasHelp: true},
  {origin: 'DISBURSEMENT_ON_DEMAND', status: 'entry.sent', tag: 'DEVOLUCIÓN', alert: /regresando el monto/},
])('tells how a $origin with $status stands: $tag', async ({origin, status, tag, alert, hasHelp = false}) => {
  await renderDetail(origin, status);
  expect(screen.getByText(tag)).toBeTruthy();
  expect(screen.queryAllByText(alert ?? /revisión|problemas|regresando/)).toHaveLength(alert ? 1 : 0);
  expect(screen.queryAllByText('Contacta a soporte')).toHaveLength(hasHelp ? 1 : 0);
});

it('takes off each deduction with its share, where that is known', async () => {
  await renderDetail('SALE', 'entry.created');
  const texts = screen.getAllByText(/Costo|Rete|^-?\$/).map(({props}) => props.children);
  expect(texts).toEqual([
    '$100.000,00',
    'Costo de transacción (2.90%)',
    '-$2.900,00',
    'Retefuente (2.5%)',
    '$0,00',
    'ReteICA',
    '-$414,00',
    'ReteIVA (15% del valor del IVA)',
    '-$2.850,00',
    '$93.836,00',
  ]);
});
