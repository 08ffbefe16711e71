interface Figures {
  sales: string;
  spends: string;
}

interface AlertText {
  title: string;
  body: string;
}

const es = {
  daily: ({sales, spends}: Figures): AlertText => ({
    title: 'Resumen de tu día',
    body: `Vendiste ${sales} y gastaste ${spends}.`,
  }),
  weekly: ({sales, spends}: Figures): AlertText => ({
    title: 'Resumen de tu semana',
    body: `En la semana vendiste ${sales} y gastaste ${spends}.`,
  }),
  monthly: ({sales, spends}: Figures): AlertText => ({
    title: 'Resumen de tu mes',
    body: `En el mes vendiste ${sales} y gastaste ${spends}.`,
  }),
  debts: (clients: number, amount: string) => ({
    title: 'Cuentas por cobrar',
    body: clients === 1 ? `1 cliente te debe ${amount}.` : `${clients} clientes te deben ${amount}.`,
    more: 'Envíales un recordatorio de pago y registra cada abono para saber siempre cuánto te falta por cobrar.',
    action: 'VER DEUDAS',
  }),
  inventory: (product: string) => ({
    title: 'Lo más vendido',
    body: product ? `${product} fue lo que más vendiste en la semana.` : 'En la semana no vendiste productos.',
  }),
  advice: {
    title: 'Conoce mejor tu negocio',
    body: 'Mira qué productos te dejan más ganancia.',
    more: 'En tus estadísticas ves cuánto vendes, cuánto ganas y en qué gastas cada día, semana y mes.',
    action: 'VER ESTADÍSTICAS',
  },
};

const pt: typeof es = {
  daily: ({sales, spends}) => ({title: 'Resumo do seu dia', body: `Você vendeu ${sales} e gastou ${spends}.`}),
  weekly: ({sales, spends}) => ({
    title: 'Resumo da sua semana',
    body: `Na semana você vendeu ${sales} e gastou ${spends}.`,
  }),
  monthly: ({sales, spends}) => ({
    title: 'Resumo do seu mês',
    body: `No mês você vendeu ${sales} e gastou ${spends}.`,
  }),
  debts: (clients, amount) => ({
    title: 'Contas a receber',
    body: clients === 1 ? `1 cliente deve ${amount} a você.` : `${clients} clientes devem ${amount} a você.`,
    more: 'Envie um lembrete de pagamento e registre cada parcela para saber sempre quanto falta receber.',
    action: 'VER DÍVIDAS',
  }),
  inventory: (product) => ({
    title: 'Os mais vendidos',
    body: product ? `${product} foi o que você mais vendeu na semana.` : 'Na semana você não vendeu produtos.',
  }),
  advice: {
    title: 'Conheça o seu negócio',
    body: 'Veja quais produtos dão mais lucro.',
    more: 'Nas suas estatísticas você vê quanto vende, quanto ganha e em que gasta a cada dia, semana e mês.',
    action: 'VER ESTATÍSTICAS',
  },
};

export const alertTexts = {es, pt};
