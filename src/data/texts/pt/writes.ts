import type {writes as Texts} from '../es/writes';

export const writes: typeof Texts = {
  firstVersion: 'Já estava salvo',
  changesMissing: 'Ficou sem as suas últimas alterações. Confira.',
  doneAfterAll: 'Sua última tentativa deu certo',
  lookFirst: 'Confira antes de fazer de novo.',
  changedMeanwhile: 'Isto mudou nesse meio-tempo',
  nowSays: 'Agora diz: {{values}}. Se salvar de novo, fica o que você vê abaixo.',
  pressAgain: 'Confira como ficou. Se salvar de novo, fica o que você vê abaixo.',
  gone: 'Não existe mais',
  deletedMeanwhile: 'Foi excluído nesse meio-tempo.',
  tooLong: 'Há um texto longo demais',
  shorten: 'Encurte-o e salve de novo.',
};
