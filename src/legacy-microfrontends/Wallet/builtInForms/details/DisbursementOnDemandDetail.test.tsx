import {screen} from '@testing-library/react-native';
import {openShop} from '@/testing/renderInApp';
import type {DisbursementDetailRecord} from '../../services/types';
import {renderInWallet} from '../../testing/renderInWallet';
import {DisbursementOnDemandDetail} from './DisbursementOnDemandDetail';

const sale = {date: '2023-02-12T15:30:00-05:00', description: 'Transacción #7', concept: 'Mi dinero', value: 20000};

it.each([
  {status: 'disbursement.succeeded', state: 'Enviado', notices: 0},
  {status: 'disbursement.pending', state: 'En camino', notices: 1},
])('shows the fee that was charged and how far a payout is that $status', async ({status, state, notices}) => {
  const detail = {
    id: '1',
    status,
    date: sale.date,
    disbursementBreakdown: {
      subtotal: 20000,
      total: 16500.5,
      subtotalDetail: [{product: 'Comisión de envío rápido', total: -3499.5}],
    },
    salesDetail: [
      {...sale, id: 'a', isNegative: false},
      {...sale, id: 'b', isNegative: true, description: 'Recarga #8', value: -5000},
    ],
  } as DisbursementDetailRecord;
  await renderInWallet(<DisbursementOnDemandDetail disbursementId="1" detail={detail} />, {shop: await openShop()});

  expect(screen.getByText('-$\u00a03.499,50')).toBeTruthy();
  // On the tag, and on the one sale.
  expect(screen.getAllByText(state)).toHaveLength(2);
  expect(screen.queryAllByText(/Recibirás el dinero entre/)).toHaveLength(notices);
});
