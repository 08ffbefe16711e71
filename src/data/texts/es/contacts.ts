/**
 * Labels for recording a payment towards a debt and sending a reminder.
 */
export const contacts = {
  registerPayment: 'Registrar abono',
  sendPaymentReminder: 'Enviar recordatorio de pago',
};
