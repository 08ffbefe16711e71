import type {QuickPayoutResult} from '../../services/types';
import {formatValue} from '../../utils/formatCurrency';

/** How moving money has ended, for the page that tells it and for the toast in its place. */
export const describeResult = {
  payoutSent: (result?: QuickPayoutResult | null) => ({
    title: `Enviaste a tu cuenta ${formatValue(result?.totalDisbursement ?? 0)}`,
    text: 'Lo recibirás en tu cuenta en unos minutos',
  }),
  payoutFailed: () => ({
    title: 'Hubo un error',
    text: 'No pudimos procesar el envío rápido a tu cuenta, por favor intenta de nuevo.',
  }),
  recharged: () => ({title: '¡Ya recargaste tu bolsa!', text: 'Lo verás reflejado en unos minutos'}),
  rechargeFailed: () => ({
    title: 'Hubo un error',
    text: 'No pudimos procesar la recarga, por favor intenta de nuevo.',
  }),
};
