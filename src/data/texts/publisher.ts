// What the texts say about the company behind the app. Whoever publishes a build fills in its own.

export const legalName = 'Tallimo S.A.S.';

// A path is a page of the back end that the app talks to.
export const legalDocuments = {
  es: {terms: '/legal/es/terminos-y-condiciones', dataPolicy: '/legal/es/politica-de-datos'},
  pt: {terms: '/legal/pt/termos-e-condicoes', dataPolicy: '/legal/pt/politica-de-dados'},
};
