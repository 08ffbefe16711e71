import type {writes as Texts} from '../es/writes';

export const writes: typeof Texts = {
  firstVersion: 'Já estava salvo',
  changesMissing: 'Ficou sem as suas últimas alterações. Confira.',
  doneAfterAll: 'Sua última tentativa deu certo',
  lookFirst: 'Confira antes de fazer de novo.',
  changedMeanwhile: 'Isto mudou agora há pouco',
  nowSays: 'Agora diz: {{values}}. Salve de novo para manter a sua versão.',
  pressAgain: 'Confira como ficou. Se salvar de novo, fica a sua versão.',
  gone: 'Não existe mais',
  deletedMeanwhile: 'Alguém excluiu agora há pouco.',
  tooLong: 'Há um texto longo demais',
  shorten: 'Encurte-o e salve de novo.',
};
