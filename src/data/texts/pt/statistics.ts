import type {statistics as Texts} from '../es/statistics';

export const statistics: typeof Texts = {
  salesScreenTitle: 'Vendas',
  earningsScreenTitle: 'Lucros',
  expensesScreenTitle: 'Despesas',
  tipsScreenTitle: 'Gorjetas',
  employeesScreenTitle: 'Vendas por funcionário',
  comparativeDescription: 'Comparado com {{startDate}} {{interval}} anterior',
  comparativeStartDay: '{{day}}',
  comparativeIntervalDefault: 'o período',
  mostSold: 'Mais vendido',
  quantitySold: '{{units}} produto vendido',
  quantitySold_plural: '{{units}} produtos vendidos',
  comparativeIntervalOptions: {
    today: 'da semana',
    week: 'a semana',
    biweekly: 'a quinzena',
    month: 'o mês',
    quarterly: 'o trimestre',
    semester: 'o semestre',
  },
  statsError: {
    title: 'Ocorreu um erro ao tentar mostrar suas estatísticas',
    description: 'Por favor, tente novamente em alguns minutos.',
    action: 'Tentar novamente',
  },
  statsDashboard: {
    earningsTitle: 'Lucro total',
    employeeSalesAverage: 'Média de vendas por funcionário',
    salesEmpty: 'Você não tem vendas neste período',
    expensesEmpty: 'Você não tem despesas neste período',
    earningsEmpty: 'Você não tem lucros neste período',
    emptyTitle: 'Você ainda não tem estatísticas para mostrar',
    emptySubtitle: 'Comece a usar a funcionalidade de movimentos para obter estatísticas do seu negócio.',
    goToMovements: 'Ir para movimentos',
    restaurantEmptyTitle: 'Você ainda não tem estatísticas para mostrar',
    restaurantEmptySubtitle: 'Comece a usar a funcionalidade de mesas para obter estatísticas do seu restaurante.',
    goToTables: 'Ir para as mesas',
  },
  salesStats: {
    totalSalesTitle: 'Vendas totais',
  },
  expensesStats: {
    totalExpensesTitle: 'Despesas totais',
  },
  salesDetail: {
    title: 'Produtos vendidos',
  },
  salesEmpty: {
    title: 'Você não tem vendas registradas neste período',
    restaurantDescription:
      'Comece a usar a funcionalidade de mesas para registrar todas as receitas do seu restaurante.',
    restaurantAction: 'Ir para as mesas',
    businessDescription:
      'Comece a usar a funcionalidade de movimentos para registrar todas as receitas do seu negócio.',
    businessAction: 'Ir para movimentos',
  },
  earningsDetail: {
    title: 'Lucros por dia',
  },
  earningsTable: {
    totalLabel: 'Total de vendas',
    earningLabel: 'Lucro',
  },
  earningsEmpty: {
    title: 'Você não tem lucros registrados neste período',
    description: 'Crie receitas no seu menu e nós ajudaremos você a calcular o custo real dos seus pratos.',
    descriptionAllStoreType: 'Registre o custo no seu inventário para calcular o lucro das suas vendas.',
  },
  employeesTable: {
    title: 'Vendas dos seus funcionários',
    totalProductsSold: '{{units}} produto vendido',
    totalProductsSold_plural: '{{units}} produtos vendidos',
  },
  employeesStats: {
    totalSalesAverage: 'Média de vendas',
    starEmployee: 'Funcionário destaque',
  },
  employeesEmpty: {
    title: 'Seus funcionários não têm vendas neste período',
    description: 'Cadastre seus funcionários para saber quanto cada um vende.',
    action: 'Ir para funcionários',
  },
  tipCategories: {
    allTips: 'Total de gorjetas',
    cash: 'Dinheiro',
    pos: 'Maquininha',
    bankTransfer: 'Transferência',
  },
  tipsDetail: {
    title: 'Gorjetas por funcionário',
  },
  tipsEmpty: {
    title: 'Você não tem gorjetas registradas neste período',
    description: 'Adicione gorjetas às vendas das suas mesas para vê-las aqui.',
    ctaLabel: 'Ir para as mesas',
  },
  tipsEmployeesEmpty: {
    title: 'Cadastre seus funcionários para dividir as gorjetas',
    description: 'As gorjetas são divididas em partes iguais. Para definir outras porcentagens, entre pelo computador.',
    ctaLabel: 'Ir para funcionários',
  },
  expensesDetail: {
    title: 'Despesas por categoria',
  },
  expensesEmpty: {
    title: 'Você não tem despesas registradas neste período',
    restaurantDescription: 'Comece a criar despesas para ter um registro das contas do seu restaurante.',
    businessDescription: 'Comece a criar despesas para ter um registro das contas do seu negócio.',
    action: 'Ir para movimentos',
  },
};
