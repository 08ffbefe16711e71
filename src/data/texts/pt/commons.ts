/*
 * Provides the Portuguese wording shared across the app, such as receipts, barcode scanning,
 * payment types, permissions and generic errors. Its shape is taken from the Spanish section
 * through a type-only import, so the compiler compares the keys and no Spanish text is loaded by
 * this module. Some sentences are stored in pieces, and their spaces and line breaks are part of
 * the text: the three `regularSale` descriptions join into "Registre uma entrada sem selecionar
 * produtos do seu estoque.", with a line break before "produtos". Trimming a piece would run words
 * together.
 */
import type {commons as Texts} from '../es/commons';

/**
 * The numeric keys in `paymentTypes` are identifiers, not positions: 13 finds "Nequi", and gaps
 * such as 3 must stay, since renumbering would put the wrong name on a payment. `barcode.finish`
 * depends on `count`: 1 gives "FINALIZAR 1 PRODUTO ESCANEADO" and 3 gives "FINALIZAR 3 PRODUTOS
 * ESCANEADOS". `units` also has a plural form but prints no number, so the caller shows the
 * quantity itself. The `{{name}}` in `storeLost` and `storeGone` must keep that spelling, because
 * the type check sees only a string. `storeLost` means access was withdrawn, whereas `storeGone`
 * means the business no longer exists.
 */
export const commons: typeof Texts = {
  tryAgain: 'Tente novamente em um minuto',
  help: 'Como podemos te ajudar?',
  from: 'de',
  messageChannel: 'Avisos do seu negócio',
  forceUpdate: {
    title: 'Estamos melhorando para você e sua empresa.',
    subTitle: 'Fizemos algumas mudanças importantes nesta versão mais recente, ',
    subTitleHint: 'atualize o aplicativo e continue aproveitando todos os recursos.',
    text_action_button: 'Atualizar aplicativo',
  },
  core: {
    cardsDrawer: {
      subtitle: 'Selecione o tipo de venda que você quer fazer.',
      label: 'Nova venda',
      productsSale: {
        title: 'Venda de produtos',
        description: 'Registre uma venda selecionando \nos produtos do seu estoque.',
      },
      regularSale: {
        title: 'Venda livre',
        descriptionRegularOne: 'Registre uma entrada ',
        descriptionBold: 'sem selecionar \nprodutos ',
        descriptionRegularTwo: 'do seu estoque.',
      },
    },
    movements: {
      filterCalendar: {
        title: 'Escolha um período:',
        day: 'Diário',
        week: 'Semanal',
        month: 'Mensal',
        year: 'Anual',
        personalized: 'Período personalizado',
        select: 'ESCOLHA A DATA',
        save: 'Salvar',
      },
    },
    config: {
      roles: {
        owner: 'Proprietário',
        administrator: 'Administrador',
        employee: 'Funcionário',
        seller: 'Vendedor',
      },
    },
    editStore: {
      headerPersonalEditStore: 'Conta pessoal',
    },
  },
  withoutInter: {
    title: 'Parece que você não está conectado à Internet',
    subtitle: 'Verifique sua conexão e tente novamente.',
    ctaLabel: 'Tente novamente',
  },
  shareReceipt: {
    title: 'Recibo de',
    image: 'Compartilhar como imagem',
    pdf: 'Compartilhar como PDF',
    format: 'Formato do comprovante',
    fileName: 'comprovante',
    success: 'Comprovante compartilhado com sucesso',
    error: 'Ocorreu um erro ao compartilhar seu comprovante. Por favor, tente novamente.',
  },
  sharedInstead: {
    saved: 'Salvo nos seus downloads',
    copied: 'Copiado',
    savedAndCopied: 'Salvamos a imagem e copiamos o texto',
  },
  barcode: {
    title: 'Código de barras',
    scan: 'Escanear código de barras',
    instructions: 'Aponte para um código de barras\npara escanear',
    finish: 'FINALIZAR 1 PRODUTO ESCANEADO',
    finish_plural: 'FINALIZAR {{count}} PRODUTOS ESCANEADOS',
    typedCode: 'Digite o código',
    addCode: 'Adicionar',
    noCamera: 'Não encontramos uma câmera',
    noCameraHelp: 'Digite os números que estão embaixo das barras.',
    noPermission: 'Não podemos usar a câmera',
    noPermissionHelp: 'Permita o uso dela no navegador ou digite os números que estão embaixo das barras.',
  },
  paymentTypes: {
    '1': 'Dinheiro',
    '2': 'Cartão',
    '4': 'Transferência bancária',
    '5': 'Outros',
    '6': 'Dívida',
    '7': 'Link de pagamento',
    '8': 'Pedido do catálogo virtual',
    '12': 'Maquininha de cartão',
    '13': 'Nequi',
    '14': 'Daviplata',
    shop: 'Dinheiro contra entrega',
  },
  productInventoryUpdateCard: {
    defaultProductName: 'Produto',
    units: 'unidade',
    units_plural: 'unidades',
  },
  genericError: {
    title: 'Ocorreu um erro ao carregar as informações',
    subtitle: 'Tente novamente em um minuto.',
    ctaLabel: 'Tente novamente',
  },
  productScanner: {
    error: 'Erro ao escanear o produto',
  },
  permissions: {
    deniedTitle: 'Você não tem permissão para realizar esta ação',
    deniedDescription: 'Peça ao proprietário do negócio que libere o acesso para você.',
    storeLost: 'Você não tem mais acesso a {{name}}',
    storeLostHint: 'Se for um engano, peça ao proprietário que adicione você de novo.',
    storeGone: '{{name}} não existe mais',
    storeDeleted: 'Foi excluído nesse meio-tempo.',
  },
  transactionStatus: {
    deliveryPaid: 'Pago',
    mPosFailStatus: 'Pagamento rejeitado',
    fail: 'Pagamento falhou',
    inProgress: 'Em andamento',
  },
  toast: {
    error: 'Ocorreu um erro',
  },
  rating: {
    title: 'Qual a probabilidade de você recomendar o Tallimo aos seus amigos?',
    left: 'Nada provável',
    right: 'Muito provável',
    motivation: 'Por que você nos deu essa nota?',
    send: 'Enviar',
    loading: 'Enviando...',
    error: 'Tivemos problemas, tente novamente.',
    success: 'Avaliação enviada com sucesso. Obrigado!',
  },
  blockedAccount: {
    titleBlockPayLinks:
      'No momento você não pode acessar essas informações. Por favor, entre em contato com o Suporte.',
    buttonText: 'Entrar em contato com o suporte',
  },
  errors: {
    offline: 'Você está offline. Conecte-se à Internet para acessar esta função',
    unknownError: 'Ocorreu um erro, se você precisar de ajuda, entre em contato com o atendimento ao cliente',
  },
  contactSupport: {
    hello: 'Olá',
    from: 'de',
    whatsappMsg: 'e eu preciso de ajuda com',
    helloImFrom: 'Oi, eu sou de',
  },
  splashScreen: {
    tagline: 'Seu negócio sempre em ordem',
  },
  confirmDiscard: {
    title: 'Você está prestes a sair sem salvar as alterações',
    cancel: 'Cancelar',
    confirm: 'Sair sem salvar',
    restartTitle: 'Para abrir esta página é preciso recarregar o app',
    restartSubtitle: 'O que você não salvou será perdido.',
    restart: 'Recarregar',
  },
};
