/*
 * Holds the Spanish texts for signing in, signing up, the welcome screens and the errors of phone
 * codes, as one nested object whose key paths the translation engine looks up. The addresses of
 * the legal documents come from publisher, so they are changed there and not here. Double braces
 * mark values that the caller passes in. Spanish is also the fallback language, so a key removed
 * here leaves the engine with nothing to show but the key itself.
 */
import {legalDocuments} from '../publisher';

/**
 * newCodeReSendAttemptTwoNewHome needs a count: 1 gives "Te queda 1 intento.", while 3 or 0 takes
 * the _plural text. Without a count the singular shows, with its fixed 1. Some entries are pieces
 * of a sentence whose outer spaces and line breaks belong to the text, so don't trim them:
 * signInPhone.accept ends in a space, agreeTerms does not. The waits of 10 minutes under
 * errors.twillio are plain words, so a new wait means editing each one. phoneNumberNotValid and
 * twillioError60200 share one wording, as do phoneRegistered and numberAlreadyExists; offline and
 * unknownError also appear in commons.
 */
export const auth = {
  signIn: {
    title: '¡Hola de nuevo!',
    phoneButton: 'Ingresar con número celular',
    gmailButton: 'Ingresar con Google',
    appleButton: 'Ingresar con Apple',
    register: 'Regístrate',
    unlinkedAccountCTA: 'Iniciar Registro',
    titleLoginApple: 'Empieza a administrar tu negocio',
    buttonLoginPhoneApple: 'Crear cuenta con celular',
    buttonLoginAppleId: 'Crear cuenta con Apple',
    withPhoneTitleV2: 'Ingresa tu código seguro',
    withWsDescription: 'Te lo enviamos a tu teléfono ',
    descriptionOTP: 'Te lo enviamos al',
    unlinkedAccount: 'No existe una cuenta vinculada a este correo',
    existAccountApple: 'Ya existe una cuenta Apple ingresada, usa el botón de iniciar sesión',
    noAccount: '¿No tienes una cuenta creada?',
    accountRegister: '¿Ya tienes una cuenta creada?',
    loginText: 'Inicia sesión',
    helpButtonWS: 'Necesito ayuda',
  },
  signUp: {
    noAccountErrorButton: 'Iniciar registro',
    titleModalNewHome: 'Prueba un método diferente para el reenvío de tu código',
    buttonModalNewHomeSMS: 'SMS ',
    buttonModalNewHomeWS: 'Whatsapp',
    buttonModalNewHomePhone: 'Llamada',
    agreeTerms: 'Aceptas los',
    terms: 'términos y condiciones',
    separatorTermsAndPolices: 'y',
    dataPolicy: 'política de datos',
    newCodeTextNewHome: 'Reenviar en ',
    newCodeTimeUnit: 'segundos',
    newCodeReSendNewHome: 'Reenviar mensaje',
    newCodeReSendAttemptTwoNewHome: 'Te queda 1 intento.',
    newCodeReSendAttemptTwoNewHome_plural: 'Tienes hasta {{count}} intentos.',
    noAccountErrorTitle: 'No tienes una cuenta creada en Tallimo. Regístrate para continuar.',
    newCodeReSendAttemptThree: 'Has superado el límite diario de intentos, vuelve a intentarlo mañana',
  },
  welcome: {
    signUpCta: 'Empezar',
    signInCta: 'Ya tengo una cuenta',
    banners: {
      default: {
        title: 'Administra tu negocio fácil y seguro',
        description: 'Lleva el control de tus ventas, deudas e inventario sin estrés, ni complicaciones.',
      },
      extraIncome: {
        title: 'Gana dinero extra fácilmente',
        description: 'Puedes vender recargas a celular, servicios streaming y pago de facturas a tus clientes.',
      },
      b2b: {
        title: 'Surte tu inventario con descuentos',
        description: 'Encuentra productos para tu negocio al mejor precio y los recibes en solo 48 horas.',
      },
      pos: {
        title: 'Ofrece nuevas formas de pago',
        description: 'Con tu datáfono Tallimo ya no perderás ventas y harás crecer tu negocio.',
      },
    },
    signInPhone: {
      screenTitle: 'Tu información siempre segura',
      buttonLabel: 'Continuar',
      accept: 'Aceptas los ',
      termsAndConditions: 'términos y condiciones',
      and: ' y \nautorizas el',
      dataPolicies: 'tratamiento de datos personales.',
      phoneRequired: 'Este campo es obligatorio',
      phoneInvalid: 'El número ingresado no es válido. Verifica la información',
      phoneRegistered: 'Este número de celular ya se encuentra registrado',
      screenDescription: 'Accede con tu número de celular, sin contraseñas.',
      enterPhone: 'Ingresa tu celular',
      phoneNumber: 'Número celular',
    },
  },
  errors: {
    offline: 'Estás offline. Conéctate a Internet para poder acceder a esta función',
    unknownError:
      'Ha ocurrido un error, por favor intenta nuevamente. Si necesitas ayuda, comunícate con servicio al cliente',
    phoneNumberProblemRegister: 'Error desconocido o número de celular ya registrado',
    codeNotValid: 'El código no es válido, vuelve a intentarlo o solicita uno nuevo',
    codeNotValidForThisPhone: 'El código ya no es válido para este número de teléfono',
    numberAlreadyExists: 'Este número de celular ya se encuentra registrado',
    expiredCode: 'El código ha expirado',
    phoneNumberProblem: 'Hay problemas con tu número, comunícate con soporte',
    invalidOTPCode: 'El código que ingresaste es incorrecto',
    blockedByAttemps: 'Has superado el número diario máximo de intentos permitidos',
    blockedByAttempsNewHome: 'Excediste el número de intentos. Contacta a soporte',
    twillio: {
      phoneNumberNotValid: 'El número que ingresaste no es válido. Por favor, revísalo e inténtalo de nuevo.',
      twillioError60200: 'El número que ingresaste no es válido. Por favor, revísalo e inténtalo de nuevo.',
      twillioError60212:
        'Alcanzaste el máximo de intentos. Por favor, espera 10 minutos para solicitar el reenvío de tu código.',
      twillioError60202:
        'El código que ingresaste no es válido. Por favor, espera 10 minutos para solicitar un nuevo código e inténtalo nuevamente.',
      twillioError60203:
        'Alcanzaste el máximo de intentos. Por favor, espera 10 minutos para solicitar un nuevo código.',
      twillioError21614:
        'El número que ingresaste no es apto para recibir mensajes. Por favor, ingresa un número de teléfono celular.',
      twillioError21216:
        'No pudimos enviarte tu código vía llamada. Por favor, elige la opción "reenviar mensaje" para recibirlo por SMS o WhatsApp.',
    },
  },
  login: {
    unlinkedAccountPhoneChangeToEmail:
      'Tu cuenta no está asociada a tu número celular. Por favor, inicia sesión con tu correo de gmail.',
  },
  termsAndConditionsV2: {
    url: legalDocuments.es.terms,
  },
  dataPolicy: {
    url: legalDocuments.es.dataPolicy,
  },
  feedback: {
    messageSent: 'Se ha enviado el mensaje a tu celular',
    messageSentCall: 'En un momento recibirás una llamada',
    invalidNumber: 'Número inválido',
    manyRequest: 'Has realizado muchas peticiones, intenta nuevamente más tarde',
  },
};
