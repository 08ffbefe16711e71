/** What became of something that the app had reported as failed. */
export const writes = {
  firstVersion: 'Ya estaba guardado',
  changesMissing: 'Quedó la primera versión, sin tus últimos cambios.',
  doneAfterAll: 'Tu último intento sí funcionó',
  lookFirst: 'Revísalo antes de hacerlo otra vez.',
};
