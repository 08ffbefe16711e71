// What the texts say about the company behind the app and about its customers.
// Whoever publishes a build puts in their own: the values here are samples.

export const legalName = 'Tallimo S.A.S.';

export const webAppAddress = 'web.tallimo.example';

export const androidStorePage =
  'https://play.google.com/store/apps/details?id=com.tallimo.app&referrer=utm_source%3Dshare';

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

export const testimonials = {
  es: [1, 2, 3, 4].map((number) => ({
    text: 'Aquí va lo que un cliente opina de Tallimo.',
    author: `Cliente de ejemplo ${number}`,
  })),
  pt: [1, 2, 3, 4].map((number) => ({
    text: 'Aqui vai o que um cliente acha do Tallimo.',
    author: `Cliente de exemplo ${number}`,
  })),
};
