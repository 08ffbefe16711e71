import type {TextTree} from './esCO';

export const ptBR: TextTree = {
  commons: {
    no: 'Não',
    yes: 'Sim',
  },
  errors: {
    offline: 'Você está offline. Conecte-se à Internet para acessar esta função',
  },
  home: {
    quickAccess: {
      title: 'Acesso rápido',
    },
    shoppingSection: {
      seeMore: 'Ver mais',
    },
    modalDirection: {
      Title: 'Personalize sua experiência',
      Description: 'Conheça o que temos para oferecer na sua região.',
      ButtonContinue: 'Ativar localização',
      ButtonSkip: 'Omitir',
    },
    homeWebView: {
      closeButton: 'Fechar',
    },
  },
  inBox: {
    screenTitle: 'Notificações',
    badgedText: 'NOVO',
    walkThroughMessage: 'Toque na notificação para ver os detalhes.',
    missingAlertTitle: 'Esta notificação não está aqui',
    missingAlertMessage: 'Pode ser de outro dos seus negócios. Para vê-la, troque de negócio.',
    emptyStateTitle: 'Aqui você verá suas notificações',
    emptyStateSubtitle: 'Nos próximos dias, enviaremos atualizações sobre o seu negócio.',
    ctaText: 'BAIXAR RESUMO',
    shareReceiptMessage: 'Recibo de',
    trxDailyReceiptTitle: 'Resumo diário',
    trxWeeklyReceiptTitle: 'Resumo semanal',
    trxMonthlyReceiptTitle: 'Resumo mensal',
    trxWeeklyReceiptSubTitle: 'Loja:',
    receiptTextCreatedBy: 'Criado por',
    biggestProductSelling: 'Seu produto mais vendido foi:',
    biggestEarningProduct: 'O produto que mais trouxe receita foi:',
    with: 'com',
    sales: 'vendas',
    earningProductConnector: 'em um total de',
    inventorySummaryAdvice:
      'Não perca vendas! Garanta que você tenha estoque suficiente destes produtos no seu inventário.',
    inventorySummaryAdditional: 'Abasteça seu negócio com o Tallimo aqui!',
    inventorySummaryCTA: 'GERENCIAR INVENTÁRIO',
    alerts: {
      summaryDetails: {
        sellsTitle: 'Receitas',
        sellsSubtitle: 'O dinheiro que você recebeu',
        sellsLabel: 'vendas em um total de',
        spendsTitle: 'Despesas',
        spendsSubtitle: 'O dinheiro que você gastou',
        spendsLabel: 'gastos em um total de',
        balance: 'Balanço',
        accumulativeDebtsTitle: 'Dívidas acumuladas',
        accumulativeDebtsLabel: 'vendas que me devem',
        accumulativeSalesWithDebts: 'vendas com dívida',
        sellsMaintained: 'Suas vendas foram mantidas',
        sellsDown: 'Suas vendas caíram',
        sellsUp: 'Suas vendas aumentaram',
        comparedYesterday: ' em relação a ontem',
        comparedLastWeek: ' em comparação com a semana passada',
        comparedLastMonth: ' em relação ao mês passado',
        motivation: 'Não as deixe cair! ',
        extraIncome: 'Venda mais com renda extra.',
        expensesMaintained: 'Seus gastos se mantiveram',
        expensesUp: 'Seus gastos aumentaram',
        expensesDown: 'Seus gastos caíram',
        expenseNeutralMotivation: 'Você pode reduzi-los!',
        expenseNegativeMotivation: 'Você pode reduzi-los!',
        expensePositiveMotivation: 'Mantenha-os baixos!',
        b2bCtatext: 'Abasteça seu negócio com a gente',
      },
    },
  },
  onboarding: {
    permissionsModalTitle: 'Você poderia nos dar acesso à sua localização?',
    permissionsModalMsg: 'Precisamos da sua permissão para continuar.',
    permissionsModalNeutral: 'Perguntar mais tarde',
    permissionsModalCancel: 'Cancelar',
    permissionsModalOk: 'Ok',
  },
  profile: {
    helpWhatsApp: 'Como podemos te ajudar?',
  },
  welcome: {
    signInPhone: {
      step: (step: number, total: number) => `Passo ${step} de ${total}`,
    },
  },
};
