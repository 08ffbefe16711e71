/*
 * Holds the Spanish texts of the menu, along with the links and document addresses that go with
 * them. Addresses and the legal name come from `publisher`, so they are edited there and only the
 * wording is edited here. `firstResources` imports this section directly, so it and its imports
 * load with the texts that are needed before sign-in.
 */
import {androidStorePage, communityLinks, legalDocuments, legalName} from '../publisher';

/**
 * The `publisher` values are read once, when the module loads, so a lookup returns finished
 * strings. Community links and legal documents use the `es` branch, while `androidStorePage` has
 * no language branch. `shareWithFriends.message` ends in "para Android en" with neither a space
 * nor the address, so whoever joins it with `url` has to add the separator. The asterisks around
 * the app name there are WhatsApp's bold markup and belong to the text. `termsAndConditions` is a
 * label; the address it goes with is in `termsAndConditionsV2.url`.
 */
export const menu = {
  addBusiness: 'Agregar otro negocio',
  printer: 'Impresora',
  collectionContacts: 'Contactos de cobro',
  paymentContacts: 'Contactos de pago',
  joinTelegram: 'Únete a la comunidad de Telegram',
  joinFacebook: 'Únete a la comunidad de Facebook',
  joinWhatsapp: 'Únete a la comunidad de Whatsapp',
  shareTallimoWithFriends: 'Compartir Tallimo',
  termsAndConditions: 'Términos, condiciones de uso y política de privacidad general',
  dataTreatmentTitle: 'Privacidad y tratamiento de datos',
  deleteAccountQuestion: '¿Quieres eliminar tu cuenta?',
  links: {
    telegramCommunity: communityLinks.es.telegramCommunity,
    facebookCommunity: communityLinks.es.facebookCommunity,
    whatsappChannel: communityLinks.es.whatsappChannel,
    facebook: communityLinks.es.facebook,
    instagram: communityLinks.es.instagram,
    youtube: communityLinks.es.youtube,
  },
  termsAndConditionsV2: {
    url: legalDocuments.es.terms,
  },
  dataTreatment: {
    url: legalDocuments.es.dataPolicy,
  },
  shareWithFriends: {
    subject: 'Descarga la app de Tallimo',
    downloadApp: 'Descarga la app de Tallimo - ¡Aplicación financiera!',
    message:
      '¡Hola! Estoy utilizando la app de *Tallimo* para registrar las transacciones de mi negocio y enviar recordatorios de pagos. ¡Puedo ver la utilidad de mi negocio día a día!\nLa puedes descargar para Android en',
    url: androidStorePage,
    thanksForShare: 'Gracias por compartir la app, eso nos ayuda bastante 🥳',
    sharePlease: 'Si compartes la app, creceremos juntos ',
  },
  socialMedia: {
    title: '¡Síguenos en nuestras redes sociales!',
  },
  commons: {
    logout: 'Cerrar sesión',
    copywrite: `© ${legalName}`,
  },
  profile: {
    editProfile: 'Editar perfil',
    confirmLogout: '¿Estás seguro que quieres cerrar sesión?',
  },
  feedback: {
    sessionExpired: 'Sesión finalizada',
    closingSession: 'Cerrando sesión...',
  },
  deleteAccount: {
    areYouSure: 'Si eliminas tu cuenta no podrás ingresar nuevamente',
    back: 'Volver atrás',
    confirm: 'Eliminar cuenta',
    error: 'No pudimos eliminar tu cuenta',
  },
};
