/**
 * Holds the wording of the help center in Spanish and Portuguese. The Spanish object sets the
 * shape that the Portuguese one must follow, and helpTexts offers both by language code.
 */
const es = {
  navigation: {
    titleDetail: 'Pregunta',
    titleCategory: 'Categoría',
    titleListCategories: 'Ayuda',
    titleMainActions: 'Ayuda',
  },
  categories: {title: 'Categorías'},
  listFaqsCategory: {title: 'Preguntas'},
  mainActions: {
    title: '¿Cómo podemos ayudarte?',
    subTitle:
      'Estamos para ayudarte, puedes consultar las preguntas frecuentes o comunicarte con uno de nuestros asesores',
    fapsCard: {
      title: 'Preguntas frecuentes',
      description: 'Resuelve tus dudas rápido con nuestras preguntas frecuentes',
    },
    callCenterCard: {
      title: 'Chatea con un asesor',
      description: 'Habla con nuestros agentes vía WhatsApp y resuelve tus dudas',
    },
  },
  needHelp: 'Necesito ayuda',
  video: 'Comercial de Tallimo',
  offline: 'Al parecer no cuentas con conexión',
  loadError: 'Ops, algo salió mal',
};

/**
 * Typed by the Spanish object, so a key that is missing here, or that exists only here, fails to
 * compile. The Spanish texts are widened to plain strings, which is why the wording itself may
 * differ.
 */
const pt: typeof es = {
  navigation: {
    titleDetail: 'Pergunta',
    titleCategory: 'Categoria',
    titleListCategories: 'Ajuda',
    titleMainActions: 'Ajuda',
  },
  categories: {title: 'Categorias'},
  listFaqsCategory: {title: 'Perguntas'},
  mainActions: {
    title: 'Como podemos ajudar?',
    subTitle:
      'Estamos aqui para ajudar, você pode consultar as perguntas mais frequentes ou contatar um dos nossos atendentes.',
    fapsCard: {
      title: 'Perguntas frequentes',
      description: 'Resolva rapidamente as suas dúvidas com as nossas perguntas mais frequentes.',
    },
    callCenterCard: {
      title: 'Falar com um atendente',
      description: 'Converse com os nossos agentes através do WhatsApp e resolva as suas dúvidas.',
    },
  },
  needHelp: 'Preciso de ajuda',
  video: 'Comercial do Tallimo',
  offline: 'Parece que você está sem conexão',
  loadError: 'Ops, algo deu errado',
};

/**
 * The short names become the keys: helpTexts.pt.needHelp is 'Preciso de ajuda'.
 */
export const helpTexts = {es, pt};
