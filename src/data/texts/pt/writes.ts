import type {writes as Texts} from '../es/writes';

export const writes: typeof Texts = {
  firstVersion: 'Já estava salvo',
  changesMissing: 'Ficou a primeira versão, sem as suas últimas alterações.',
  doneAfterAll: 'Sua última tentativa deu certo',
  lookFirst: 'Confira antes de fazer de novo.',
  changedMeanwhile: 'Outra pessoa mudou isto agora há pouco',
  nowSays: 'Agora diz: {{values}}. Salve de novo para deixar o seu.',
  pressAgain: 'Confira como ficou. Se salvar de novo, fica o seu.',
  gone: 'Já não existe',
  deletedMeanwhile: 'Alguém excluiu agora há pouco.',
};
