// What the app says about the company behind it and about its customers.
// Whoever publishes a build puts in their own: the values here are samples.

export const legalName = 'Tallimo S.A.S.';

export const webAppAddress = 'web.tallimo.example';

export const androidStorePage =
  'https://play.google.com/store/apps/details?id=com.tallimo.app&referrer=utm_source%3Dshare';

/** Whom people reach who ask for help. Remote configuration can name others for a country, but for the wallet. */
export const supportPhones = {app: '+573000000000', payments: '+573000000001', wallet: '+573000000000'};

// A path is a page of the back end that the app talks to.
export const legalDocuments = {
  es: {terms: '/legal/es/terminos-y-condiciones', dataPolicy: '/legal/es/politica-de-datos'},
  pt: {terms: '/legal/pt/termos-e-condicoes', dataPolicy: '/legal/pt/politica-de-dados'},
};

const communities = {
  telegramCommunity: 'https://tallimo.example/comunidad/telegram',
  facebookCommunity: 'https://tallimo.example/comunidad/facebook',
};

export const communityLinks = {
  es: {
    ...communities,
    whatsappChannel: 'https://tallimo.example/es/whatsapp',
    facebook: 'https://tallimo.example/es/facebook',
    instagram: 'https://tallimo.example/es/instagram',
    youtube: 'https://tallimo.example/es/youtube',
  },
  pt: {
    ...communities,
    whatsappChannel: 'https://tallimo.example/pt/whatsapp',
    facebook: 'https://tallimo.example/pt/facebook',
    instagram: 'https://tallimo.example/pt/instagram',
    youtube: 'https://tallimo.example/pt/youtube',
  },
};

// Numbers such as '+1.000' and '95%'. While one is empty, its text claims nothing.
export const customerFigures = {businesses: '', businessesOfOneType: '', fiveStarRatings: ''};

// Nobody said these, so each is marked as an example. A published build takes the words of real customers.
export const testimonials = {
  es: [
    {text: 'Cierro la tienda y ya sé cuánto vendí. El cuaderno quedó guardado.', author: 'Ana Ruiz (ejemplo)'},
    {text: 'Cobro sin pena lo que me deben: el recordatorio lo dice por mí.', author: 'Marta Gil (ejemplo)'},
    {text: 'Sé qué se está acabando antes de que un cliente lo pida.', author: 'Luis Paz (ejemplo)'},
    {text: 'Cada uno registra lo suyo y al final del día las cuentas cuadran.', author: 'Camila Torres (ejemplo)'},
  ],
  pt: [
    {text: 'Fecho a loja e já sei quanto vendi. O caderno ficou na gaveta.', author: 'Ana Rocha (exemplo)'},
    {text: 'Cobro sem constrangimento o que me devem: o lembrete fala por mim.', author: 'Marta Gil (exemplo)'},
    {text: 'Sei o que está acabando antes de um cliente pedir.', author: 'Luís Paz (exemplo)'},
    {text: 'Cada um registra o seu e, no fim do dia, as contas batem.', author: 'Camila Torres (exemplo)'},
  ],
};
