/** What became of something that the app had reported as failed. */
export const writes = {
  firstVersion: 'Ya estaba guardado',
  changesMissing: 'Quedó sin tus últimos cambios. Revísalo.',
  doneAfterAll: 'Tu último intento sí funcionó',
  lookFirst: 'Revísalo antes de hacerlo otra vez.',
  changedMeanwhile: 'Cambió mientras tanto',
  nowSays: 'Ahora dice: {{values}}. Si guardas otra vez, queda lo que ves abajo.',
  pressAgain: 'Revisa cómo quedó. Si guardas otra vez, queda lo que ves abajo.',
  gone: 'Ya no existe',
  deletedMeanwhile: 'Se eliminó mientras tanto.',
  tooLong: 'Hay un texto demasiado largo',
  shorten: 'Acórtalo y guarda otra vez.',
};
