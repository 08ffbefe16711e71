import {
  WalletTransactionEntryOrigin as ORIGIN,
  WalletTransactionEntryStatus as STATUS,
} from '@/legacy-microfrontends/Wallet/enumerations';
import type {Entry} from '../entries';
import {hasFailed} from '../summary';
import {node} from './nodes';

/** What the owner should know of an entry, if there is anything. */
export function drawEntryAlert(entry: Entry) {
  const {origin, isNegative} = entry;
  const alert = (hierarchy: string, text: string, props = {}) => node('AlertMessage', {hierarchy, ...props}, text);
  if (isNegative) return undefined;
  if (origin === ORIGIN.REVIEW) {
    const text = 'Estamos haciendo una revisión preventiva de tus transacciones. Si tienes dudas, contacta a soporte';
    return alert('warn', text, {onClose: false});
  }
  if (hasFailed(entry)) {
    return alert(
      'error',
      'Hubo problemas al hacer este envío a tu cuenta. Si necesitas más información, contacta a soporte.',
    );
  }
  if (origin === ORIGIN.REVIEW_APPROVED) {
    return alert(
      'info',
      'La revisión concluyó y fue exitosa, pronto enviaremos el dinero a tu cuenta bancaria registrada.',
    );
  }
  if (origin === ORIGIN.DISBURSEMENT_ON_DEMAND) {
    return alert('info', 'Estamos regresando el monto de la comisión que pagaste por el envío.');
  }
  return undefined;
}

/** How far a payout has come. */
export const getPayoutLook = (hasArrived: boolean) =>
  hasArrived ? {color: 'green', state: 'Enviado'} : {color: 'blue', state: 'En camino'};

export const drawTag = (color: string, text: string, size = 'sm') =>
  node('Tag', {size, hierarchy: 'secondary', color}, text);

export function drawEntryTag(entry: Entry) {
  if (hasFailed(entry)) return drawTag('red', 'ERROR');
  if (entry.origin === ORIGIN.REVIEW) return drawTag('yellow', 'EN REVISIÓN');
  if (entry.origin === ORIGIN.DISBURSEMENT_ON_DEMAND) return drawTag('blue', 'DEVOLUCIÓN');
  if (entry.status === STATUS.selected || entry.status === STATUS.sent) return drawTag('blue', 'EN PROCESO');
  return drawTag('gray', 'POR ENVIAR');
}
