/**
 * Spanish texts for registering and editing a partial payment. `pending` and `nothingPending`
 * cover a remaining balance and none; `overtaken` gives the new balance after somebody else's
 * payment. `{{amount}}` is inserted as passed, so the caller chooses its format.
 */
export const payments = {
  editTitle: 'Editar Abono',
  updatePaymentSuccess: 'Cambios guardados con éxito',
  paymentForm: {
    save: 'Guardar cambios',
    createPaymentSuccess: 'Registraste un abono',
    defaultName: 'Abono',
    pending: 'Quedan {{amount}} por pagar',
    nothingPending: 'Ya no queda nada por pagar',
    overtaken: 'Alguien más registró un abono. Ahora quedan {{amount}} por pagar.',
    SaleValueTooltip: 'Ingresa el valor que te pagó tu cliente y el método de pago.',
    PaymentMethodTooltip: 'Selecciona un método de pago y crea tu venta.',
  },
};
