import type {menu as Texts} from '../es/menu';
import {androidStorePage, communityLinks, legalDocuments, legalName} from '../publisher';

export const menu: typeof Texts = {
  addBusiness: 'Adicionar outro negócio',
  printer: 'Impressora',
  collectionContacts: 'Contatos de cobrança',
  paymentContacts: 'Contatos de pagamento',
  joinTelegram: '',
  joinFacebook: '',
  joinWhatsapp: 'Entrar na comunidade do Whatsapp',
  shareTallimoWithFriends: 'Compartilhar Tallimo',
  termsAndConditions: 'Termos gerais, condições de uso e política de privacidade',
  dataTreatmentTitle: 'Privacidade e tratamento de dados',
  deleteAccountQuestion: 'Deseja excluir a sua conta?',
  links: {
    telegramCommunity: communityLinks.pt.telegramCommunity,
    facebookCommunity: communityLinks.pt.facebookCommunity,
    whatsappChannel: communityLinks.pt.whatsappChannel,
    facebook: communityLinks.pt.facebook,
    instagram: communityLinks.pt.instagram,
    youtube: communityLinks.pt.youtube,
  },
  termsAndConditionsV2: {
    url: legalDocuments.pt.terms,
  },
  dataTreatment: {
    url: legalDocuments.pt.dataPolicy,
  },
  shareWithFriends: {
    subject: 'Baixe o aplicativo Tallimo',
    downloadApp: 'Baixe o aplicativo Tallimo - Aplicativo financeiro grátis!',
    message:
      'Olá! Estou usando o aplicativo *Tallimo* para registrar minhas transações comerciais e enviar lembretes de pagamento. Posso ver o lucro do meu negócio no dia a dia! \nVocê pode baixá-lo para Android em',
    url: androidStorePage,
    thanksForShare: 'Obrigado por compartilhar o aplicativo, isso nos ajuda muito 🥳',
    sharePlease: 'Se você compartilhar o aplicativo, vamos crescer juntos ',
  },
  socialMedia: {
    title: 'Siga nossas redes sociais!',
  },
  commons: {
    logout: 'Encerrar sessão',
    copywrite: `© ${legalName}`,
  },
  profile: {
    editProfile: 'Editar perfil',
    confirmLogout: 'Tem certeza de que quer sair?',
  },
  feedback: {
    sessionExpired: 'Sessão encerrada',
    closingSession: 'Encerrando sessão...',
  },
  deleteAccount: {
    areYouSure: 'Se você excluir sua conta não poderá entrar novamente',
    back: 'Voltar',
    confirm: 'Excluir conta',
    error: 'Não foi possível excluir a sua conta',
  },
};
