import type {payments as Texts} from '../es/payments';

export const payments: typeof Texts = {
  editTitle: 'Editar pagamento',
  updatePaymentSuccess: 'Alterações salvas com sucesso',
  paymentForm: {
    save: 'Salvar alterações',
    createPaymentSuccess: 'Você registrou um pagamento',
    defaultName: 'Pagamento',
    pending: 'Faltam {{amount}} a pagar',
    nothingPending: 'Não há mais nada a pagar',
    overtaken: 'Outra pessoa registrou um pagamento. Agora faltam {{amount}}.',
    SaleValueTooltip: 'Insira o valor que seu cliente pagou e o método de pagamento.',
    PaymentMethodTooltip: 'Selecione um método de pagamento e crie sua venda.',
  },
};
