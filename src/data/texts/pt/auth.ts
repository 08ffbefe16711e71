/*
 * Provides the Portuguese texts for sign-in, sign-up, phone verification and their errors, in the
 * shape set by the Spanish section. The Spanish import is type-only and vanishes at compile time,
 * so loading Portuguese doesn't pull in the Spanish texts through this module. It is renamed to
 * `Texts` because this module exports its own `auth`. Legal addresses come from the `pt` branch of
 * `publisher` when the module loads, so the wording lives here and the addresses there.
 */
import type {auth as Texts} from '../es/auth';
import {legalDocuments} from '../publisher';

/**
 * The annotation makes a missing or extra key a compile error, so a new key goes into the Spanish
 * section as well. Contents are checked only as strings: a mistyped `{{count}}` still compiles. A
 * `count` of 1 gives "Você tem mais 1 tentativa.", where the 1 is fixed text; 2 gives "Você tem
 * até 2 tentativas." `newCodeTextNewHome` and `newCodeTimeUnit` surround a number, as in "Reenviar
 * em 30 segundos". `twillioError21216` quotes the label in `newCodeReSendNewHome`, so the two must
 * change together. Numbers in the `twillioError` keys are part of the lookup path, even where two
 * messages are equal.
 */
export const auth: typeof Texts = {
  signIn: {
    title: 'Oi de novo!',
    phoneButton: 'Entrar com número de telefone',
    gmailButton: 'Continuar com o Google',
    appleButton: 'Entrar com a Apple',
    register: 'Cadastre-se',
    unlinkedAccountCTA: 'Iniciar cadastro',
    titleLoginApple: 'Comece a gerenciar seu negócio',
    buttonLoginPhoneApple: 'Criar conta com celular',
    buttonLoginAppleId: 'Criar conta com Apple',
    withPhoneTitleV2: 'Digite seu código de segurança',
    withWsDescription: 'Enviamos para o seu telefone ',
    descriptionOTP: 'Enviamos o código para o ',
    unlinkedAccount: 'Não há conta associada a este e-mail',
    existAccountApple: 'Já existe uma conta Apple cadastrada, use o botão de iniciar sessão',
    noAccount: 'Ainda não tem uma conta?',
    accountRegister: 'Já tem uma conta?',
    loginText: 'Entre',
    helpButtonWS: 'Preciso de ajuda',
  },
  signUp: {
    noAccountErrorButton: 'Iniciar cadastro',
    titleModalNewHome: 'Tente um método diferente para o reenvio do seu código',
    buttonModalNewHomeSMS: 'SMS',
    buttonModalNewHomeWS: 'Whatsapp',
    buttonModalNewHomePhone: 'Chamada telefônica',
    agreeTerms: 'Você aceita os',
    terms: 'Termos e Condições',
    separatorTermsAndPolices: 'e a',
    dataPolicy: 'Política de dados',
    newCodeTextNewHome: 'Reenviar em ',
    newCodeTimeUnit: 'segundos',
    newCodeReSendNewHome: 'Reenviar mensagem',
    newCodeReSendAttemptTwoNewHome: 'Você tem mais 1 tentativa.',
    newCodeReSendAttemptTwoNewHome_plural: 'Você tem até {{count}} tentativas.',
    noAccountErrorTitle: 'Você não tem uma conta criada no Tallimo. Cadastre-se para continuar.',
    newCodeReSendAttemptThree: 'Você ultrapassou o limite diário de tentativas, tente novamente amanhã',
  },
  welcome: {
    signUpCta: 'Começar',
    signInCta: 'Já tenho uma conta',
    banners: {
      default: {
        title: 'Gerencie seu negócio de forma fácil e segura',
        description: 'Controle suas vendas, dívidas e estoque sem estresse nem complicações.',
      },
      extraIncome: {
        title: 'Ganhe dinheiro extra facilmente',
        description:
          'Você pode vender recargas de celular, serviços de streaming e pagamento de contas aos seus clientes.',
      },
      b2b: {
        title: 'Abasteça seu estoque com descontos',
        description: 'Encontre produtos para o seu negócio pelo melhor preço e receba em apenas 48 horas.',
      },
      pos: {
        title: 'Ofereça novas formas de pagamento',
        description: 'Com a sua maquininha Tallimo você não vai mais perder vendas e vai fazer o seu negócio crescer.',
      },
    },
    signInPhone: {
      screenTitle: 'Suas informações sempre seguras',
      buttonLabel: 'Continuar',
      accept: 'Você aceita os ',
      termsAndConditions: 'termos e condições',
      and: ' e autoriza o',
      dataPolicies: 'tratamento de dados pessoais.',
      phoneRequired: 'Este campo é obrigatório',
      phoneInvalid: 'O número digitado não é válido. Confira a informação',
      phoneRegistered: 'Este número de celular já está cadastrado',
      screenDescription: 'Entre com o número do seu celular, sem senhas.',
      enterPhone: 'Digite seu celular',
      phoneNumber: 'Número de celular',
    },
  },
  errors: {
    offline: 'Você está offline. Conecte-se à Internet para acessar esta função',
    unknownError: 'Ocorreu um erro, se você precisar de ajuda, entre em contato com o atendimento ao cliente',
    phoneNumberProblemRegister: 'Erro desconhecido ou número de celular já cadastrado',
    codeNotValid: 'O código não é válido, tente novamente ou solicite um novo',
    codeNotValidForThisPhone: 'O código não é mais válido para este número de telefone',
    numberAlreadyExists: 'Este número de celular já está cadastrado',
    expiredCode: 'O código expirou',
    phoneNumberProblem: 'Há problemas com o seu número, entre em contato com o suporte',
    invalidOTPCode: 'O código que você digitou está incorreto',
    blockedByAttemps: 'Você ultrapassou o número máximo de tentativas permitidas por dia',
    blockedByAttempsNewHome: 'Você excedeu o número de tentativas. Entre em contato com o suporte',
    twillio: {
      phoneNumberNotValid: 'O número que você digitou não é válido. Confira e tente novamente.',
      twillioError60200: 'O número que você digitou não é válido. Confira e tente novamente.',
      twillioError60212:
        'Você atingiu o número máximo de tentativas. Aguarde 10 minutos para pedir o reenvio do seu código.',
      twillioError60202:
        'O código que você digitou não é válido. Aguarde 10 minutos para solicitar um novo código e tente novamente.',
      twillioError60203:
        'Você atingiu o número máximo de tentativas. Aguarde 10 minutos para pedir o reenvio do seu código.',
      twillioError21614: 'O número que você digitou não pode receber mensagens. Digite um número de telefone celular.',
      twillioError21216:
        'Não foi possível enviar seu código por chamada. Por favor, escolha a opção "Reenviar mensagem" para recebê-lo por SMS ou WhatsApp.',
    },
  },
  login: {
    unlinkedAccountPhoneChangeToEmail:
      'Sua conta não está associada ao seu número de celular. Entre com o seu e-mail do Gmail.',
  },
  termsAndConditionsV2: {
    url: legalDocuments.pt.terms,
  },
  dataPolicy: {
    url: legalDocuments.pt.dataPolicy,
  },
  feedback: {
    messageSent: 'A mensagem foi enviada para o seu celular',
    messageSentCall: 'Em instantes você vai receber uma ligação',
    invalidNumber: 'Número inválido',
    manyRequest: 'Você fez muitas solicitações, tente novamente mais tarde',
  },
};
