import type {contacts as Texts} from '../es/contacts';

export const contacts: typeof Texts = {
  registerPayment: 'Registrar pagamento',
  sendPaymentReminder: 'Enviar lembrete de pagamento',
};
