import type {home as Texts} from '../es/home';

export const home: typeof Texts = {
  quickAccess: {
    sale: 'Registrar Venda',
    expense: 'Registrar Despesa',
  },
  suggestions: {
    title: 'Sugerido para você',
  },
  statistics: {
    title: 'Estatísticas',
  },
  unavailable: 'Esta seção não está disponível',
  extraIncome: {
    title: 'Renda extra',
    balance: 'Saldo da sua bolsa',
  },
  completeProfile: {
    modal: {
      title: 'Atualize os detalhes de seu perfil',
      description: 'Complete seu perfil para ter uma experiência melhor no aplicativo.',
      button: 'Atualizar dados',
    },
  },
};
