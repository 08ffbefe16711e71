import {AlertMessage} from '../../components/messages/AlertMessage';
import {WalletTransactionEntryOrigin} from '../../enumerations';
import type {EntryState} from './renderTag';

const {REVIEW, REVIEW_APPROVED, DISBURSEMENT_ON_DEMAND} = WalletTransactionEntryOrigin;

/** What the store should know about the money of an entry, if anything. */
export function renderTransactionAlert({origin, failed, isNegative}: EntryState) {
  if (isNegative) return null;
  if (origin === REVIEW) {
    return (
      <AlertMessage hierarchy="warn" onClose={false}>
        Estamos haciendo una revisión preventiva de tus transacciones. Si tienes dudas, contacta a soporte
      </AlertMessage>
    );
  }
  if (failed) {
    return (
      <AlertMessage hierarchy="error">
        Hubo problemas al hacer este envío a tu cuenta. Si necesitas más información, contacta a soporte.
      </AlertMessage>
    );
  }
  if (origin === REVIEW_APPROVED) {
    return (
      <AlertMessage hierarchy="info">
        La revisión concluyó y fue exitosa, pronto enviaremos el dinero a tu cuenta bancaria registrada.
      </AlertMessage>
    );
  }
  if (origin === DISBURSEMENT_ON_DEMAND) {
    return (
      <AlertMessage hierarchy="info">Estamos regresando el monto de la comisión que pagaste por el envío.</AlertMessage>
    );
  }
  return null;
}
