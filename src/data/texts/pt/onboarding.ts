import type {onboarding as Texts} from '../es/onboarding';
import {customerFigures, testimonials} from '../publisher';

export const onboarding: typeof Texts = {
  step: 'Etapa {{currentStep}} de {{totalSteps}}',
  createStore: {
    title: 'Conte-nos sobre você e seu negócio',
    subtitle: 'Vamos personalizar sua experiência no Tallimo com essas informações.',
    continue: 'Continuar',
    required: 'Este campo é obrigatório',
    validation: 'Caracteres especiais não são permitidos',
    validationNumbers: 'Caracteres especiais não são permitidos',
    minLengthMessage: 'Adicione no mínimo 3 caracteres',
    maxLengthMessage: 'Adicione no máximo 100 caracteres',
    otherOption: 'Outro? Qual?',
    name: 'Seu nome',
    storeName: 'Nome do seu negócio',
    storeType: 'Tipo de negócio',
    placeholderStoreType: 'Selecione uma opção',
  },
  storeTypeSelection: {
    title: 'Qual é a categoria do seu negócio?',
    searchPlaceholder: 'Busque por categoria',
    emptyState: {
      noResults: 'Não encontramos resultados',
      enterCategoryPrompt: 'Você pode escrever sua categoria no campo a seguir e continuar:',
      categoryInputLabel: 'Escreva sua categoria',
    },
  },
  choiceMacrocategory: {
    title: 'O que o seu negócio vende?',
    description: 'Você pode selecionar uma ou mais opções.\nVamos adaptar o Tallimo ao seu negócio.',
    error: 'Selecione uma opção para continuar',
    continue: 'Continuar',
    macrocategories: [
      {
        id: 1,
        key: 'products',
        title: 'Produtos',
        description: 'Para negócios que vendem qualquer tipo\nde artigo físico.',
      },
      {
        id: 2,
        key: 'services',
        title: 'Serviços',
        description: 'Para negócios que oferecem soluções,\natendimento ou consultorias.',
      },
      {
        id: 3,
        key: 'food',
        title: 'Comida preparada e bebidas',
        description: 'Ideal para negócios como restaurantes,\npadarias, cafés, bares, entre outros.',
      },
      {id: 4, key: 'none', title: 'Nenhuma', description: 'Nenhuma das opções se adapta.'},
    ],
  },
  socialProof: {
    title: {
      other: [
        {text: 'Você já faz parte dos', fontWeight: '400'},
        {text: `${customerFigures.businesses} negócios`.trim(), fontWeight: '800'},
        {text: 'que estão crescendo com o Tallimo.', fontWeight: '400'},
      ],
      storeType: [
        {text: 'Você já faz parte dos', fontWeight: '400'},
        {text: `${customerFigures.businessesOfOneType} negócios de {{storeType}}`.trim(), fontWeight: '800'},
        {text: 'que estão crescendo com o Tallimo.', fontWeight: '400'},
      ],
    },
    buttonText: 'Começar',
    footer: [
      {text: 'Não é sorte, é o Tallimo. ', fontWeight: '400'},
      ...(customerFigures.fiveStarRatings
        ? [
            {text: `${customerFigures.fiveStarRatings} `, fontWeight: '800'},
            {text: 'das nossas avaliações são ', fontWeight: '400'},
            {text: '5 estrelas.', fontWeight: '800'},
          ]
        : []),
    ],
    testimonials: testimonials.pt,
  },
  milestoneSelection: {
    title: 'O que você gostaria de alcançar com o Tallimo?',
    description: 'Selecione todas as opções que desejar.\nVamos ajudar você a usá-las.',
    validationError: 'Apenas letras, pontos, hífens e aspas simples são permitidos',
    otherOption: 'Outro? Qual?',
    continue: 'Continuar',
    milestones: {
      salesTracking: 'Organizar minhas vendas e despesas',
      tables: 'Melhorar minha operação com mesas',
      debtControl: 'Controlar o que me devem',
      menu: 'Gerenciar meu menu',
      inventory: 'Gerenciar melhor meu inventário',
      stats: 'Ver estatísticas avançadas',
      clients: 'Manter um registro de clientes',
      tasks: 'Delegar tarefas aos meus funcionários',
    },
  },
  activateNotifications: {
    title: 'Seu assistente pessoal para manter seu negócio em dia',
    description: 'Receba avisos do seu inventário, dicas e lembretes sem precisar abrir o aplicativo.',
    activate: 'Ativar notificações',
    skip: 'Farei isso depois',
    legal:
      'Ao aceitar receber notificações, você autoriza expressamente que possamos enviá-las em horários mais amplos do que os mencionados na Lei 2300 de 2023.',
  },
  summary: {
    title: 'Bem-vindo a bordo!',
    description: 'Obrigado por nos contar sobre o seu negócio. A partir de hoje:',
    start: 'Começar',
    benefits: [
      {
        title: 'Você vai economizar horas toda semana ',
        description: 'ao controlar vendas e despesas em tempo real.',
        icon: 'alarmClock',
      },
      {
        title: 'Você vai melhorar seu fluxo de caixa ',
        description: 'ao saber quem deve e quanto.',
        icon: 'cashRegister',
      },
      {
        title: 'Você vai deixar de perder vendas ',
        description: 'mantendo seu inventário sempre em dia.',
        icon: 'noInventory',
      },
      {
        title: 'Você vai tomar decisões certeiras ',
        description: 'graças a relatórios claros.',
        icon: 'growBusiness',
      },
      {
        title: 'Você vai fortalecer relações ',
        description: 'ao ter o histórico de clientes sempre à mão.',
        icon: 'hands',
      },
    ],
    servicesBenefits: [
      {
        title: 'Você vai economizar horas toda semana ',
        description: 'ao registrar seus serviços e despesas na hora.',
        icon: 'alarmClock',
      },
      {
        title: 'Você vai recuperar receita ',
        description: 'ao enviar lembretes de pagamento aos seus clientes.',
        icon: 'money',
      },
      {
        title: 'Você vai conhecer seu desempenho ',
        description: 'com um resumo do que ganha a cada dia.',
        icon: 'chart',
      },
      {
        title: 'Você vai fidelizar seus clientes ',
        description: 'ao ter os dados e o histórico deles em um só lugar.',
        icon: 'employees',
      },
    ],
    foodBenefits: [
      {
        title: 'Você vai economizar horas toda semana ',
        description: 'ao controlar vendas e despesas em tempo real.',
        icon: 'alarmClock',
      },
      {
        title: 'Você vai ter menos erros ',
        description: 'ao anotar os pedidos direto das mesas.',
        icon: 'restaurant',
      },
      {
        title: 'Você vai tomar decisões certeiras ',
        description: 'graças a relatórios claros.',
        icon: 'growBusiness',
      },
      {
        title: 'Você vai saber quem fez o quê, ',
        description: 'vendo o registro de atividade dos seus funcionários.',
        icon: 'hands',
      },
    ],
  },
  taskFlowModal: {
    title: 'Comece com estas tarefas simples',
    subtitle: 'Organizar o seu negócio é muito fácil, descubra como:',
    createProduct: 'Crie seu primeiro produto',
    createSale: 'Faça sua primeira venda',
    skip: 'Vou fazer depois',
  },
};
