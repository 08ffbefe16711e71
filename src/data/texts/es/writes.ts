/** What became of something that the app had reported as failed. */
export const writes = {
  firstVersion: 'Ya estaba guardado',
  changesMissing: 'Quedó sin tus últimos cambios. Revísalo.',
  doneAfterAll: 'Tu último intento sí funcionó',
  lookFirst: 'Revísalo antes de hacerlo otra vez.',
  changedMeanwhile: 'Cambió mientras tanto',
  nowSays: 'Ahora dice: {{values}}. Guarda otra vez para dejar lo tuyo.',
  pressAgain: 'Revisa cómo quedó. Si guardas otra vez, queda lo tuyo.',
  gone: 'Ya no existe',
  deletedMeanwhile: 'Alguien lo eliminó mientras tanto.',
  tooLong: 'Hay un texto demasiado largo',
  shorten: 'Acórtalo y guarda otra vez.',
};
