import type {PaymentsFaqCategory} from '@/data/tree/help/faqTypes';

const question = (event: string, title: string, ...answer: string[]) => ({title, answer, list: [], event});

/** Frequent questions about the payments service, in the form in which remote configuration gives them. */
export const FAQ_PAYMENTS: PaymentsFaqCategory[] = [
  {
    category: 'Preguntas frecuentes',
    content: [
      question(
        'why_activate_tallimo_payments',
        '¿Por qué activar los pagos de Tallimo?',
        'Porque tus clientes podrán pagarte desde cualquier lugar y cada pago quedará registrado en tu balance.',
      ),
      question(
        'how_activate_tallimo_payments',
        '¿Cómo activo los pagos?',
        'Completa los datos de tu negocio, envía los documentos que te pedimos y agrega la cuenta bancaria en la que quieres recibir tu dinero.',
      ),
      question(
        'how_work_tallimo_payments',
        '¿Cómo funciona el servicio?',
        'Compartes un link o un código QR, tu cliente paga con el medio que prefiera y recibes el dinero en tu cuenta bancaria.',
      ),
      question(
        'what_is_qr',
        '¿Qué es un código QR y cómo lo creo?',
        'Es una imagen que tu cliente escanea con su celular para pagarte. La creas al registrar un cobro y la muestras desde tu pantalla.',
      ),
      question(
        'what_is_payment_link',
        '¿Qué es un link de pago?',
        'Es una dirección que le envías a tu cliente para que te pague por internet el valor que indiques.',
      ),
      question(
        'what_payment_methods_are_received',
        '¿Qué medios de pago puedo recibir?',
        'Tarjetas de crédito.',
        'Tarjetas débito.',
        'Transferencias por PSE.',
        'Efectivo en puntos autorizados.',
      ),
      question(
        'how_simulator_work',
        '¿Para qué sirve el simulador?',
        'Para saber cuánto recibirás después de descontar los impuestos y la comisión de cada medio de pago.',
      ),
      question(
        'explain_balance_of_payments',
        '¿Qué muestra el saldo de mis pagos?',
        'El dinero que has recibido con el servicio y que aún no ha llegado a tu cuenta bancaria.',
      ),
      question(
        'how_change_bank_account',
        '¿Cómo cambio la cuenta bancaria de mis transferencias?',
        'Escríbele a soporte desde el centro de ayuda con los datos de tu nueva cuenta.',
      ),
    ],
  },
];
