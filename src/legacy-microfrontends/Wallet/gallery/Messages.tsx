/*
 * Shows the two message components of the wallet, AlertMessage and Message, in their info, warn
 * and error forms.
 */
import {AlertMessage} from '../components/messages/AlertMessage';
import {Message} from '../components/messages/Message';
import {UnsafeBold} from '../components/foundations/UnsafeBold';
import {Section} from './Section';

/**
 * Shared by the two warnings, so that the same long text can be compared in both components.
 */
const REVIEW =
  'Estamos revisando tu transacción de forma preventiva. Este proceso puede tardar hasta 72 horas hábiles.';

export function MessageSamples() {
  // The error samples also switch a part off: onClose is false in the first section and withIcon
  // in the second.
  return (
    <>
      <Section title="AlertMessage">
        <AlertMessage hierarchy="info">
          Te devolvimos <UnsafeBold>$5.000,00</UnsafeBold> de la tarifa
        </AlertMessage>
        <AlertMessage hierarchy="warn">{REVIEW}</AlertMessage>
        <AlertMessage hierarchy="error" onClose={false}>
          No pudimos enviar el dinero a tu cuenta
        </AlertMessage>
      </Section>
      <Section title="Message">
        <Message type="info">Tu solicitud está en camino</Message>
        <Message type="warn">{REVIEW}</Message>
        <Message type="error" withIcon={false}>
          No pudimos guardar tu cuenta bancaria
        </Message>
      </Section>
    </>
  );
}
